import {formatMemberFullName} from '#/selectors/formatMemberFullName';
import {stateAfter} from '#/testing/stateAfter';
import {mailingAddressSelector} from './mailingAddress';

const home = {address1: '1 Main St', address2: 'Apt 4', city: 'Dayton', stateCode: 'OH', zipCode: '45402'};

test.each([
  [home, '1 Main St Apt 4 Dayton, OH 45402'],
  [{...home, address2: '', city: null}, '1 Main St, OH 45402'],
  [{...home, address1: null}, null],
])('address %j', (user, text) => {
  expect(mailingAddressSelector(stateAfter({GET_USER_PROFILE_SUCCEEDED: user}))).toBe(text);
});

test.each([
  [{firstName: 'Zoë', lastName: "O'Neil"}, "Zoë O'Neil"],
  [{firstName: 'Jo', lastName: 'Sample', middleInitial: 'T', suffix: 'Jr'}, 'Jo T Sample Jr'],
  [{firstName: 'Jo', lastName: 'Sample', middleInitial: '', suffix: ''}, 'Jo Sample'],
  [{firstName: 'Jo', lastName: null}, null],
])('name %j', (names, text) => {
  expect(formatMemberFullName({middleInitial: null, suffix: null, ...names})).toBe(text);
});
