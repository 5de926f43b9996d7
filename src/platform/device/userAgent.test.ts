/*
 * Compares what `readUserAgent` makes of sample user agents with the facts expected, one browser
 * per row.
 */
import { readUserAgent } from './userAgent';

// The rows cover a model whose build is cut off, the "K" that gives way to "Android browser", an
// iPhone that also names Mac OS X, with `17_4` read as `17.4`, and an empty text that falls
// through to "Web".
test.each([
  [
    'Mozilla/5.0 (Linux; Android 13; SM-A135F Build/TP1A.220624.014) AppleWebKit/537.36 Chrome/96.0 Mobile Safari/537.36',
    { systemName: 'Android', systemVersion: '13', modelName: 'SM-A135F' },
  ],
  [
    'Mozilla/5.0 (Linux; Android 10; K) AppleWebKit/537.36 (KHTML, like Gecko) Chrome/130.0.0.0 Mobile Safari/537.36',
    { systemName: 'Android', systemVersion: '10', modelName: 'Android browser' },
  ],
  [
    'Mozilla/5.0 (iPhone; CPU iPhone OS 17_4 like Mac OS X) AppleWebKit/605.1.15 Version/17.4 Mobile Safari/604.1',
    { systemName: 'iOS', systemVersion: '17.4', modelName: 'iOS browser' },
  ],
  [
    'Mozilla/5.0 (Windows NT 10.0; Win64; x64; rv:130.0) Gecko/20100101 Firefox/130.0',
    { systemName: 'Windows', systemVersion: '10.0', modelName: 'Windows browser' },
  ],
  ['', { systemName: 'Web', systemVersion: '', modelName: 'Web browser' }],
])('%s', (text, expected) => expect(readUserAgent(text)).toEqual(expected));
