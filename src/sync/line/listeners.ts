import { onValue, type DataSnapshot, type Query } from 'firebase/database';
import isEqual from 'react-fast-compare';
import { databaseRef } from '../../cloud/database';
import {
  addFirebaseRefChildAdded,
  addFirebaseRefChildChanged,
  addFirebaseRefChildRemoved,
  addFirebaseRefValueChanged,
} from '../../cloud/FirebaseManager';
import { noteSign } from '../../cloud/keepTrying';
import { readEntries, type Reader } from '../../core/guards';
import { readAvatarImages } from '../../model/checks/images';
import type { AvatarImages } from '../../model/records/images';

/** Under this name stand all listeners that `loadAppData` binds. */
export const APP = 'App';

/** The records below a place that can be read. */
export function readChildren<Item>(snapshot: DataSnapshot, readItem: Reader<Item>): Item[] {
  return Object.values(readEntries(readItem)(snapshot.val()) ?? {});
}

/** `onValue` gets null when there is nothing. After `onRefused`, which may come late, nothing is heard any more. */
export function followValue(place: string | Query, onValue: (value: unknown) => void, onRefused?: () => void): void {
  const reference = typeof place === 'string' ? databaseRef(place) : place;
  const handle = (snapshot: DataSnapshot): void => {
    noteSign(); // not for chats: whoever types on would hold a dead line with each mark
    onValue(snapshot.val());
  };
  addFirebaseRefValueChanged(APP, reference, handle, onRefused);
}

/** Of a place that is followed already, which `get` would download once more. Waits for a line. */
export const readFollowed = (path: string): Promise<DataSnapshot> =>
  new Promise((resolve, reject) => void onValue(databaseRef(path), resolve, reject, { onlyOnce: true }));

type ChildHandlers = {
  onAdded?(value: unknown, key: string): void;
  onChanged?(value: unknown, key: string): void;
  onRemoved?(key: string): void;
};

export function followChildren(path: string, { onAdded, onChanged, onRemoved }: ChildHandlers): void {
  const place = databaseRef(path);
  if (onAdded) {
    addFirebaseRefChildAdded(APP, place, (child) => onAdded(child.val(), child.key ?? ''));
  }
  if (onChanged) {
    addFirebaseRefChildChanged(APP, place, (child) => onChanged(child.val(), child.key ?? ''));
  }
  if (onRemoved) {
    addFirebaseRefChildRemoved(APP, place, (child) => onRemoved(child.key ?? ''));
  }
}

type PictureOwner = {
  /** As the store has it now; nothing when it has lost the owner of the picture. */
  find(): { images?: AvatarImages } | undefined;
  set(images: AvatarImages): void;
  remove(): void;
};

function keepPicture({ find, set, remove }: PictureOwner, images: AvatarImages | null): void {
  const owner = find();
  if (!owner) {
    return;
  }
  if (!images) {
    if (Object.keys(owner.images ?? {}).length > 0) {
      remove();
    }
  } else if (!isEqual(images, owner.images)) {
    set(images);
  }
}

/** Keeps the picture of a person or a group in the store, in each of the places that hold it there. */
export function followPicture(path: string, ...owners: PictureOwner[]): void {
  followValue(path, (value) => {
    const images = readAvatarImages(value);
    owners.forEach((owner) => keepPicture(owner, images));
  });
}
