import type { Translation } from './en.ts';
import { aboutTexts } from './fr/about.ts';
import { accountTexts } from './fr/account.ts';
import { alarmDetailsTexts } from './fr/alarmDetails.ts';
import { alarmListTexts } from './fr/alarmList.ts';
import { alarmsTexts } from './fr/alarms.ts';
import { answersTexts } from './fr/answers.ts';
import { choosingPeopleTexts } from './fr/choosingPeople.ts';
import { contactsTexts } from './fr/contacts.ts';
import { dialogsTexts } from './fr/dialogs.ts';
import { editorTexts } from './fr/editor.ts';
import { helpTexts } from './fr/help.ts';
import { homeTexts } from './fr/home.ts';
import { noticesTexts } from './fr/notices.ts';
import { organizationsTexts } from './fr/organizations.ts';
import { peopleTexts } from './fr/people.ts';
import { phoneSetupTexts } from './fr/phoneSetup.ts';
import { pushTexts } from './fr/push.ts';
import { refusalsTexts } from './fr/refusals.ts';
import { repetitionTexts } from './fr/repetition.ts';
import { settingsTexts } from './fr/settings.ts';
import { settingsTabTexts } from './fr/settingsTab.ts';
import { tasksTexts } from './fr/tasks.ts';
import { titlesTexts } from './fr/titles.ts';
import { verificationTexts } from './fr/verification.ts';
import { wordsTexts } from './fr/words.ts';

export const fr: Translation = {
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
