import type { LocationRecord } from '@/store/records';
import { destinationOf } from './addresses';
import { findTechnicians, formatTechnicianName } from './technicians';

const technician = (first_name: string | null, last_name: string | null, email = '') => ({
  first_name,
  last_name,
  email,
});

test.each([
  [technician(' Rita ', 'Moreno', 'rita@example.com'), 'Rita Moreno'],
  [technician(null, 'Moreno'), 'Moreno'],
  [technician(' ', null, 'rita@example.com'), 'rita@example.com'],
  [technician(null, null), '-'],
])('the technician %j goes by "%s"', (names, shown) => {
  expect(formatTechnicianName(names)).toBe(shown);
});

test('technicians are found by their names alone', () => {
  const rita = technician('Rita', 'Moreno', 'rita@jones.example');
  const malik = technician('Malik', 'Jones', 'malik@example.com');
  const nameless = technician(null, null, 'wendy@jones.example');
  const all = [rita, malik, nameless, technician(null, 'Nobody')];
  expect(findTechnicians(all, 'JON')).toEqual([malik]);
  expect(findTechnicians(all, '')).toEqual([rita, malik, nameless]);
});

test.each([
  [{ latitude: 0, longitude: -95.3 }, '0,-95.3'],
  [{ latitude: null, longitude: null }, '1 Elm St, Houston, TX 77002'],
])('the way to %j leads to %s', (position, destination) => {
  const location = {
    address_1: '1 Elm St',
    address_2: null,
    city: 'Houston',
    zip_code: '77002',
    state: { id: 'tx', name: 'Texas', short_code: 'TX' },
    ...position,
  } as LocationRecord;
  expect(destinationOf(location)).toBe(destination);
});
