import { get } from 'firebase/database';
import { databaseRef } from '../cloud/database';
import { GlobalConfig } from '../core/GlobalConfig';
import { hasForm, isOptional, isText } from '../core/guards';
import { getObjectWithId } from '../core/Utils';
import { connectionsPath, userInfoFieldPath } from '../model/paths';
import type { Connection } from '../model/records/people';
import {
  addConnection,
  addConnections,
  deleteConnectionAvatarImages,
  setConnectionAvatarImages,
} from '../state/actions/contacts';
import type { AsyncAction } from '../state/store';
import { getUserId } from './currentUser';
import { followChildren, followPicture } from './listeners';

const isStoredConnection = hasForm({
  name: isText,
  mobileNumber: isOptional(isText),
  countryCode: isOptional(isText),
});

/** Nothing when the record is incomplete. Not everybody has a number. */
function createConnection(id: string, record: unknown): Connection | undefined {
  return isStoredConnection(record)
    ? { id, name: record.name, mobileNumber: record.mobileNumber ?? '', countryCode: record.countryCode ?? '' }
    : undefined;
}

/** Keeps the people in the store whom the user knows through shared alarms and groups. Settles once they are read. */
export const loadConnections = (): AsyncAction<Promise<void>> => async (dispatch, getState) => {
  const uid = getUserId();
  const path = connectionsPath(uid);
  const findConnection = (id: string) => getObjectWithId(getState().connections.connections, id);
  const isNews = ({ id, name }: Connection) => findConnection(id)?.name !== name;

  const takeConnection = (record: unknown, id: string): void => {
    const connection = createConnection(id, record);
    if (connection && isNews(connection)) {
      dispatch(addConnection(id, connection));
    }
  };

  followChildren(path, { onChanged: takeConnection });

  const records: Record<string, unknown> = (await get(databaseRef(path))).val() ?? {};
  if (GlobalConfig.uid !== uid) {
    return;
  }
  const news = Object.entries(records)
    .map(([id, record]) => createConnection(id, record))
    .filter((connection) => connection !== undefined)
    .filter(isNews);
  if (news.length > 0) {
    dispatch(addConnections(news));
  }
  followChildren(path, {
    onAdded(record, id) {
      takeConnection(record, id);
      followPicture(userInfoFieldPath(id, 'images'), {
        find: () => findConnection(id),
        set: (images) => dispatch(setConnectionAvatarImages(id, images)),
        remove: () => dispatch(deleteConnectionAvatarImages(id)),
      });
    },
  });
};
