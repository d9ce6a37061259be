/**
 * Writes a small PDF by hand: collects the objects' bodies in order, then joins them, noting where
 * each starts for the table at the end. Only ASCII is written, so lengths in characters are also
 * lengths in bytes.
 */
const WIDTH = 595
const HEIGHT = 842

/** A report that agents pass on: bars in place of real numbers, and a link on the last page. */
export function samplePdf(pages = 4): Uint8Array<ArrayBuffer> {
  const objects: string[] = []
  // An object's number is its place in this order, from 1. With two pages, the pages are 4 and 6
  // and their contents 5 and 7.
  const add = (body: string) => objects.push(body)
  const stream = (content: string) => `<< /Length ${content.length} >>\nstream\n${content}\nendstream`
  // The first three are the catalogue, the list of pages and the font; each page takes two.
  const pageNumbers = Array.from({length: pages}, (_, index) => 4 + index * 2)
  add('<< /Type /Catalog /Pages 2 0 R >>')
  add(`<< /Type /Pages /Count ${pages} /Kids [${pageNumbers.map(number => `${number} 0 R`).join(' ')}] >>`)
  add('<< /Type /Font /Subtype /Type1 /BaseFont /Helvetica-Bold >>')
  pageNumbers.forEach((number, page) => {
    const isLast = page === pages - 1
    const link = `<< /Type /Annot /Subtype /Link /Rect [60 80 400 120] /Border [0 0 0] /A << /S /URI /URI (https://rooms-and-keys.example/report) >> >>`
    const annotations = isLast ? `/Annots [${link}]` : ''
    add(
      `<< /Type /Page /Parent 2 0 R /MediaBox [0 0 ${WIDTH} ${HEIGHT}] /Contents ${number + 1} 0 R /Resources << /Font << /F1 3 0 R >> >> ${annotations} >>`,
    )
    const bars = Array.from({length: 8}, (_, bar) => {
      // Between 90 and 329, and the same on every run: page 1, bar 2 gives 90 + 127 = 217.
      const height = 90 + ((page * 53 + bar * 37) % 240)
      return `0.${bar % 2 ? 5 : 3} 0.45 0.65 rg ${70 + bar * 58} 220 40 ${height} re f`
    })
    const text = (size: number, y: number, words: string) => `0.1 0.15 0.25 rg BT /F1 ${size} Tf 60 ${y} Td (${words}) Tj ET`
    const titles = ['Prices', 'Rents', 'Homes on offer', 'Days until sold']
    // Has to follow its page directly, which refers to it as number + 1.
    add(
      stream(
        [
          text(34, 740, titles[page % titles.length]),
          text(14, 705, 'Sample numbers'),
          ...bars,
          ...(isLast ? [text(16, 95, 'The whole report online')] : []),
        ].join('\n'),
      ),
    )
  })
  let file = '%PDF-1.4\n'
  const offsets = objects.map((body, index) => {
    // Taken before the object is added. The header has 9 characters, so the first entry reads
    // 0000000009. Entries must be exactly 20 bytes long, hence the space before the line break.
    const offset = file.length
    file += `${index + 1} 0 obj\n${body}\nendobj\n`
    return `${String(offset).padStart(10, '0')} 00000 n \n`
  })
  const end = file.length
  file += `xref\n0 ${objects.length + 1}\n0000000000 65535 f \n${offsets.join('')}`
  file += `trailer << /Size ${objects.length + 1} /Root 1 0 R >>\nstartxref\n${end}\n%%EOF\n`
  return new TextEncoder().encode(file)
}
