/** Where an attachment under edit comes from; one that came with the saved record has no source. */
export const AttachmentSource = {
  AlreadySaved: 'alreadySaved',
  /** A file of the device, uploaded during this edit. */
  Local: 'local',
  /** A file of the school file box, not uploaded again. */
  FileBox: 'fileBox',
} as const;
export type AttachmentSource = (typeof AttachmentSource)[keyof typeof AttachmentSource];
