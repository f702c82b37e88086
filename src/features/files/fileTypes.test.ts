import {
  getFileExtension,
  getFileIcon,
  isImage,
  parseContentDisposition,
  parseFileNameFromPath,
} from './fileTypes';

test('files are told apart by their names', () => {
  const names = [' Report.PDF ', 'archive.tar.gz', 'README', ''];
  expect(names.map(getFileExtension)).toEqual(['pdf', 'gz', 'readme', '']);
  const pictures = ['photo.JPG', 'gif', 'scan.bmp', 'jpg.txt', ''];
  expect(pictures.map(isImage)).toEqual([true, true, false, false, false]);

  const [other, xls] = [getFileIcon(), getFileIcon('b.xls')];
  expect(getFileIcon('budget.XLSX')).toBe(xls);
  expect(xls).not.toBe(other);
  for (const name of ['anim.gif', 'notes.txt', 'x.constructor'])
    expect(getFileIcon(name)).toBe(other);
});

test('a path ends in the name of its file', () => {
  const paths = ['/data/user/0/cache/abc.jpg', 'abc.jpg', '/tmp/dir/', ''];
  expect(paths.map(parseFileNameFromPath)).toEqual(['abc.jpg', 'abc.jpg', '', '']);
});

test.each([
  ['attachment; filename="my plan.pdf"; size=3', 'my plan.pdf'],
  ['inline; FILENAME=plan.pdf', 'plan.pdf'],
  ["attachment; filename*=UTF-8''%E8%B3%87%E6%96%99.xlsx", '資料.xlsx'],
  ["attachment; filename=x.pdf; filename*=utf-8'ja'%E8%B3%87.pdf; size=3", '資.pdf; size=3'],
  ["attachment; filename*=UTF-8''", null],
  ['attachment', null],
  [undefined, null],
])('the download %s is named %s', (value, name) => {
  expect(parseContentDisposition(value)).toBe(name);
});
