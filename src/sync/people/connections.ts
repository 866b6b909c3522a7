import { GlobalConfig } from '../../core/GlobalConfig';
import { isRecord, isText, orElse, readForm } from '../../core/guards';
import { getObjectWithId } from '../../core/Utils';
import { connectionsPath } from '../../model/paths';
import type { Connection, StoredConnection } from '../../model/records/people';
import { addConnection, addConnections } from '../../state/actions/contacts';
import type { AsyncAction } from '../../state/store';
import { getUserId } from '../line/currentUser';
import { followChildren, readFollowed } from '../line/listeners';

/** Not everybody has a number. */
const readConnection = readForm<StoredConnection>({
  name: isText,
  mobileNumber: orElse(isText, ''),
  countryCode: orElse(isText, ''),
});

function createConnection(id: string, record: unknown): Connection | null {
  const stored = readConnection(record);
  return stored && { id, ...stored };
}

/** Keeps the people in the store whom the user knows through shared alarms and groups. Settles once they are read. */
export const loadConnections = (): AsyncAction<Promise<void>> => async (dispatch, getState) => {
  const uid = getUserId();
  const path = connectionsPath(uid);
  const findConnection = (id: string) => getObjectWithId(getState().connections.connections, id);
  const isNews = ({ id, name, mobileNumber, countryCode }: Connection) => {
    const known = findConnection(id);
    return known?.name !== name || known.mobileNumber !== mobileNumber || known.countryCode !== countryCode;
  };

  const takeConnection = (record: unknown, id: string): void => {
    const connection = createConnection(id, record);
    if (connection && isNews(connection)) {
      dispatch(addConnection(id, connection));
    }
  };

  followChildren(path, { onChanged: takeConnection });

  const records: unknown = (await readFollowed(path)).val();
  if (GlobalConfig.uid !== uid) {
    return;
  }
  const news = Object.entries(isRecord(records) ? records : {})
    .map(([id, record]) => createConnection(id, record))
    .filter((connection) => connection !== null)
    .filter(isNews);
  if (news.length > 0) {
    dispatch(addConnections(news));
  }
  followChildren(path, { onAdded: takeConnection });
};
