import { expect, test } from 'vitest';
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
import { repetitionTexts } from './en/repetition.ts';
import { settingsTexts } from './en/settings.ts';
import { settingsTabTexts } from './en/settingsTab.ts';
import { tasksTexts } from './en/tasks.ts';
import { titlesTexts } from './en/titles.ts';
import { verificationTexts } from './en/verification.ts';
import { wordsTexts } from './en/words.ts';
import { en } from './en.ts';

test('no key stands in two files of the English table', () => {
  const files = [
    aboutTexts,
    accountTexts,
    alarmDetailsTexts,
    alarmListTexts,
    alarmsTexts,
    answersTexts,
    choosingPeopleTexts,
    contactsTexts,
    dialogsTexts,
    editorTexts,
    homeTexts,
    phoneSetupTexts,
    helpTexts,
    noticesTexts,
    organizationsTexts,
    peopleTexts,
    pushTexts,
    repetitionTexts,
    settingsTexts,
    settingsTabTexts,
    tasksTexts,
    titlesTexts,
    verificationTexts,
    wordsTexts,
  ];
  const keys = files.flatMap((texts) => Object.keys(texts));
  expect(keys.filter((key, index) => keys.indexOf(key) !== index)).toEqual([]);
  expect(keys).toHaveLength(Object.keys(en).length);
});
