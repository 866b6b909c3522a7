/** Every operation of the backend, by the name under which the app calls it. */
import type { CloudFunctionName } from '../../src/model/calls.ts';
import { addConnections } from './addConnections.ts';
import { addGroup } from './addGroup.ts';
import { registerPreVerifiedExistingUser, verifyCodeForExistingUser } from './addNumber.ts';
import { blockExistingAlarms, restoreBlockedAlarms } from './blocking.ts';
import { verifyCodeForUpdatingPhoneNumber } from './changeNumber.ts';
import { createUserWithoutMobileNumber } from './createUserWithoutMobileNumber.ts';
import { deleteAccount } from './deleteAccount.ts';
import {
  deleteInvitedContact,
  deleteQuorelContact,
  editInvitedContactName,
  editQuorelContactName,
} from './contacts.ts';
import { findContacts } from './findContacts.ts';
import { findDeletedAlarms } from './findDeletedAlarms.ts';
import { generateAuthenticationToken } from './generateAuthenticationToken.ts';
import { getAdditionalSetupInstructions } from './getAdditionalSetupInstructions.ts';
import { addGroupMembers, editGroupName, leaveGroup, removeGroupMember } from './groups.ts';
import { getPreviousOccurrencesOfAlarmBetweenTime } from './getPreviousOccurrencesOfAlarmBetweenTime.ts';
import { handleAlertIncidentAcknowledged } from './handleAlertIncidentAcknowledged.ts';
import type { Operation } from './operation.ts';
import { orderParticipants } from './orderParticipants.ts';
import { readSharedAlarm } from './readSharedAlarm.ts';
import { getReleaseNotesWithDate, getWhatsNewBetweenReleases, isUserRunningMinimumVersion } from './releaseNews.ts';
import { sendAccountBackup } from './sendAccountBackup.ts';
import { sendFeedbackEmail } from './sendFeedbackEmail.ts';
import { sendPushNotification } from './sendPushNotification.ts';
import {
  getBlacklistedCountryCodesForCodeOnCall,
  sendCodeOnCall,
  sendVerificationCode,
} from './sendVerificationCode.ts';
import { followPictures } from './pictureStamps.ts';
import { createShortLink, getFullLink } from './shortLinks.ts';
import { notifyParticipantsOfTimezoneChange, updateCreatorTimezoneForAlarms } from './timezones.ts';
import { updateConnections } from './updateConnections.ts';
import { registerPreVerifiedUser, verifyCode } from './verifyCode.ts';
import { endWebSession, pairWebCompanion } from './webCompanion.ts';

export const operations: Record<CloudFunctionName, Operation> = {
  addConnections,
  addGroup,
  addGroupMembers,
  blockExistingAlarms,
  createShortLink,
  createUserWithoutMobileNumber,
  deleteAccount,
  deleteInvitedContact,
  deleteQuorelContact,
  editGroupName,
  editInvitedContactName,
  editQuorelContactName,
  endWebSession,
  findContacts,
  findDeletedAlarms,
  followPictures,
  generateAuthenticationToken,
  getAdditionalSetupInstructions,
  getBlacklistedCountryCodesForCodeOnCall,
  getFullLink,
  getPreviousOccurrencesOfAlarmBetweenTime,
  getReleaseNotesWithDate,
  getWhatsNewBetweenReleases,
  handleAlertIncidentAcknowledged,
  isUserRunningMinimumVersion,
  leaveGroup,
  notifyParticipantsOfTimezoneChange,
  registerPreVerifiedExistingUser,
  orderParticipants,
  pairWebCompanion,
  readSharedAlarm,
  registerPreVerifiedUser,
  removeGroupMember,
  restoreBlockedAlarms,
  sendAccountBackup,
  sendCodeOnCall,
  sendFeedbackEmail,
  sendPushNotification,
  sendVerificationCode,
  updateConnections,
  updateCreatorTimezoneForAlarms,
  verifyCode,
  verifyCodeForExistingUser,
  verifyCodeForUpdatingPhoneNumber,
};
