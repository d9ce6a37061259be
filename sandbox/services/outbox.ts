import type {Row} from '../state/UserRecords.ts'

const escaped = (text: string) => text.replace(/[&<>"]/g, sign => `&#${sign.charCodeAt(0)};`)

const style = `
body{max-width:560px;margin:0 auto;padding:24px;font:16px/1.5 system-ui;color:#2c2c2c}
article{margin:16px 0;padding:16px;border:1px solid #d8dee4;border-radius:12px}
p{margin:0;white-space:pre-wrap;overflow-wrap:anywhere}small{color:#505050}
.code{font-size:32px;letter-spacing:.1em}`

/** The mailbox of everybody, newest first. It follows what comes in. */
export function outboxPage(messages: Row<'message'>[]): string {
  const shown = messages
    .toReversed()
    .map(({to, subject, text, sentAt}) => {
      const time = new Date(sentAt).toLocaleTimeString('en-GB')
      const look = /^\d{6}$/.test(text) ? ' class=code' : ''
      return `<article><small>${time} · to ${escaped(to)}</small><p><b>${escaped(subject)}</b></p><p${look}>${escaped(text)}</p></article>`
    })
    .join('')
  const head = `<meta charset=utf-8><meta name=viewport content="width=device-width"><meta http-equiv=refresh content=3><title>Outbox</title>`
  return `<!doctype html>${head}<style>${style}</style><h1>Outbox</h1>${shown || '<p>Nothing has been sent yet.</p>'}`
}
