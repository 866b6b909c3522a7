import { createPlayedStorage } from '../storage/playedStorage';

/** In place of the package, which needs a phone. */
export default createPlayedStorage({});
