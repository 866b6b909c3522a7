import { link } from './link';
import { on } from './phone';
import type { NetworkService } from './services';

export const network: NetworkService = {
  isConnected: async () => link.isConnected(),
  onChange: (listener) => on('networkChanged', listener),
};
