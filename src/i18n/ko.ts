import type { Translation } from './en.ts';
import { aboutTexts } from './ko/about.ts';
import { accountTexts } from './ko/account.ts';
import { alarmDetailsTexts } from './ko/alarmDetails.ts';
import { alarmListTexts } from './ko/alarmList.ts';
import { alarmsTexts } from './ko/alarms.ts';
import { answersTexts } from './ko/answers.ts';
import { choosingPeopleTexts } from './ko/choosingPeople.ts';
import { contactsTexts } from './ko/contacts.ts';
import { dialogsTexts } from './ko/dialogs.ts';
import { editorTexts } from './ko/editor.ts';
import { helpTexts } from './ko/help.ts';
import { homeTexts } from './ko/home.ts';
import { noticesTexts } from './ko/notices.ts';
import { organizationsTexts } from './ko/organizations.ts';
import { peopleTexts } from './ko/people.ts';
import { phoneSetupTexts } from './ko/phoneSetup.ts';
import { pushTexts } from './ko/push.ts';
import { refusalsTexts } from './ko/refusals.ts';
import { repetitionTexts } from './ko/repetition.ts';
import { settingsTexts } from './ko/settings.ts';
import { settingsTabTexts } from './ko/settingsTab.ts';
import { tasksTexts } from './ko/tasks.ts';
import { titlesTexts } from './ko/titles.ts';
import { verificationTexts } from './ko/verification.ts';
import { wordsTexts } from './ko/words.ts';

export const ko: Translation = {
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
