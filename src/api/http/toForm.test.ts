import { toForm } from './toForm';

it('refuses a picture that nobody can read, which a lost request would not be', async () => {
  jest.spyOn(console, 'warn').mockImplementation();
  const file = { uri: 'data:image/heic;base64,AAAA', type: 'image/heic', name: 'photo.heic' };
  await expect(toForm({ file })).rejects.toMatchObject({ code: 'PICTURE', message: expect.stringContaining('JPG') });
});
