export type ConversationMessage = {
  /** The database's push key. */
  id: string;
  text: string;
  createdAt: number;
  /** The sender. */
  userId: string;
  username: string;
  /** In international form. */
  mobileNumber: string;
};

/** What this phone holds of an alarm's chat; an entry may hold some of the fields only. */
export type AlarmConversation = {
  /** Newest first, each id once. */
  messages?: ConversationMessage[];
  /** Older messages exist that are not loaded. */
  loadEarlier?: boolean;
  isLoadingEarlier?: boolean;
  unseenMessages?: number;
  /** User ids. */
  currentlyTypingUsers?: string[];
};

export type Conversations = {
  alarms: Record<string, AlarmConversation>;
};

/** Texts typed and not sent yet; those of chats by alarm id. */
export type PendingConversationMessages = {
  alarms: Record<string, string>;
  feedback: string;
  problem: string;
};
