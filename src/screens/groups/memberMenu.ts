/** The keys of the entries' texts. */
export type MemberEntry = 'leaveGroup' | 'changeYourGroupState' | 'viewMember' | 'removeMember' | 'changeMemberState';

type Facts = { isSelf: boolean; isContact: boolean; isAdmin: boolean };

/** What the user can do with a member of the group, or about the own place in it. */
export function getMemberMenu({ isSelf, isContact, isAdmin }: Facts): MemberEntry[] {
  if (isSelf) {
    return isAdmin ? ['leaveGroup', 'changeYourGroupState'] : ['leaveGroup'];
  }
  return [
    ...(isContact ? (['viewMember'] as const) : []),
    ...(isAdmin ? (['removeMember', 'changeMemberState'] as const) : []),
  ];
}
