import {browserStore} from './browserStore';

const refuse = () => {
  throw new DOMException('The operation is insecure', 'SecurityError');
};

beforeEach(() => {
  localStorage.clear();
  browserStore.remove('name');
});
afterEach(() => jest.restoreAllMocks());

test.each([
  ['it may not be looked at', () => jest.spyOn(window, 'localStorage', 'get').mockImplementation(refuse)],
  ['it is full', () => jest.spyOn(Storage.prototype, 'setItem').mockImplementation(refuse)],
])('the page keeps what the browser does not, since %s', (_, spoil) => {
  spoil();
  browserStore.set('name', 'Ada');
  expect(browserStore.get('name')).toBe('Ada');
  browserStore.remove('name');
  expect(browserStore.get('name')).toBeNull();
});

test('a full store does not bring the value before back with the next page', () => {
  browserStore.set('name', 'Ada');
  jest.spyOn(Storage.prototype, 'setItem').mockImplementation(refuse);
  browserStore.set('name', 'Ben');
  expect(localStorage.getItem('name')).toBeNull();
  expect(browserStore.get('name')).toBe('Ben');
});

test('once there is room again, the browser keeps the newest value', () => {
  jest.spyOn(Storage.prototype, 'setItem').mockImplementationOnce(refuse);
  browserStore.set('name', 'Ada');
  browserStore.set('name', 'Ben');
  expect([browserStore.get('name'), localStorage.getItem('name')]).toEqual(['Ben', 'Ben']);
});
