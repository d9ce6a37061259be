import {readFileSync} from 'node:fs'
import {getCookie} from 'hono/cookie'
import {articleTitle} from '../data/articles.ts'
import {type Answers, Refusal} from '../http/answers.ts'
import {optional, record, text} from '../http/checks.ts'
import {samplePage} from '../pages/samplePage.ts'
import {accountOfSession} from '../state/accounts.ts'

// The site looks like the app.
const fonts: Partial<Record<string, string>> = {
  Inter: 'inter/400Regular/Inter_400Regular.ttf',
  Poppins: 'poppins/600SemiBold/Poppins_600SemiBold.ttf',
  Thai: 'noto-sans-thai/400Regular/NotoSansThai_400Regular.ttf',
}

/** The maker's web pages, which the app shows in frames. */
export const sitePages: Answers = {
  'GET /pages/fonts/:name': ({context, param}) => {
    const file = fonts[param('name')]
    if (!file) throw new Refusal(404, 'The web site has no such font')
    const data = readFileSync(new URL(`../../node_modules/@expo-google-fonts/${file}`, import.meta.url))
    return context.body(new Uint8Array(data), 200, {'content-type': 'font/ttf', 'cache-control': 'max-age=86400'})
  },

  'GET /pages/:locale/:name{.+}': ({context, param, world, answering}) => {
    const {req} = context
    // Zorvani's pages are told by headers who is signed in, Kelmora's by a cookie.
    const cookie = getCookie(context, 'auth_at')
    const isNamed = req.header('umstid') !== undefined
    const token = (isNamed && /^Bearer (.+)/.exec(req.header('authorization') ?? '')?.[1]) || cookie
    const session = world.users.all('session').find(({accessToken}) => token === accessToken)
    const account = session && accountOfSession(world.users, session)
    const article = /^property-guides\/(.+)$/.exec(param('name'))?.[1]
    // Of the pages of projects, homes and articles there is one sample each.
    const name = param('name')
      .replace(/^project\/.*-\d+$/, 'project')
      .replace(/^property\/\d+\/calculator\/?$/, 'calculator')
      .replace(/^property-guides\/.+$/, 'property-guides')
    // The bundler answers no frames, so what they ask goes past it.
    const services = new URL(answering.origin)
    if (services.protocol === 'http:') services.port = context.env?.incoming?.socket?.localPort ?? services.port
    const page = samplePage({
      name,
      article: articleTitle(article),
      address: `${answering.origin}/pages/${param('locale')}/${name}`,
      services: services.origin,
      language: param('locale') === 'th-TH' ? 'th' : 'en',
      user: account && {...account, isExpired: session!.isExpired},
      renting: account?.renting as Record<string, unknown>,
      isInApp: Boolean((req.header('mobileapp') === 'true' && req.header('x-client')) || cookie || req.query('platform')),
      group: req.header('x-feature-group'),
    })
    if (!page) throw new Refusal(404, 'The web site has no such page')
    return context.html(page)
  },

  /** Only the page itself knows how it stores what renters tell. */
  'POST /pages/renter-profile': call => {
    const told = call.body(record({occupantAdults: optional(text), occupation: optional(text), budgetMax: optional(text)}))
    call.world.users.change(call.person, {renting: {...call.person.renting, ...told}})
  },
}
