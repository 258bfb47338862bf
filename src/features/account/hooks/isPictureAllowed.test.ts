import { isPictureAllowed } from './isPictureAllowed';

it.each([
  ['of the largest size', { type: 'image/jpeg', fileSize: 5242880 }, true],
  ['one byte larger', { type: 'image/jpeg', fileSize: 5242881 }, false],
  ['of unknown size', { type: 'image/png' }, true],
  ['of another kind', { type: 'image/gif', fileSize: 1 }, false],
  ['of unknown kind', { fileSize: 1 }, false],
])('takes a picture for a profile or not: %s', (_name, picture, isAllowed) => {
  expect(isPictureAllowed({ uri: 'file:///picture', ...picture })).toBe(isAllowed);
});
