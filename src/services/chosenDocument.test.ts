import {getFileInfo} from './chosenDocument';

jest.mock('./fileSize', () => ({sizeOfFile: (address: string) => (address.includes('gone') ? null : 5000)}));

test.each([
  ['file:///photos/IMG_1.HEIC', {fileName: /^\d+\.HEIC$/, fileSize: 5000, fileType: 'image/HEIC'}],
  [
    `data:image/png;base64,${'A'.repeat(378)}`,
    {fileName: /^\d+\.png$/, fileSize: 300, fileType: 'image/png'},
  ],
])('what is said of the picture %s', (uri, {fileName, ...info}) => {
  expect(getFileInfo({image: {uri}})).toEqual({...info, fileName: expect.stringMatching(fileName)});
});

test('a picture that is gone can not be sent', () => {
  expect(() => getFileInfo({image: {uri: 'file:///gone.jpg'}})).toThrow('File not found');
});
