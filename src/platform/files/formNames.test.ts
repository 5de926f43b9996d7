// Loads ./formNames over React Native's own form class and checks the headers it gives: letters,
// brackets and spaces stay as they are, and each quote becomes %22.
test('a file is sent under its own name', () => {
  const { default: PhoneForm } = jest.requireActual('react-native/Libraries/Network/FormData');
  // Has to come before ./formNames is loaded, since that module patches the prototype of whatever
  // FormData is global at that moment.
  global.FormData = PhoneForm;
  jest.requireActual('./formNames');
  const form = new PhoneForm();
  form.append('file', { uri: 'file:///cache/1', name: 'छुट्टी [signed] "2".pdf', type: 'application/pdf' });
  form.append('reason', 'Wedding');
  expect(form.getParts().map(({ headers }: { headers: object }) => headers)).toEqual([
    { 'content-disposition': 'form-data; name="file"; filename="छुट्टी [signed] %222%22.pdf"', 'content-type': 'application/pdf' },
    { 'content-disposition': 'form-data; name="reason"' },
  ]);
});
