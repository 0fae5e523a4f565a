/** Where a ductless unit blows the air, up and down. It says itself which positions it has. */
import type { Datamap, KeyOf } from '../../record';
import { reading, toggle, unit } from '../setting';

const leftToUnit = (key: KeyOf<boolean>) =>
  toggle(key, undefined, { supported: ({ Q5Q6FanUpDownAutoControlExists: exists }) => exists });

const position = (key: KeyOf<number>) => ({
  ...reading(key, unit('')),
  supported: ({ Q5Q6R33FanUpDownExists }: Datamap) => Q5Q6R33FanUpDownExists,
});

/** On, the unit chooses the direction. */
export const FanCoolingVertical = leftToUnit('Q5Q6R33FanCoolDirectionAuto1');
export const FanHeatingVertical = leftToUnit('Q5Q6R33FanHeatDirectionAuto1');

export const FanCoolingVerticalPosition = position('Q5Q6R33FanCoolDirection1');
export const FanHeatingVerticalPosition = position('Q5Q6R33FanHeatDirection1');
