import { createServer } from 'node:http'
import { readFile, readdir } from 'node:fs/promises'
import path from 'node:path'
import { brotliCompressSync, constants, gzipSync } from 'node:zlib'
import { pageFolder } from './page.mjs'

const types = {
  '.css': 'text/css; charset=utf-8',
  '.html': 'text/html; charset=utf-8',
  '.ico': 'image/x-icon',
  '.jpg': 'image/jpeg',
  '.js': 'text/javascript; charset=utf-8',
  '.json': 'application/json',
  '.otf': 'font/otf',
  '.png': 'image/png',
  '.svg': 'image/svg+xml',
  '.ttf': 'font/ttf',
  '.webp': 'image/webp',
  '.woff2': 'font/woff2',
}
const packers = {
  br: body => brotliCompressSync(body, { params: { [constants.BROTLI_PARAM_QUALITY]: 6 } }),
  gzip: body => gzipSync(body),
}

/** All files of the page by address, so that a later build doesn't change the page while it is open. */
async function readPage(folder, service) {
  const entries = await readdir(folder, { recursive: true, withFileTypes: true })
  const files = entries.filter(entry => entry.isFile() && !entry.name.startsWith('.'))
  return new Map(
    await Promise.all(
      files.map(async ({ parentPath, name }) => {
        const file = path.join(parentPath, name)
        const address = `/${path.relative(folder, file).split(path.sep).join('/')}`
        const extension = path.extname(name)
        const body = await readFile(file)
        return [
          address,
          {
            type: types[extension] ?? 'application/octet-stream',
            body: extension === '.html' ? writeService(body, service) : body,
            packed: {},
          },
        ]
      }),
    ),
  )
}

const writeService = (html, service) =>
  Buffer.from(
    html
      .toString()
      .replace(/(<meta name="quillorn-service" content=")[^"]*/, (_, start) => start + service),
  )

/** Serves the production page on the loopback address; `port` 0 takes a free one. */
export async function servePage({ port = 0, service, folder = pageFolder }) {
  const files = await readPage(folder, service)

  const server = createServer((request, response) => {
    if (request.method !== 'GET' && request.method !== 'HEAD') {
      response.writeHead(405, { allow: 'GET, HEAD' }).end()
      return
    }
    let address = decodeAddress(request.url)
    // An address that the app itself understands opens the app; a missing script or picture stays missing.
    if (!files.has(address) && request.headers.accept?.includes('text/html'))
      address = '/index.html'
    const file = files.get(address)
    if (!file) {
      response.writeHead(404, { 'content-type': 'text/plain' }).end('Not found')
      return
    }
    const headers = {
      'content-type': file.type,
      // Names below these folders change with their content.
      'cache-control': /^\/(_expo|assets)\//.test(address)
        ? 'public, max-age=31536000, immutable'
        : 'no-cache',
      vary: 'accept-encoding',
    }
    let { body } = file
    const packing = /^(text|application\/json|image\/svg)/.test(file.type)
      ? Object.keys(packers).find(name => request.headers['accept-encoding']?.includes(name))
      : undefined
    if (packing) {
      body = file.packed[packing] ??= packers[packing](body)
      headers['content-encoding'] = packing
    }
    response.writeHead(200, { ...headers, 'content-length': body.length })
    response.end(request.method === 'HEAD' ? undefined : body)
  })

  server.keepAliveTimeout = 120_000
  await new Promise((resolve, reject) => {
    server.once('error', reject)
    server.listen(port, '127.0.0.1', resolve)
  })
  return {
    origin: `http://localhost:${server.address().port}`,
    close: () =>
      new Promise(resolve => {
        server.close(resolve)
        server.closeAllConnections()
      }),
  }
}

function decodeAddress(url) {
  const [address] = url.split('?')
  try {
    return address === '/' ? '/index.html' : decodeURIComponent(address)
  } catch {
    return address
  }
}
