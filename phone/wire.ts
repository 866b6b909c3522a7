/** The phone's end of the wire to the backend: mail and calls come in, and all phones agree on the time. */
export type Mail =
  | { id: string; sentAt: number; kind: 'push'; data: Record<string, string> }
  | { id: string; sentAt: number; kind: 'sms'; from: string; text: string };

export type FromBackend = {
  /** Which phone the backend knows under this name. */
  pushToken?: string;
  /** How far the common clock is ahead. Wants an answer with `nextRing` once all that was due is done. */
  turned?: number;
  round?: number;
  turnedTo?: number;
  mail?: Mail;
  call?: { from: string; text: string };
  undelivered?: string;
};

export type ToBackend = {
  nextRing?: number | null;
  round?: number;
  turnTo?: number;
  received?: string;
  collect?: true;
  smsTo?: string;
  text?: string;
};

export type Line = {
  /** False when the backend is not there to hear it. */
  tell(message: ToBackend): boolean;
  /** Connects again if the line was lost. */
  mend(): void;
  close(): void;
};

export function openLine(name: string, hear: (message: FromBackend) => void): Line {
  let socket: WebSocket;
  const connect = (): void => {
    socket = new WebSocket(`ws://${location.host}/wire?name=${name}`);
    socket.onmessage = ({ data }) => hear(JSON.parse(data));
  };
  connect();
  return {
    tell(message) {
      const isOpen = socket.readyState === WebSocket.OPEN;
      if (isOpen) socket.send(JSON.stringify(message));
      return isOpen;
    },
    mend() {
      if (socket.readyState === WebSocket.CLOSED) connect();
    },
    close: () => socket.close(),
  };
}
