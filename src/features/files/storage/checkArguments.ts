const toText = (value: unknown) => (value === undefined ? 'undefined' : JSON.stringify(value));

export function checkFileList(files: unknown, module: unknown) {
  const mistake = findMistake(files, module);
  if (mistake) throw new Error(`Invalid arguments, ${mistake}`);
}

function findMistake(files: unknown, module: unknown) {
  if (!files || !module) {
    return `'fileList' and 'module' are required: fileList: ${toText(files)}, module: ${String(module)}`;
  }
  if (!Array.isArray(files)) return `'fileList' must be array: fileList: ${toText(files)}`;
  if (files.length > 0) return undefined;
  return `'fileList.length' must be greater than 0: fileList.length = ${files.length}`;
}

export function checkFile(file: unknown, module: unknown) {
  if (file && module) return;
  throw new Error(
    `Invalid arguments, 'file' and 'module' are required: files: ${toText(file)}, module: ${String(module)}`,
  );
}
