import { goOffline, remove, set } from 'firebase/database';
import { beforeEach, expect, test, vi } from 'vitest';
import { phone } from '../core/phone';
import { childrenFrom, databaseRef } from './database';
import { database } from './firebase';
import {
  addFirebaseRefChildAdded,
  addFirebaseRefChildAddedIfNotPresent,
  addFirebaseRefValueChanged,
  addFirebaseRefValueChangedOnly,
  unbindFirebaseEventHandlerForValueChanged,
  unbindFirebaseEventHandlers,
} from './FirebaseManager';

vi.mock('./surroundings', () => import('./testSurroundings'));

const place = () => databaseRef('alarms');
let heard: string[] = [];
const note = (name: string) => () => {
  heard.push(name);
};

/** What the listeners hear of one new child. */
function addChild(): string[] {
  heard = [];
  void set(databaseRef(`alarms/${Math.random().toString(36).slice(2)}`), true);
  return heard.toSorted();
}

beforeEach(() => {
  goOffline(database);
  ['App', 'Conversation', 'Nobody'].forEach(unbindFirebaseEventHandlers);
  void remove(place());
});

test('listeners of one owner go without those of another, and the owner can listen again', () => {
  const shared = note('shared');
  addFirebaseRefValueChanged('App', place(), shared);
  addFirebaseRefValueChanged('Conversation', place(), shared);
  addFirebaseRefChildAdded('App', place(), note('child'));
  expect(addChild()).toEqual(['child', 'shared', 'shared']);
  unbindFirebaseEventHandlers('App');
  expect(addChild()).toEqual(['shared']);
  addFirebaseRefValueChanged('App', place(), note('again'));
  expect(addChild()).toEqual(['again', 'shared']);
});

test('a second listener of the same owner, place and event takes the place of the first', () => {
  addFirebaseRefValueChanged('App', place(), note('first'));
  addFirebaseRefValueChanged('App', place(), note('second'));
  expect(addChild()).toEqual(['second']);
  addFirebaseRefChildAddedIfNotPresent('App', place(), note('child'));
  addFirebaseRefChildAddedIfNotPresent('App', place(), note('refused'));
  expect(addChild()).toEqual(['child', 'second']);
});

test('two queries of one place are two listeners', () => {
  const from = (first: string) => childrenFrom('alarms', first);
  addFirebaseRefValueChanged('App', from('0'), note('all'));
  addFirebaseRefValueChanged('App', from('00'), note('replaced'));
  addFirebaseRefValueChanged('App', from('00'), note('late'));
  expect(addChild()).toEqual(['all', 'late']);
  unbindFirebaseEventHandlerForValueChanged('App', from('0'));
  expect(addChild()).toEqual(['late']);
});

test('only the named event is unbound, even by the listener itself while it is being bound', () => {
  addFirebaseRefChildAdded('App', place(), note('child'));
  unbindFirebaseEventHandlerForValueChanged('App', place());
  expect(addChild()).toEqual(['child']);
  addFirebaseRefValueChanged('App', place(), () => {
    heard.push('once');
    unbindFirebaseEventHandlerForValueChanged('App', place());
  });
  expect(addChild()).toEqual(['child']);
});

test('a listener that cannot read what it hears is reported once, and the others go on', async () => {
  const recordError = vi.spyOn(phone.crashRecorder, 'recordError').mockReturnValue();
  addFirebaseRefValueChanged('App', place(), () => {
    heard.push('failed');
    throw new Error('Unreadable');
  });
  addFirebaseRefValueChanged('Conversation', place(), note('other'));
  expect([addChild(), addChild()]).toEqual([
    ['failed', 'other'],
    ['failed', 'other'],
  ]);
  await new Promise((done) => setTimeout(done, 1)); // the client throws later what a listener has thrown
  expect(recordError).toHaveBeenCalledOnce();
  recordError.mockRestore();
});

test('what is there already is left out on request', () => {
  void set(place(), { first: true });
  heard = [];
  addFirebaseRefValueChanged('Conversation', place(), note('all'));
  addFirebaseRefValueChangedOnly('App', place(), note('changes'));
  expect(heard).toEqual(['all']);
  expect(addChild()).toEqual(['all', 'changes']);
});
