// Metadata of uploaded pictures
export const FILE_METADATA_KEYS = {
  ENTITY_TYPE: 'entityType',
  UID: 'uid',
  UPLOADED_BY: 'uploadedBy',
  UPDATED_ON: 'updatedOn',
  IMAGE_TYPE: 'imageType',
  CACHE_CONTROL: 'cacheControl',
} as const;

export const ENTITY_TYPES = {
  USER: 'user',
  GROUP: 'group',
  ALARM: 'alarm',
} as const;

export const IMAGE_TYPES = {
  FULL_IMAGE: 'fullImage',
  THUMBNAIL: 'thumbnail',
} as const;
