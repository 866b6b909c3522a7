import type { Group, StoredGroup } from '../../model/records/group.ts';
import type { AvatarImages } from '../../model/records/images.ts';
import { ActionTypes } from '../ActionTypes.ts';
import { createReducer } from './createReducer.ts';
import { changeAll, removeAll, upsertAll, withChanges } from './records.ts';

/** The user's groups, in the order they first arrived. */
export type GroupsState = {
  groups: Group[];
};

const initialState: GroupsState = { groups: [] };

/** Nothing when the stored group is incomplete. */
function createGroup(stored: StoredGroup, isRemovedGroup: boolean): Group | undefined {
  const { id, name, creator, state, lastUpdatedAt } = stored;
  if (!id || !name) {
    return undefined;
  }
  const members = isRemovedGroup ? [] : Object.values(stored.members ?? {});
  return {
    id,
    name,
    creator,
    state,
    members: members.filter((member) => member.id && member.name).map((member) => ({ ...member })),
    lastUpdatedAt,
    isRemovedGroup,
  };
}

const withImages = (state: GroupsState, groupId: string, images: AvatarImages) =>
  withChanges(state, { groups: changeAll(state.groups, [groupId], (group) => withChanges(group, { images })) });

export const groups = createReducer(initialState, {
  [ActionTypes.UPDATE_GROUP]: (state, { payload: { groupData, isRemovedGroup } }) => {
    const group = createGroup(groupData, isRemovedGroup);
    if (!group) {
      return state;
    }
    const keepPicture = (old: Group, given: Group) => ({ ...given, images: old.images });
    return withChanges(state, { groups: upsertAll(state.groups, [group], keepPicture) });
  },
  [ActionTypes.UPDATE_GROUP_AVATAR_IMAGES]: (state, { payload: { groupId, images } }) =>
    withImages(state, groupId, images),
  [ActionTypes.DELETE_GROUP_AVATAR_IMAGES]: (state, { payload: { groupId } }) => withImages(state, groupId, {}),
  [ActionTypes.REMOVE_GROUP]: (state, { payload: { groupId } }) =>
    withChanges(state, { groups: removeAll(state.groups, [groupId]) }),
});
