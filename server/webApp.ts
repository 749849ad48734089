/*
 * Answers browser requests from a folder with the exported app. An address is decoded, joined to
 * the folder and either found as a file, answered with index.html or refused with 404. Files stay
 * in memory with their packed copies, and each request compares the modification time on disk, so
 * a new export is picked up without a restart.
 */
import { readFile, stat } from 'fs/promises';
import path from 'path';
import { promisify } from 'util';
import { brotliCompress, constants, gzip } from 'zlib';

import type { Call } from './http';

interface BuiltFile {
  /**
   * Modification time in milliseconds. It decides whether the copy in memory still holds, and is
   * half of the ETag.
   */
  changedAt: number;
  plain: Buffer;
  /**
   * Both packed copies are made at the first request that wants them.
   */
  gzip?: Buffer;
  br?: Buffer;
}

const types: Record<string, string> = {
  '.html': 'text/html; charset=utf-8',
  '.js': 'text/javascript; charset=utf-8',
  '.css': 'text/css; charset=utf-8',
  '.json': 'application/json; charset=utf-8',
  '.map': 'application/json; charset=utf-8',
  '.svg': 'image/svg+xml',
  '.png': 'image/png',
  '.jpg': 'image/jpeg',
  '.gif': 'image/gif',
  '.webp': 'image/webp',
  '.ico': 'image/x-icon',
  '.ttf': 'font/ttf',
  '.otf': 'font/otf',
  '.woff': 'font/woff',
  '.woff2': 'font/woff2',
  '.mp4': 'video/mp4',
};
/**
 * Formats that are already compressed, such as png, woff2 and mp4, are left out, as packing them
 * again gains next to nothing.
 */
const worthPacking = /\.(html|js|css|json|map|svg|ttf|otf|ico)$/;
/** A file whose name holds its content's hash never changes. */
const hashedName = /[.-][0-9a-f]{32}\./;

const packGzip = promisify(gzip);
const packBrotli = promisify(brotliCompress);

function decoded(address: string): string | null {
  try {
    return decodeURIComponent(address);
  } catch {
    return null;
  }
}

/** Hands out the exported browser build; every address that is no file is a page of the app. */
export function serveWebApp(folder: string) {
  const root = path.resolve(folder);
  const files = new Map<string, BuiltFile>();

  async function load(file: string): Promise<BuiltFile | null> {
    const info = await stat(file).catch(() => null);
    if (!info?.isFile()) return null;
    const known = files.get(file);
    if (known?.changedAt === info.mtimeMs) return known;
    const loaded: BuiltFile = { changedAt: info.mtimeMs, plain: await readFile(file) };
    // The new record replaces the old one whole, so packed copies of the former content go with
    // it.
    files.set(file, loaded);
    return loaded;
  }

  async function packed(file: BuiltFile, encoding: 'br' | 'gzip') {
    file[encoding] ??=
      encoding === 'br'
        ? await packBrotli(file.plain, { params: { [constants.BROTLI_PARAM_QUALITY]: 5 } })
        : await packGzip(file.plain);
    return file[encoding];
  }

  return async (c: Call) => {
    const address = decoded(c.req.path);
    if (address === null) return c.notFound();
    const wanted = path.join(root, address);
    // The separator matters: with the root /srv/web, a plain prefix check would also let
    // /srv/web-old through.
    const isInside = wanted.startsWith(root + path.sep);
    const found = isInside && path.extname(wanted) ? await load(wanted) : null;
    // A missing script or image must be a 404, since a page in its place would be read as code or
    // picture. /orders/123 has no extension and gets index.html, as does a missing .html.
    if (!found && path.extname(wanted) && path.extname(wanted) !== '.html') return c.notFound();
    const name = found ? wanted : path.join(root, 'index.html');
    const file = found ?? (await load(name));
    if (!file) return c.text('There is no browser build yet. Export the app for the web first.', 404);

    c.header('Content-Type', types[path.extname(name)] ?? 'application/octet-stream');
    // The app draws its own pages in frames. Nobody else may lay theirs over it.
    if (name.endsWith('.html')) c.header('Content-Security-Policy', "frame-ancestors 'self'");
    c.header('Cache-Control', hashedName.test(name) ? 'public, max-age=31536000, immutable' : 'no-cache');
    // A time of 1000 and a length of 6000 give "rs-4mo".
    const tag = `"${file.changedAt.toString(36)}-${file.plain.length.toString(36)}"`;
    c.header('ETag', tag);
    // Compared before packing, so an unchanged file costs no compression.
    if (c.req.header('If-None-Match') === tag) return c.body(null, 304);
    if (!worthPacking.test(name)) return c.body(new Uint8Array(file.plain));
    c.header('Vary', 'Accept-Encoding');
    const accepted = c.req.header('Accept-Encoding') ?? '';
    const encoding = /\bbr\b/.test(accepted) ? 'br' : /\bgzip\b/.test(accepted) ? 'gzip' : null;
    if (!encoding) return c.body(new Uint8Array(file.plain));
    c.header('Content-Encoding', encoding);
    return c.body(new Uint8Array(await packed(file, encoding)));
  };
}
