import {createHash, randomUUID} from 'node:crypto'
import {mkdir, readFile, rename, writeFile} from 'node:fs/promises'
import {dirname, join} from 'node:path'

/** What takes long to make of some content is made once and outlives the server, in the folder. */
export async function keptByContent(
  folder: string,
  ending: string,
  content: string | Buffer,
  make: () => Promise<Buffer>,
): Promise<Buffer> {
  const kept = join(folder, `${createHash('sha256').update(content).digest('hex')}.${ending}`)
  try {
    return await readFile(kept)
  } catch {
    const made = await make()
    // Several may make the same at once, and none should read half a file.
    const own = `${kept}.${randomUUID()}`
    await mkdir(dirname(kept), {recursive: true})
    await writeFile(own, made)
    await rename(own, kept)
    return made
  }
}
