/*
 * Pins how a picture's format is read from a path or a type.
 */
import { formatOfPath, formatOfType } from './receiptHelpers';

// A dot in a folder's name isn't an ending, and a data address goes by its type, not its tail.
test.each([
  ['file:///cache/Camera/1.jpg', 'jpeg'],
  ['file:///cache/Camera/1.JPEG', 'jpeg'],
  ['file:///cache/1.2/photo.PNG', 'png'],
  ['file:///cache/1.2/photo', 'jpeg'],
  ['data:image/png;base64,iVBO.Rw0', 'png'],
])('%s is a %s', (path, format) => {
  expect(formatOfPath(path)).toBe(format);
});

test.each([
  ['image/jpg', 'jpeg'],
  ['image/heic', 'heic'],
  ['', 'jpeg'],
])('a photo of type "%s" is a %s', (type, format) => {
  expect(formatOfType(type)).toBe(format);
});
