import type { AvatarImages } from '../../model/records/images.ts';
import type { Connection } from '../../model/records/people.ts';
import { ActionTypes } from '../ActionTypes.ts';
import { createReducer } from './createReducer.ts';
import { changeAll, upsertAll, withChanges } from './records.ts';

/** Other users known through shared alarms or groups. */
export type ConnectionsState = {
  connections: Connection[];
};

const initialState: ConnectionsState = { connections: [] };

function withConnections(state: ConnectionsState, given: Connection[]): ConnectionsState {
  const known = given.map(({ id, name, mobileNumber, countryCode }) => ({ id, name, mobileNumber, countryCode }));
  return withChanges(state, { connections: upsertAll<Connection>(state.connections, known, withChanges) });
}

const withImages = (state: ConnectionsState, id: string, images: AvatarImages) =>
  withChanges(state, {
    connections: changeAll(state.connections, [id], (connection) => withChanges(connection, { images })),
  });

export const connections = createReducer(initialState, {
  [ActionTypes.ADD_CONNECTION]: (state, { payload }) => withConnections(state, [payload]),
  [ActionTypes.ADD_CONNECTIONS]: (state, { payload }) => withConnections(state, payload.connections),
  [ActionTypes.SET_CONNECTION_AVATAR_IMAGES]: (state, { payload: { id, images } }) => withImages(state, id, images),
  [ActionTypes.DELETE_CONNECTION_AVATAR_IMAGES]: (state, { payload: { id } }) => withImages(state, id, {}),
});
