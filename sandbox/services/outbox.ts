import {titleOf} from '../answers/v5Listing.ts'
import {ownerOf} from '../state/accounts.ts'
import type {Row} from '../state/UserRecords.ts'
import type {World} from '../state/World.ts'

const escaped = (text: string) => text.replace(/[&<>"]/g, sign => `&#${sign.charCodeAt(0)};`)

const style = `
body{max-width:560px;margin:0 auto;padding:24px;font:16px/1.5 system-ui;color:#2c2c2c}
article{margin:16px 0;padding:16px;border:1px solid #d8dee4;border-radius:12px}
p{margin:0;white-space:pre-wrap;overflow-wrap:anywhere}small{color:#505050}
.code{font-size:32px;letter-spacing:.1em}`

/** How a lister learns that somebody got in touch. */
function noticeOf({users, agent, everListing}: World, {owner, listingId = 0, agentId = 0, enquiryType, createdOn, id}: Row<'enquiry'>) {
  const sender = users.all('account').find(account => ownerOf(account) === owner)
  const listing = everListing(listingId)
  const text = `From ${sender?.email ?? 'somebody who has left'}${listing ? ` about ${titleOf(listing).en} (${listingId})` : ''}`
  const to = agent(agentId)?.name.en ?? listing?.project.developer?.en ?? String(agentId)
  return {id, to, subject: `Enquiry: ${enquiryType}`, text, sentAt: createdOn}
}

/** The mailbox of everybody, newest first. It follows what comes in. */
export function outboxPage(world: World): string {
  // Forms arrive as messages of their own.
  const enquiries = world.users.all('enquiry').filter(({enquiryType}) => enquiryType !== 'contact_form')
  const notices = enquiries.map(enquiry => noticeOf(world, enquiry))
  const shown = [...world.users.all('message'), ...notices]
    .toSorted((one, other) => other.id - one.id)
    .map(({to, subject, text, sentAt}) => {
      const time = new Date(sentAt).toLocaleTimeString('en-GB')
      const look = /^\d{6}$/.test(text) ? ' class=code' : ''
      return `<article><small>${time} · to ${escaped(to)}</small><p><b>${escaped(subject)}</b></p><p${look}>${escaped(text)}</p></article>`
    })
    .join('')
  const head = `<meta charset=utf-8><meta name=viewport content="width=device-width"><meta http-equiv=refresh content=3><title>Outbox</title>`
  return `<!doctype html>${head}<style>${style}</style><h1>Outbox</h1>${shown || '<p>Nothing has been sent yet.</p>'}`
}
