import { UserType } from '@/utils/common';
import { exclude, include, move, reorder, sortWidgets } from './widgetChoice';

const widget = (id: string, name = id, type = id) => ({ id, name, type });
const faults = widget('1', 'Critical Faults', 'CriticalFault');
const members = widget('2', 'Members', 'UserCount');
const news = widget('3', 'News', 'News');
const retired = widget('9', 'Retired');
const health = widget('4', 'System Health');

const names = ({ included, others }: ReturnType<typeof sortWidgets>) =>
  [included, others].map((list) => list.map(({ name }) => name));

test('widgets stand under their own names, without those that the user cannot have', () => {
  const offered = [faults, members, news, health];
  expect(names(sortWidgets([members, retired, news], offered, UserType.Owner))).toEqual([
    ['Team Members', 'Retired'],
    ['Alerts', 'System Health'],
  ]);
  expect(names(sortWidgets([members, faults], offered, UserType.Technician))).toEqual([
    ['Alerts'],
    ['System Health'],
  ]);
});

test('a widget that comes or goes is put last, and a moved one where it was dropped', () => {
  const choice = { included: [faults, health], others: [members] };
  expect(include(members)(choice)).toEqual({ included: [faults, health, members], others: [] });
  expect(exclude(faults)(choice)).toEqual({ included: [health], others: [members, faults] });
  expect([move([1, 2, 3, 4], 0, 2), move([1, 2, 3, 4], 3, 1)]).toEqual([
    [2, 3, 1, 4],
    [1, 4, 2, 3],
  ]);
});

test('what was chosen on another phone meanwhile stays', () => {
  const choice = { included: [faults, members, health], others: [retired] };
  expect(include(members)(choice)).toEqual({ included: [faults, health, members], others: [retired] });
  expect(reorder([health, retired, faults])(choice).included).toEqual([health, faults, members]);
});
