/*
 * Runs the measurement in a separate Node process through tsx, so an import that Node can't
 * resolve ends the child with an error and fails the test.
 */
import { execFileSync } from 'node:child_process';

test('the measurements run in Node alone, without what only the app’s bundler can load', () => {
  const measure = `require('${__dirname}/measure').measureOfflineStore(1).then(({ listing }) => console.log(typeof listing))`;
  const printed = execFileSync(process.execPath, [require.resolve('tsx/cli'), '--eval', measure], { encoding: 'utf8' });
  expect(printed.trim()).toBe('number');
});
