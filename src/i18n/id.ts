import type { Translation } from './en.ts';
import { aboutTexts } from './id/about.ts';
import { accountTexts } from './id/account.ts';
import { alarmDetailsTexts } from './id/alarmDetails.ts';
import { alarmListTexts } from './id/alarmList.ts';
import { alarmsTexts } from './id/alarms.ts';
import { answersTexts } from './id/answers.ts';
import { choosingPeopleTexts } from './id/choosingPeople.ts';
import { contactsTexts } from './id/contacts.ts';
import { dialogsTexts } from './id/dialogs.ts';
import { editorTexts } from './id/editor.ts';
import { helpTexts } from './id/help.ts';
import { homeTexts } from './id/home.ts';
import { noticesTexts } from './id/notices.ts';
import { organizationsTexts } from './id/organizations.ts';
import { peopleTexts } from './id/people.ts';
import { phoneSetupTexts } from './id/phoneSetup.ts';
import { pushTexts } from './id/push.ts';
import { refusalsTexts } from './id/refusals.ts';
import { repetitionTexts } from './id/repetition.ts';
import { settingsTexts } from './id/settings.ts';
import { settingsTabTexts } from './id/settingsTab.ts';
import { tasksTexts } from './id/tasks.ts';
import { titlesTexts } from './id/titles.ts';
import { verificationTexts } from './id/verification.ts';
import { wordsTexts } from './id/words.ts';

export const id: Translation = {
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
