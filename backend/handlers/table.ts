/** Every operation of the backend, by the name under which the app calls it. */
import type { CloudFunctionName } from '../../src/model/calls.ts';
import { registerPreVerifiedExistingUser, verifyCodeForExistingUser } from './account/addNumber.ts';
import { verifyCodeForUpdatingPhoneNumber } from './account/changeNumber.ts';
import { createUserWithoutMobileNumber } from './account/createUserWithoutMobileNumber.ts';
import { deleteAccount } from './account/deleteAccount.ts';
import { generateAuthenticationToken } from './account/generateAuthenticationToken.ts';
import {
  getBlacklistedCountryCodesForCodeOnCall,
  sendCodeOnCall,
  sendVerificationCode,
} from './account/sendVerificationCode.ts';
import { registerPreVerifiedUser, verifyCode } from './account/verifyCode.ts';
import { endWebSession, pairWebCompanion } from './account/webCompanion.ts';
import { findDeletedAlarms } from './alarms/findDeletedAlarms.ts';
import { getPreviousOccurrencesOfAlarmBetweenTime } from './alarms/getPreviousOccurrencesOfAlarmBetweenTime.ts';
import { handleAlertIncidentAcknowledged } from './alarms/handleAlertIncidentAcknowledged.ts';
import { orderParticipants } from './alarms/orderParticipants.ts';
import { readSharedAlarm } from './alarms/readSharedAlarm.ts';
import { createShortLink, getFullLink } from './alarms/shortLinks.ts';
import { notifyParticipantsOfTimezoneChange, updateCreatorTimezoneForAlarms } from './alarms/timezones.ts';
import { sendAccountBackup } from './messages/sendAccountBackup.ts';
import { sendFeedbackEmail } from './messages/sendFeedbackEmail.ts';
import { sendPushNotification } from './messages/sendPushNotification.ts';
import { addConnections } from './people/addConnections.ts';
import { addGroup } from './people/addGroup.ts';
import { blockExistingAlarms, restoreBlockedAlarms } from './people/blocking.ts';
import {
  deleteInvitedContact,
  deleteQuorelContact,
  editInvitedContactName,
  editQuorelContactName,
} from './people/contacts.ts';
import { findContacts } from './people/findContacts.ts';
import { addGroupMembers, editGroupName, leaveGroup, removeGroupMember } from './people/groups.ts';
import { followPictures } from './people/pictureStamps.ts';
import { updateConnections } from './people/updateConnections.ts';
import { getAdditionalSetupInstructions } from './getAdditionalSetupInstructions.ts';
import type { Operation } from './operation.ts';
import { getReleaseNotesWithDate, getWhatsNewBetweenReleases, isUserRunningMinimumVersion } from './releaseNews.ts';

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
