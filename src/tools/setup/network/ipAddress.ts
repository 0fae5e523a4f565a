const octet = '(?:25[0-5]|2[0-4]\\d|1\\d\\d|[1-9]?\\d)';
const ipv4 = `${octet}(?:\\.${octet}){3}`;

const group = '[\\da-fA-F]{1,4}';
const end = `(?:${group}:${group}|${ipv4})`;
const start = (most: number) => `(?:(?:${group}:){0,${most}}${group})?`;
/** Whole, or with one "::" that stands for as many groups of zeros as are missing. */
const ipv6 = [
  `(?:${group}:){6}${end}`,
  `::(?:${group}:){5}${end}`,
  ...[0, 1, 2, 3, 4].map((most) => `${start(most)}::(?:${group}:){${4 - most}}${end}`),
  `${start(5)}::${group}`,
  `${start(6)}::`,
].join('|');

/** An IPv4 address, or an IPv6 one with or without a zone. */
export const validIpRegex = new RegExp(`^\\s*(?:${ipv4}|(?:${ipv6})(?:%.+)?)\\s*$`);
