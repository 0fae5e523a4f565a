export interface Run {
  text: string;
  bold: boolean;
  italic: boolean;
  link?: string;
}

export interface Block {
  runs: Run[];
  /** What stands before a list's item. */
  marker?: string;
  isHeading: boolean;
}

/** A text of the cloud. One that is not rightly encoded is shown as it is. */
export function decodeText(text: string): string {
  try {
    return decodeURIComponent(text);
  } catch {
    return text;
  }
}

const entities: Record<string, string> = { amp: '&', lt: '<', gt: '>', quot: '"', apos: "'", nbsp: '\u00a0' };

const decodeEntities = (text: string) =>
  text.replace(/&(?:#(\d{1,6})|#x([\da-f]{1,5})|(\w+));/gi, (whole, decimal, hexadecimal, name) => {
    if (name) return entities[name] ?? whole;
    const code = decimal ? Number(decimal) : parseInt(hexadecimal, 16);
    return code <= 0x10ffff ? String.fromCodePoint(code) : whole;
  });

/** A link of the text, unless it leads to anything but a page, an address or a telephone. */
function linkOf(attributes: string): string | undefined {
  const [, , address = ''] = /\bhref\s*=\s*(["'])(.*?)\1/i.exec(attributes) ?? [];
  const link = decodeEntities(address).trim();
  return /^(https?:|mailto:|tel:)/i.test(link) ? link : undefined;
}

const inlineTags = new Set(['a', 'b', 'strong', 'i', 'em', 'u', 'span', 'small', 'font', 'sub', 'sup']);
const unseenContent = /<!--[\s\S]*?(?:-->|$)|<(script|style|head|title)\b[\s\S]*?(?:<\/\1\s*>|$)/gi;
const tagsAndTexts = /<(\/?)([a-z][a-z\d]*)((?:"[^"]*"|'[^']*'|[^>"'])*)>|((?:[^<]|<(?!\/?[a-z]))+)/gi;

/** The paragraphs of an HTML fragment. Of its looks only emphasis, headings, lists and links are kept. */
export function readHtml(html: string): Block[] {
  const blocks: Block[] = [];
  const lists: { next?: number }[] = [];
  let bold = 0;
  let italic = 0;
  let link: string | undefined;
  let block: Block = { runs: [], isHeading: false };

  const begin = (start: Partial<Block> = {}) => {
    const last = block.runs.at(-1);
    if (last) last.text = last.text.trimEnd();
    if (block.runs.some(({ text }) => text !== '')) blocks.push(block);
    block = { runs: [], isHeading: false, ...start };
  };

  for (const [, slash, name = '', attributes = '', text] of html
    .replace(unseenContent, '')
    .matchAll(tagsAndTexts)) {
    const tag = name.toLowerCase();
    const opens = slash === '';
    const depth = opens ? 1 : -1;
    if (text !== undefined) {
      const before = block.runs.at(-1)?.text ?? ' ';
      const shown = decodeEntities(text.replace(/[ \t\r\n]+/g, ' '));
      const added = /\s$/.test(before) ? shown.replace(/^ /, '') : shown;
      if (added) block.runs.push({ text: added, bold: bold > 0, italic: italic > 0, link });
    } else if (tag === 'b' || tag === 'strong') bold = Math.max(0, bold + depth);
    else if (tag === 'i' || tag === 'em') italic = Math.max(0, italic + depth);
    else if (tag === 'a') link = opens ? linkOf(attributes) : undefined;
    else if (tag === 'ul' || tag === 'ol') {
      begin();
      if (opens) lists.push(tag === 'ol' ? { next: 1 } : {});
      else lists.pop();
    } else if (tag === 'li' && opens) {
      const list = lists.at(-1);
      begin({ marker: list?.next ? `${list.next++}.` : '•' });
    } else if (/^h[1-6]$/.test(tag)) begin({ isHeading: opens });
    // A paragraph at the start of a list's item stays beside its marker.
    else if (!inlineTags.has(tag) && !(opens && block.marker && block.runs.length === 0)) begin();
  }
  begin();
  return blocks;
}
