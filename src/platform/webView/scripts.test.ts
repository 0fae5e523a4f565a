import { runInNewContext } from 'node:vm';
import { postScript } from './scripts';

it.each([`it's "quoted" \\ here`, 'two\u2028line\u2029ends\n', '${1 + 1}</script>`'])(
  'hands a text to the page as it is, and runs none of it: %j',
  (text) => {
    const postMessage = jest.fn();
    expect(runInNewContext(postScript(text), { window: { postMessage } })).toBe(true);
    expect(postMessage).toHaveBeenCalledWith(text, '*');
  },
);
