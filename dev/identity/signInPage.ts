import { people } from './people';

const escapeHtml = (text: string) => text.replace(/[&<>"']/g, (character) => `&#${character.charCodeAt(0)};`);

/** The provider's own page: an e-mail field, and a shortcut for everybody who is known. */
export function signInPage(action: string, unknownEmail?: string): string {
  const shortcuts = people
    .map(
      ({ email, name, role }) =>
        `<button name="email" value="${email}" formnovalidate><b>${name}</b><span>${role}</span></button>`,
    )
    .join('');
  const problem = unknownEmail
    ? `<p role="alert">Nobody here is called ${escapeHtml(unknownEmail)}.</p>`
    : '';
  return `<!doctype html>
<html lang="en">
<meta charset="utf-8">
<meta name="viewport" content="width=device-width, initial-scale=1">
<title>Sign in</title>
<style>
  body { font: 16px/1.4 system-ui, sans-serif; color: #222; max-width: 360px; margin: 12vh auto; padding: 0 24px }
  input, button { font: inherit; width: 100%; box-sizing: border-box; padding: 12px; margin: 0 0 8px; border-radius: 8px }
  input { border: 1px solid #999 }
  button { display: flex; justify-content: space-between; border: 1px solid #ddd; background: #fff; cursor: pointer }
  button.main { justify-content: center; background: #18405d; color: #fff; margin-bottom: 32px }
  button span { color: #666 }
  [role=alert] { color: #b00020 }
</style>
<h1>Sign in</h1>
<form method="post" action="${action}">
  ${problem}
  <label>E-mail <input type="email" name="typed" autocomplete="username"></label>
  <button class="main">Continue</button>
  ${shortcuts}
</form>
</html>`;
}
