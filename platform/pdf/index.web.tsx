import type {PDFDocumentProxy, PDFPageProxy} from 'pdfjs-dist'
import {useEffect, useEffectEvent, useRef, useState} from 'react'
import {ActivityIndicator, View} from 'react-native'
import {openDocument} from './openDocument.web'
import type {PdfViewProps} from './types'

/** A document whose pages lie side by side. Browsers show one on their own, but don't tell which page is in sight. */
export function PdfView({uri, onPage, onLink, onError, style}: PdfViewProps) {
  const [file, setFile] = useState<PDFDocumentProxy>()
  const opened = useEffectEvent((next: PDFDocumentProxy) => {
    setFile(next)
    onPage(1, next.numPages)
  })
  const failed = useEffectEvent(onError)
  useEffect(() => {
    const opening = openDocument(uri)
    let isWanted = true
    opening.then(
      next => isWanted && opened(next),
      () => isWanted && failed(),
    )
    return () => {
      isWanted = false
      opening.then(
        next => next.loadingTask.destroy(),
        () => {},
      )
    }
  }, [uri])

  return (
    <View style={[{justifyContent: 'center'}, style]}>
      {file ? (
        <div
          // Keys turn the pages, too.
          tabIndex={0}
          role="region"
          style={{
            position: 'absolute',
            inset: 0,
            display: 'flex',
            gap: 4,
            overflowX: 'auto',
            scrollSnapType: 'x mandatory',
            scrollbarWidth: 'none',
          }}
          onScroll={({currentTarget: {scrollLeft, clientWidth}}) => onPage(Math.round(scrollLeft / clientWidth) + 1, file.numPages)}
        >
          {Array.from({length: file.numPages}, (_, index) => (
            <Page key={index} file={file} number={index + 1} onLink={onLink} />
          ))}
        </div>
      ) : (
        <ActivityIndicator color="#FFFFFF" />
      )}
    </View>
  )
}

interface Link {
  url: string
  place: {left: number; top: number; width: number; height: number}
}

function Page({file, number, onLink}: {file: PDFDocumentProxy; number: number; onLink: (address: string) => void}) {
  const frame = useRef<HTMLDivElement>(null)
  const canvas = useRef<HTMLCanvasElement>(null)
  const [links, setLinks] = useState<Link[]>([])
  useEffect(() => {
    let isWanted = true
    const draw = async () => {
      const page = await file.getPage(number)
      if (!isWanted || !frame.current || !canvas.current) return
      setLinks(await drawPage(page, canvas.current, frame.current))
    }
    draw().catch(() => {})
    return () => {
      isWanted = false
    }
  }, [file, number])
  return (
    <div ref={frame} style={{flex: '0 0 100%', scrollSnapAlign: 'center', display: 'flex', alignItems: 'center', justifyContent: 'center'}}>
      <div style={{position: 'relative'}}>
        <canvas ref={canvas} style={{display: 'block'}} />
        {links.map(({url, place}) => (
          <button
            key={url}
            aria-label={url}
            onClick={() => onLink(url)}
            style={{position: 'absolute', ...place, border: 0, background: 'none', cursor: 'pointer'}}
          />
        ))}
      </div>
    </div>
  )
}

/** Fits the page into its frame, as sharp as the screen is. */
async function drawPage(page: PDFPageProxy, canvas: HTMLCanvasElement, {clientWidth, clientHeight}: HTMLElement): Promise<Link[]> {
  const {width, height} = page.getViewport({scale: 1})
  const viewport = page.getViewport({scale: Math.min(clientWidth / width, clientHeight / height)})
  const density = window.devicePixelRatio
  Object.assign(canvas, {width: viewport.width * density, height: viewport.height * density})
  Object.assign(canvas.style, {width: `${viewport.width}px`, height: `${viewport.height}px`})
  await page.render({canvas, viewport, transform: [density, 0, 0, density, 0, 0]}).promise
  const notes: {url?: string; rect: number[]}[] = await page.getAnnotations()
  return notes.flatMap(({url, rect}) => {
    if (!url) return []
    const [[x1, y1], [x2, y2]] = [rect.slice(0, 2), rect.slice(2)].map(([x, y]) => viewport.convertToViewportPoint(x, y) as number[])
    return [{url, place: {left: Math.min(x1, x2), top: Math.min(y1, y2), width: Math.abs(x2 - x1), height: Math.abs(y2 - y1)}}]
  })
}
