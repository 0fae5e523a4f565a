import { decimal, flag, integer, readOnly, text } from './definition';

/** Demand response: utility events that limit the energy use. */
export const demandResponse = {
  /** Automated demand response on. */
  adrEnabled: flag(),
  /**
   * State: 0 none, 1 standard with offsets, 2 standard with fixed setpoints, 3 price with offsets, 4 price
   * with fixed setpoints, 5 pending.
   */
  adrState: readOnly(integer(0, [0, 5])),
  /**
   * Curtailment: 0 none, 1 standard by offsets, 2 standard to fixed setpoints, 3 by price with offsets, 4 by
   * price to fixed setpoints, 5 pending, 6 pending while the event price is below the trigger price, 7 price
   * curtailment by offsets held back because the event price is below the trigger price, 8 the same with
   * fixed setpoints.
   */
  adrStatus: readOnly(integer(0, [0, 8])),
  /** What an event does: 0 offset the setpoints, 1 use the static setpoints. */
  adrAction: integer(0, [0, 1]),
  /** Highest cooling setpoint during an event. */
  adrEventCoolMax: decimal(29, [10, 32.2]),
  /** Lowest heating setpoint during an event. */
  adrEventHeatMin: decimal(18, [10, 32.2]),
  /** Fixed cooling setpoint during an event. */
  adrStaticCool: decimal(27, [10, 32.2]),
  /** Fixed heating setpoint during an event. */
  adrStaticHeat: decimal(20, [10, 32.2]),
  /** Amount added to the cooling setpoint during an event, in 0.5 degree steps. */
  adrOffsetCool: decimal(2, [0.5, 4]),
  /** Amount added to the heating setpoint during an event (negative), in 0.5 degree steps. */
  adrOffsetHeat: decimal(-2, [-4, -0.5]),
  /** When the event began, its random delay included. */
  adrActualStart: readOnly(integer(0, [0, 4294967295])),
  /** When the event ended, its random delay included. */
  adrActualStop: readOnly(integer(0, [0, 4294967295])),
  /** Current electricity price; 65535 when there is none. */
  adrPrice: readOnly(integer(65535, [0, 65535])),
  /** Identifier of the event in progress or of the last one finished. */
  adrEventId: readOnly(integer(0, [0, 4294967295])),
  /** Whether `adrPriceTrigger` may start demand response. */
  adrPriceTriggerEnabled: flag(),
  /** Price at which demand response starts. */
  adrPriceTrigger: integer(10),
  /** Whether OpenADR events are accepted. */
  OpenADRenabled: flag(true),
  /** Operational state of the OpenADR client. */
  OpenADRoperationalState: integer(5),
  /** Whether the user has overridden the running event. */
  OpenADRoverrideState: integer(0),
  /** Identifier of the current event. */
  OpenADReventID: text(),
  /** Start of the current event. */
  OpenADReventStart: integer(0),
  /** Planned end of the current event. */
  OpenADReventStop: integer(0),
  /** Actual end of the current event. */
  OpenADReventActualStop: integer(0),
  /** Level of the current event. */
  OpenADReventLevel: integer(3),
  /** Price of the current event. */
  OpenADReventPrice: integer(0),
  /** Price level that starts a price event. */
  OpenADRpriceTrigger: integer(4),
  /** Energy limit of the current event. */
  OpenADReventMaxEnergy: integer(70),
  /** Lowest temperature allowed during the event. */
  OpenADReventTempMin: decimal(10),
  /** Highest temperature allowed during the event. */
  OpenADReventTempMax: decimal(32.2),
  /** Lowest temperature allowed during any event. */
  OpenADRglobalTempMin: decimal(10),
  /** Highest temperature allowed during any event. */
  OpenADRglobalTempMax: decimal(32.2),
};
