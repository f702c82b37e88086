/** The lower-case extension of a file name, without the dot; empty when there is none. */
export function getFileExt(fileName: string): string {
  return fileName.includes('.') ? fileName.slice(fileName.lastIndexOf('.') + 1).toLowerCase() : '';
}

export function getFileNameWithoutExtension(fileName: string): string {
  return fileName.includes('.') ? fileName.slice(0, fileName.lastIndexOf('.')) : fileName;
}

export function buildFileName(name: string, extension: string): string {
  return extension ? `${name}.${extension}` : name;
}
