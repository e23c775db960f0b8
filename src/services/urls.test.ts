import {convertObjectToSearchParamsString, convertSearchToParams, joinAddress, withoutQuery} from './urls';

test('a query comes back as it was written', () => {
  const params = {email: 'a+b@tovra.example', empty: '', text: '100% & more=?'};
  expect(convertSearchToParams(`?${convertObjectToSearchParamsString(params)}`)).toEqual(params);
});

test('reads queries that nobody wrote properly', () => {
  expect(convertSearchToParams('?a=%zz&&flag&b=x=y')).toEqual({a: '%zz', b: 'x=y', flag: ''});
  expect(convertSearchToParams('')).toEqual({});
});

test('joins addresses whoever has the slash, and cuts off queries', () => {
  expect([joinAddress('https://a/', '/b'), joinAddress('https://a', 'b')]).toEqual([
    'https://a/b',
    'https://a/b',
  ]);
  expect(withoutQuery('/confirm?token=secret#part')).toBe('/confirm');
});
