/*
 * Builds a whole HTML page as one string, from the table of pages and what is known of the visit.
 * The server's half picks the words and controls; the script within the page then wires up
 * whichever controls it finds by their ids, and reads what it needs from data attributes. It sends
 * the app JSON messages through appInterface. Questions carry a guid, under which the app's answer
 * comes back through window.executeWebViewPromise. Greeting and saving first ask the app for a
 * token that way, then call the services with it.
 */
import {pages} from './pages.ts'

/**
 * Some of these words are shown later by the script, which has none of its own: begun, failed,
 * near and worth travel in double-quoted data attributes, so a double quote in them would cut them
 * short.
 */
const texts = {
  en: {
    sample: 'Sample page. The real one comes from the web site.',
    visitor: 'This is how web visitors see it.',
    group: 'Test group:',
    guest: 'You’re not logged in.',
    user: 'Logged in as',
    expired: 'Your login has run out.',
    start: 'Start',
    begun: 'Your questions would start here,',
    guide: 'Open our guides in the browser',
    adults: 'How many adults will live there?',
    occupation: 'What do you do?',
    budget: 'Highest rent a month',
    save: 'Save',
    failed: 'We couldn’t save your preferences. Please try again.',
    home: 'Where is your home?',
    sell: 'Find an agent',
    list: 'Choose from our homes',
    value: 'See its value',
    sellIt: 'Sell this home',
    call: 'Call us',
    near: 'Agents near',
    worth: 'Your home:',
  },
  th: {
    sample: 'หน้าตัวอย่าง หน้าจริงมาจากเว็บไซต์',
    visitor: 'ผู้ใช้เว็บไซต์เห็นหน้านี้แบบนี้',
    group: 'กลุ่มทดสอบ:',
    guest: 'ยังไม่ได้เข้าสู่ระบบ',
    user: 'เข้าสู่ระบบในชื่อ',
    expired: 'การเข้าสู่ระบบหมดอายุแล้ว',
    start: 'เริ่ม',
    begun: 'คำถามจะเริ่มตรงนี้สำหรับ',
    guide: 'เปิดคู่มือในเบราว์เซอร์',
    adults: 'ผู้ใหญ่ที่จะเข้าอยู่กี่คน',
    occupation: 'ทำงานอะไร',
    budget: 'ค่าเช่าสูงสุดต่อเดือน',
    save: 'บันทึก',
    failed: 'บันทึกไม่สำเร็จ โปรดลองอีกครั้ง',
    home: 'บ้านอยู่ที่ไหน',
    sell: 'หาตัวแทน',
    list: 'เลือกจากรายการ',
    value: 'ดูมูลค่า',
    sellIt: 'ขายบ้านหลังนี้',
    call: 'โทรหาเรา',
    near: 'ตัวแทนใกล้',
    worth: 'บ้านของคุณ:',
  },
}

/**
 * Each name is both the font's family and the last part of its address, and the style below asks
 * for the same names. Change them together.
 */
const fontFaces = (services: string) =>
  ['Inter', 'Poppins', 'Thai'].map(name => `@font-face{font-family:${name};src:url(${services}/pages/fonts/${name})}`).join('')

/**
 * Border-box keeps padding and border within the full width; without it, buttons and fields would
 * stick out at the side.
 */
const style = `
body{margin:0;padding:24px 16px;font:16px/1.5 Inter,Thai,sans-serif;color:#2c2c2c;background:#fff}
h1{margin:0 0 8px;font:600 24px/1.3 Poppins,Thai,sans-serif}p{margin:0 0 16px}
.note{padding:12px 16px;border-radius:8px;background:#f2f2f2;font-size:14px}
a,button{box-sizing:border-box;display:block;width:100%;margin:0 0 12px;padding:12px 16px;border:1px solid #2c2c2c;border-radius:24px;
  color:inherit;background:none;font:600 16px/1.4 Poppins,Thai,sans-serif;text-align:center;text-decoration:none}
.main{border-color:#c00000;color:#fff;background:#c00000}
label{display:block;margin:0 0 16px;font-size:14px}
input{box-sizing:border-box;display:block;width:100%;margin-top:4px;padding:12px;border:1px solid #767676;border-radius:8px;font:inherit}`

/** Tools wait for the app to put its own function here, sellers' pages for the whole; others speak with it directly. */
const waiting = 'window.appInterface = {postMessage() {}}'
/**
 * Looked up by the page's kind, and by tool where it has none. The result runs in the head, so it
 * is in place before the script at the end of the body. The renter's version does nothing outside
 * the app, where ReactNativeWebView is missing.
 */
const appInterface = {
  tool: waiting,
  owner: waiting,
  dashboard: waiting,
  seller: '',
  renter: 'window.appInterface = {postMessage: text => window.ReactNativeWebView?.postMessage(text)}',
}

/** How a page of the site talks with the app around it. */
const script = `
const byId = id => document.getElementById(id)
const ask = (nativeAction, more) => appInterface.postMessage(JSON.stringify({nativeAction, ...more}))
const {user, services} = document.body.dataset
const headersOf = token => ({authorization: 'Bearer ' + token, 'content-type': 'application/json'})

const asked = {}
window.executeWebViewPromise = (guid, answer) => asked[guid]?.(answer)
const answerTo = nativeAction =>
  new Promise(resolve => {
    const guid = nativeAction + Date.now()
    asked[guid] = resolve
    ask(nativeAction, {guid})
  })
const withToken = async use => {
  const token = await answerTo('getNewJwtToken')
  if (token) use(token)
}

async function greet(token) {
  const {fullName} = await (await fetch(services + '/users/me', {headers: headersOf(token)})).json()
  byId('who').textContent = byId('who').dataset.begun + ' ' + fullName
}

async function save(token) {
  const renting = Object.fromEntries([...document.querySelectorAll('input')].map(({name, value}) => [name, value]))
  const answer = await fetch(services + '/pages/renter-profile', {method: 'POST', headers: headersOf(token), body: JSON.stringify(renting)})
  if (answer.ok) appInterface.postMessage('{"action":"PROFILE_UPDATED"}')
  else byId('who').textContent = byId('who').dataset.failed
}

byId('start')?.addEventListener('click', () => (user ? withToken(greet) : ask('handleLoginAction')))
byId('guide')?.addEventListener('click', event => ask('openExternalLink', {payload: event.target.dataset.address}))
byId('save')?.addEventListener('click', () => withToken(save))

const home = () => ({address: document.querySelector('input').value})
const goTo = url => ask('handleRouteChange', {payload: {url}})
byId('sell')?.addEventListener('click', () => ask('setHomeSellerOnboardingData', {payload: {onboardingData: home()}}))
byId('list')?.addEventListener('click', () => goTo('/home-seller/property-search'))
byId('value')?.addEventListener('click', () => ask('setHomeOwnerOnboardingData', {payload: JSON.stringify(home())}))
byId('sellIt')?.addEventListener('click', () => ask('navigateToHomeSeller'))
byId('call')?.addEventListener('click', () => ask('openExternalLink', {payload: {url: 'tel:+6560000000'}}))

async function welcomeBack() {
  const told = byId('told')
  const answer = await answerTo(told.dataset.question)
  const {address} = typeof answer === 'string' ? JSON.parse(answer) : answer
  if (address) told.textContent = told.dataset.text + ' ' + address
}
// By then the app listens.
if (byId('told') && user) addEventListener('load', () => setTimeout(welcomeBack, 100))`

interface Visit {
  /**
   * A key of pages, and also the end of the address below.
   */
  name: string
  /** The title of one, where the page shows articles. */
  article?: string
  /** The page's own. */
  address: string
  /** Where the page asks for what it needs. */
  services: string
  language: 'en' | 'th'
  /** Whom the login that came along belongs to. */
  user?: {firstName: string; lastName: string; isExpired: boolean}
  /**
   * Earlier answers by the name of their input, such as budgetMax. A missing one leaves its field
   * empty.
   */
  renting?: Record<string, unknown>
  /** The page was told that it stands in the app. */
  isInApp: boolean
  /** Who tries out something new. */
  group?: string
}

/**
 * Null and undefined become empty text. One pass replaces all signs, so the ampersands it writes
 * aren't escaped again: A&B gives A&#38;B. Single quotes stay, so attributes that hold the result
 * need double quotes.
 */
const escaped = (text: unknown) => String(text ?? '').replace(/[&<>"]/g, sign => `&#${sign.charCodeAt(0)};`)

/** Stands in for a page of the web site, and speaks with the app as that does. */
export function samplePage({name, article, address, services, language, user, renting = {}, isInApp, group}: Visit): string | undefined {
  const page = pages[name]
  // Leaves it to the caller what to answer for an unknown name.
  if (!page) return undefined
  const t = texts[language]
  const [itsTitle, text] = page[language]
  const title = article ?? itsTitle
  // Cuts the name off the end, to put other names in its place: /th/home-value/dashboard leaves
  // /th/. This counts on the address ending in exactly the name.
  const site = address.slice(0, -name.length)
  // The key becomes the input's name, under which save sends its value, as a string even for
  // numbers. Keys and types stand without quotes in the HTML, so they can't contain spaces.
  const field = (label: string, key: string, type = 'number') =>
    `<label>${label}<input name=${key} type=${type} value="${escaped(renting[key])}"></label>`
  const start = `<button id=start class=main>${t.start}</button>`
  // All of these are built on each call, and one at most is used. The ids have to match those in
  // the script, which skips a missing control silently. The paragraph called told stays empty
  // until the app has answered the question in its data.
  const parts = {
    tool: `${start}<button id=guide data-address="${site}property-guides">${t.guide}</button>`,
    renter: !user
      ? start
      : field(t.adults, 'occupantAdults') +
        field(t.occupation, 'occupation', 'text') +
        field(t.budget, 'budgetMax') +
        `<button id=save class=main>${t.save}</button>`,
    seller:
      `<p id=told data-question=getHomeSellerOnboardingData data-text="${t.near}"></p>${field(t.home, 'address', 'text')}` +
      `<button id=sell class=main>${t.sell}</button><button id=list>${t.list}</button><button id=call>${t.call}</button>`,
    owner: `${field(t.home, 'address', 'text')}<button id=value class=main>${t.value}</button>`,
    dashboard:
      `<p id=told data-question=getHomeOwnerOnboardingData data-text="${t.worth}"></p>` +
      `<button id=sellIt class=main>${t.sellIt}</button><button id=call>${t.call}</button>`,
  }
  // An expired login still counts as a user: the page says that it has run out, but the start
  // button asks the app for a new token and not for a login.
  const who = !user ? t.guest : user.isExpired ? t.expired : `${t.user} ${escaped(`${user.firstName} ${user.lastName}`)}`
  // The filter drops notes that don't apply, which would otherwise appear as the word false or as
  // a gap.
  const notes = [t.sample, !isInApp && t.visitor, group && `${t.group} ${escaped(group)}`].filter(Boolean)
  const links = (page.links ?? []).map(link => `<a href="${site}${link}">${pages[link]![language][0]}</a>`)
  // The script comes last in the body because it looks for its elements at once. The empty icon
  // keeps browsers from asking the server for one.
  return `<!doctype html><html lang=${language}><head><meta charset=utf-8><link rel=icon href=data:,><meta name=viewport content="width=device-width"><title>${title}</title>
<style>${fontFaces(services)}${style}</style><script>${appInterface[page.kind ?? 'tool']}</script></head>
<body data-user="${user ? 'yes' : ''}" data-services="${services}"><h1>${title}</h1><p>${text}</p>
<p id=who role=status data-begun="${t.begun}" data-failed="${t.failed}">${who}</p>${page.kind ? parts[page.kind] : ''}${links.join('')}
<p class=note>${notes.join(' ')}</p><script>${script}</script></body></html>`
}
