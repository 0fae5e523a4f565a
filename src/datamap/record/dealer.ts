import { integer, text } from './definition';

/** The dealer's contact texts and access to the thermostat. */
export const dealer = {
  /** Dealer's name. */
  dealerName: text('', 64),
  /** Dealer's e-mail address. */
  dealerEmail: text('', 128),
  /** Dealer's phone number. */
  dealerPhone: text('', 32),
  /** Dealer's website address. */
  dealerWebsite: text('', 128),
  /** Dealer's own message to the homeowner. */
  dealerMessage: text('', 256),
  /** Access that the dealer holds: 0 none, 1 read, 2 edit. */
  dealerAccess: integer(0, [0, 2]),
  /**
   * Identifier of the latest access request. A request is pending while the thermostat is connected to the
   * cloud platform, this key is not empty and it differs from `dealerAccessResponseId`.
   */
  dealerAccessRequestId: text(),
  /** Name of the requesting dealer. */
  dealerAccessRequestName: text(),
  /** Telephone number of the requesting dealer. */
  dealerAccessRequestPhone: text(),
  /** Length of the access asked for, minutes (shown as hours and minutes). */
  dealerAccessRequestDuration: integer(120),
  /** Instant at which the request was made. */
  dealerAccessRequestTimestamp: integer(0),
  /**
   * Identifier of the request last answered: an answer writes the request's identifier with the status; the
   * access-point setup writes it empty.
   */
  dealerAccessResponseId: text(),
  /** The answer: 1 grant, 2 deny; 0 none yet. */
  dealerAccessResponseStatus: integer(0, [0, 2]),
  /** Identifier of the dealer that holds the current grant. */
  dealerAccessGrantId: text(),
  /** Name of the dealer that holds the current grant. */
  dealerAccessGrantName: text(),
  /** Instant at which the current grant ends. */
  dealerAccessGrantExpires: integer(0),
};
