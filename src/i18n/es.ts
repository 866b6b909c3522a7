import type { Translation } from './en.ts';
import { aboutTexts } from './es/about.ts';
import { accountTexts } from './es/account.ts';
import { alarmDetailsTexts } from './es/alarmDetails.ts';
import { alarmListTexts } from './es/alarmList.ts';
import { alarmsTexts } from './es/alarms.ts';
import { answersTexts } from './es/answers.ts';
import { choosingPeopleTexts } from './es/choosingPeople.ts';
import { contactsTexts } from './es/contacts.ts';
import { dialogsTexts } from './es/dialogs.ts';
import { editorTexts } from './es/editor.ts';
import { helpTexts } from './es/help.ts';
import { homeTexts } from './es/home.ts';
import { noticesTexts } from './es/notices.ts';
import { organizationsTexts } from './es/organizations.ts';
import { peopleTexts } from './es/people.ts';
import { phoneSetupTexts } from './es/phoneSetup.ts';
import { pushTexts } from './es/push.ts';
import { refusalsTexts } from './es/refusals.ts';
import { repetitionTexts } from './es/repetition.ts';
import { settingsTexts } from './es/settings.ts';
import { settingsTabTexts } from './es/settingsTab.ts';
import { tasksTexts } from './es/tasks.ts';
import { titlesTexts } from './es/titles.ts';
import { verificationTexts } from './es/verification.ts';
import { wordsTexts } from './es/words.ts';

export const es: Translation = {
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
