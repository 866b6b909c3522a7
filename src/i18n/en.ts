import { aboutTexts } from './en/about.ts';
import { accountTexts } from './en/account.ts';
import { alarmDetailsTexts } from './en/alarmDetails.ts';
import { alarmListTexts } from './en/alarmList.ts';
import { alarmsTexts } from './en/alarms.ts';
import { answersTexts } from './en/answers.ts';
import { choosingPeopleTexts } from './en/choosingPeople.ts';
import { contactsTexts } from './en/contacts.ts';
import { dialogsTexts } from './en/dialogs.ts';
import { editorTexts } from './en/editor.ts';
import { helpTexts } from './en/help.ts';
import { homeTexts } from './en/home.ts';
import { noticesTexts } from './en/notices.ts';
import { organizationsTexts } from './en/organizations.ts';
import { peopleTexts } from './en/people.ts';
import { phoneSetupTexts } from './en/phoneSetup.ts';
import { pushTexts } from './en/push.ts';
import { refusalsTexts } from './en/refusals.ts';
import { repetitionTexts } from './en/repetition.ts';
import { settingsTexts } from './en/settings.ts';
import { settingsTabTexts } from './en/settingsTab.ts';
import { tasksTexts } from './en/tasks.ts';
import { titlesTexts } from './en/titles.ts';
import { verificationTexts } from './en/verification.ts';
import { wordsTexts } from './en/words.ts';
import type { Translated } from './TextTable.ts';

/** The reference table. What another language lacks shows its English text. */
export const en = {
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
} as const;

export type TextKey = keyof typeof en;

/** A further language. */
export type Translation = Translated<typeof en>;
