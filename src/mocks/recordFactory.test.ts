import {RecordFactory} from './recordFactory';

const loans = () =>
  new RecordFactory<
    {id: number; title: string; due: {in: number; fee: number}; notes: string[]},
    {short: boolean}
  >(({sequence, transient}) => ({
    id: sequence,
    title: 'Any',
    due: {in: transient.short ? 7 : 28, fee: 0},
    notes: ['a', 'b'],
  }));

test('overrides merge into nested records and replace lists; transient values only steer', () => {
  const loan = loans().build({due: {fee: 2}, notes: ['c']}, {transient: {short: true}});
  expect(loan).toEqual({id: 1, title: 'Any', due: {in: 7, fee: 2}, notes: ['c']});
});

test('derived factories share the sequence, and a build beats their presets', () => {
  const factory = loans();
  const derived = factory.params({title: 'Preset', due: {fee: 1}}).params({due: {in: 3}});
  expect(factory.build().id).toBe(1);
  expect(derived.build({title: 'Own'})).toMatchObject({id: 2, title: 'Own', due: {in: 3, fee: 1}});
  expect(factory.build()).toMatchObject({id: 3, title: 'Any'});
  derived.rewindSequence();
  expect(factory.buildList(2).map(({id}) => id)).toEqual([1, 2]);
});
