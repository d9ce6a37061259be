import {readFileSync} from 'node:fs'
import type {Context} from 'hono'
import {scenesOf} from '../answers/media.ts'
import {type Answers, type Call, Refusal} from '../http/answers.ts'
import {oneOf, optional, text} from '../http/checks.ts'
import {samplePdf} from '../pages/samplePdf.ts'
import {markets} from '../state/World.ts'

const asset = (name: string) => new Uint8Array(readFileSync(new URL(`../assets/${name}`, import.meta.url)))

/** Players ask for a file piece by piece. */
function inPieces(context: Context, file: Uint8Array<ArrayBuffer>, type: string) {
  const headers = {'content-type': type, 'accept-ranges': 'bytes', 'cache-control': 'max-age=86400'}
  const [, first, last] = /^bytes=(\d+)-(\d*)$/.exec(context.req.header('range') ?? '') ?? []
  if (first === undefined) return context.body(file, 200, headers)
  const [from, to] = [Number(first), Math.min(Number(last || file.length - 1), file.length - 1)]
  if (from > to) return context.body(null, 416, {'content-range': `bytes */${file.length}`})
  return context.body(file.slice(from, to + 1), 206, {...headers, 'content-range': `bytes ${from}-${to}/${file.length}`})
}

const page = (style: string, body: string) =>
  `<!doctype html><meta name=viewport content="width=device-width"><style>body{margin:0;background:#111}${style}</style>${body}`

/**
 * Stands for a video site's player: it listens to the page around it, and tells what the video does. The app shuts it in so far that it
 * can't fetch a file.
 */
const player = ({context}: Call) =>
  context.html(
    page(
      'video{width:100%;height:100vh}',
      `<video id=player src="data:video/mp4;base64,${Buffer.from(asset('walkthrough.mp4')).toString('base64')}" playsinline></video>
<script>
const settings = new URLSearchParams(location.search), tell = info => () => parent.postMessage(JSON.stringify({event: 'onStateChange', info}), '*')
player.controls = settings.get('controls') !== '0'
player.muted = settings.get('mute') === '1'
player.autoplay = settings.get('autoplay') === '1'
player.onplaying = tell(1)
player.onpause = tell(2)
player.onended = tell(0)
onmessage = ({data}) => ({playVideo: () => player.play(), pauseVideo: () => player.pause()})[JSON.parse(data).func]?.()
</script>`,
    ),
  )

export const media: Answers = {
  'GET /videos/walkthrough.mp4': ({context}) => inPieces(context, asset('walkthrough.mp4'), 'video/mp4'),

  'GET /documents/report.pdf': ({context}) => context.body(samplePdf(), 200, {'content-type': 'application/pdf'}),

  'GET /videos/page': player,
  // As the second app asks for a video by its id.
  'GET /embed/:id': player,

  /** What a video site tells about a video. */
  'GET /oembed': call => {
    const {url} = call.query({url: text, format: optional(oneOf('json'))})
    const {origin} = call.answering
    const thumbnail = `${origin}/pictures/${call.world.markets.sg.named.videoPage}/V550/living-1`
    return {
      title: 'Walk-through',
      thumbnail_url: thumbnail,
      html: `<iframe src="${origin}/videos/page?of=${encodeURIComponent(url)}"></iframe>`,
    }
  },

  /** Stands for a tour player: the rooms side by side, to be dragged, or one of them. */
  'GET /tours/:id': call => {
    const listing = call.world.everListing(call.id())
    if (!listing) throw new Refusal(404, 'No home has this tour')
    const {room} = call.context.req.query()
    const rooms = scenesOf(listing).map((scene, index) =>
      room && scene !== room ? '' : `<img src="/pictures/${listing.id}/V800/${scene}-${index + 1}" alt="">`,
    )
    return call.context.html(page('main{display:flex;overflow-x:auto;height:100vh}img{height:100%}', `<main>${rooms.join('')}</main>`))
  },

  ...Object.fromEntries(
    markets.map(market => [
      `GET /${market}.jpeg`,
      ({context}: Call) => context.body(asset('splash.jpeg'), 200, {'content-type': 'image/jpeg'}),
    ]),
  ),
}
