import { changedFields } from './changedFields';

test.each([
  ['a field that was left empty', { name: 'Ada', suite: '' }, { name: 'Ada', suite: null }, undefined],
  ['a field that was emptied', { name: 'Ada', suite: '' }, { name: 'Ada', suite: '3' }, { suite: '' }],
  ['one of two fields', { name: 'Eva', suite: '3' }, { name: 'Ada', suite: '3' }, { name: 'Eva' }],
])('of a form with %s only what has changed is saved', (_case, values, stored, changed) => {
  expect(changedFields(values, stored)).toEqual(changed);
});
