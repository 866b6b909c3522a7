import type { ParticipantStates } from '../../core/constants/alarm.ts';
import type { AvatarImages } from './images.ts';
import type { ValueOf } from './valueOf.ts';

export type ParticipantState = ValueOf<typeof ParticipantStates>;

export type GroupMember = {
  id: string;
  name: string;
  mobileNumber: string;
  /** Place in the cascade of personal alarms, from 1. */
  order: number;
  /** Absent counts as active. */
  state?: ParticipantState;
  role?: 'admin';
};

/** The signed-in user's own copy of a group. */
export type Group = {
  id: string;
  name: string;
  creator: string;
  /** The backend's text about the group, shown in place of the members of a removed group. */
  state?: string;
  members: GroupMember[];
  lastUpdatedAt: number;
  /** The user left the group or was removed from it. */
  isRemovedGroup: boolean;
  /** Absent until the first picture event. */
  images?: AvatarImages;
};

/** A group copy as the database keeps it. */
export type StoredGroup = Omit<Group, 'members' | 'isRemovedGroup' | 'images'> & {
  members?: Record<string, GroupMember>;
};
