import { createHash, randomBytes, randomUUID } from 'crypto';

/** The same name gives the same UUID after every start, so that links to seeded records keep working. */
export function seedUuid(name: string): string {
  const hex = createHash('sha256').update(name).digest('hex');
  const variant = ((parseInt(hex[16], 16) & 3) | 8).toString(16);
  return `${hex.slice(0, 8)}-${hex.slice(8, 12)}-4${hex.slice(13, 16)}-${variant}${hex.slice(17, 20)}-${hex.slice(20, 32)}`;
}

export const newUuid = (): string => randomUUID();

export const newToken = () => randomBytes(24).toString('base64url');
