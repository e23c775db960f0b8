import type {UserState} from '#/reducers/root/user';

type NamedMember = Pick<UserState, 'firstName' | 'lastName' | 'middleInitial' | 'suffix'>;

/** "Jordan T Sample Jr"; null when the first or last name is not known. */
export function formatMemberFullName({firstName, lastName, middleInitial, suffix}: NamedMember) {
  if (firstName == null || lastName == null) return null;
  const ending = [middleInitial, lastName, suffix].filter((part, index) => part || index === 1);
  return [firstName, ...ending].join(' ');
}
