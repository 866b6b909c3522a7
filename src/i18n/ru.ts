import type { Translation } from './en.ts';
import { aboutTexts } from './ru/about.ts';
import { accountTexts } from './ru/account.ts';
import { alarmDetailsTexts } from './ru/alarmDetails.ts';
import { alarmListTexts } from './ru/alarmList.ts';
import { alarmsTexts } from './ru/alarms.ts';
import { answersTexts } from './ru/answers.ts';
import { choosingPeopleTexts } from './ru/choosingPeople.ts';
import { contactsTexts } from './ru/contacts.ts';
import { dialogsTexts } from './ru/dialogs.ts';
import { editorTexts } from './ru/editor.ts';
import { helpTexts } from './ru/help.ts';
import { homeTexts } from './ru/home.ts';
import { noticesTexts } from './ru/notices.ts';
import { organizationsTexts } from './ru/organizations.ts';
import { peopleTexts } from './ru/people.ts';
import { phoneSetupTexts } from './ru/phoneSetup.ts';
import { pushTexts } from './ru/push.ts';
import { refusalsTexts } from './ru/refusals.ts';
import { repetitionTexts } from './ru/repetition.ts';
import { settingsTexts } from './ru/settings.ts';
import { settingsTabTexts } from './ru/settingsTab.ts';
import { tasksTexts } from './ru/tasks.ts';
import { titlesTexts } from './ru/titles.ts';
import { verificationTexts } from './ru/verification.ts';
import { wordsTexts } from './ru/words.ts';

export const ru: Translation = {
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
