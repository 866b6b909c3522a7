import type { Translation } from './en.ts';
import { aboutTexts } from './pt-PT/about.ts';
import { accountTexts } from './pt-PT/account.ts';
import { alarmDetailsTexts } from './pt-PT/alarmDetails.ts';
import { alarmListTexts } from './pt-PT/alarmList.ts';
import { alarmsTexts } from './pt-PT/alarms.ts';
import { answersTexts } from './pt-PT/answers.ts';
import { choosingPeopleTexts } from './pt-PT/choosingPeople.ts';
import { contactsTexts } from './pt-PT/contacts.ts';
import { dialogsTexts } from './pt-PT/dialogs.ts';
import { editorTexts } from './pt-PT/editor.ts';
import { helpTexts } from './pt-PT/help.ts';
import { homeTexts } from './pt-PT/home.ts';
import { noticesTexts } from './pt-PT/notices.ts';
import { organizationsTexts } from './pt-PT/organizations.ts';
import { peopleTexts } from './pt-PT/people.ts';
import { phoneSetupTexts } from './pt-PT/phoneSetup.ts';
import { pushTexts } from './pt-PT/push.ts';
import { refusalsTexts } from './pt-PT/refusals.ts';
import { repetitionTexts } from './pt-PT/repetition.ts';
import { settingsTexts } from './pt-PT/settings.ts';
import { settingsTabTexts } from './pt-PT/settingsTab.ts';
import { tasksTexts } from './pt-PT/tasks.ts';
import { titlesTexts } from './pt-PT/titles.ts';
import { verificationTexts } from './pt-PT/verification.ts';
import { wordsTexts } from './pt-PT/words.ts';

export const ptPT: Translation = {
  ...wordsTexts,
  ...tasksTexts,
  ...titlesTexts,
  ...homeTexts,
  ...phoneSetupTexts,
  ...helpTexts,
  ...dialogsTexts,
  ...answersTexts,
  ...repetitionTexts,
  ...alarmsTexts,
  ...alarmListTexts,
  ...alarmDetailsTexts,
  ...editorTexts,
  ...peopleTexts,
  ...choosingPeopleTexts,
  ...contactsTexts,
  ...aboutTexts,
  ...accountTexts,
  ...settingsTexts,
  ...noticesTexts,
  ...settingsTabTexts,
  ...organizationsTexts,
  ...pushTexts,
  ...verificationTexts,
  ...refusalsTexts,
};
