import type * as Reader from 'pdfjs-dist'

// The reader is a finished file, which would take the bundler minutes: metro.config.js lays it beside the page, and the first document fetches it.
const FOLDER = '/pdf-reader'

let fetched: Promise<typeof Reader> | undefined

const fetchReader = () =>
  new Promise<typeof Reader>((resolve, reject) => {
    const script = Object.assign(document.createElement('script'), {type: 'module', src: `${FOLDER}/pdf.min.mjs`})
    script.onload = () => {
      const {pdfjsLib: reader} = globalThis as unknown as {pdfjsLib: typeof Reader}
      reader.GlobalWorkerOptions.workerSrc = `${FOLDER}/pdf.worker.min.mjs`
      resolve(reader)
    }
    script.onerror = () => {
      fetched = undefined
      script.remove()
      reject(new Error('The reader of documents did not come'))
    }
    document.head.append(script)
  })

export async function openDocument(url: string): Promise<Reader.PDFDocumentProxy> {
  const reader = await (fetched ??= fetchReader())
  return reader.getDocument({url}).promise
}
