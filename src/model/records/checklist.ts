export type ChecklistItem = {
  id: string;
  /** The list is shown by falling order. */
  order: number;
  name: string;
  checked: boolean;
};

export type Checklist = {
  id: string;
  creator: string;
  /** Absent on the default list. */
  name?: string;
  /** True on the user's one default list. */
  isDefault?: boolean;
  items: ChecklistItem[];
  lastUpdatedAt: number;
  showCompletedItems: boolean;
  /** False from a change on this phone until the database's copy replaces the record. */
  persistedOnline?: boolean;
};

/** A checklist before it was changed: of each changed task what was not as it is now, or null for a new one. */
export type ChecklistBefore = Omit<Checklist, 'items'> & { tasks: Record<string, Partial<ChecklistItem> | null> };

/** A checklist as the database keeps it. */
export type StoredChecklist = Omit<Checklist, 'items' | 'persistedOnline'> & {
  items?: Record<string, ChecklistItem>;
};
