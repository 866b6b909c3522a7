import type { StoredGroup } from '../../model/records/group.ts';
import type { AvatarImages } from '../../model/records/images.ts';
import { ActionTypes } from '../ActionTypes.ts';
import { action } from './action.ts';

export const updateGroup = (groupId: string, groupData: StoredGroup, isRemovedGroup = false) =>
  action(ActionTypes.UPDATE_GROUP, { groupId, groupData, isRemovedGroup });
export const updateGroupAvatarImages = (groupId: string, images: AvatarImages) =>
  action(ActionTypes.UPDATE_GROUP_AVATAR_IMAGES, { groupId, images });
export const deleteGroupAvatarImages = (groupId: string) => action(ActionTypes.DELETE_GROUP_AVATAR_IMAGES, { groupId });
export const removeGroup = (groupId: string) => action(ActionTypes.REMOVE_GROUP, { groupId });
