export const getSumOfFileSize = (files: readonly { size?: number | null }[]): number =>
  files.reduce((sum, { size }) => sum + (size || 0), 0);
