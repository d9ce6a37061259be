import {projectsOf} from '../data/projects.ts'
import type {Call} from '../http/answers.ts'
import {sameProject} from './insights.ts'
import {sized, template} from './media.ts'
import {v1Listing} from './olderListing.ts'
import {projectInsights} from './projectInsights.ts'

type Page = [path: RegExp, answer: (call: Call, found: RegExpExecArray, link: URL) => object]

const searchOf = (link: URL, searchParams: object = {}) => ({
  searchParams: {
    listing_type: link.pathname.includes('rent') ? 'rent' : 'sale',
    ...Object.fromEntries([...link.searchParams].filter(([name]) => !name.startsWith('utm_'))),
    ...searchParams,
  },
  campaignDetail: null,
  searchCriteriaText: link.searchParams.get('freetext') ?? '',
})

/** What the web site shows, by its paths. The first that fits counts. */
const pages: Page[] = [
  [
    /\/(?:property-)?listing\/(?:[^/]*-)?(\d+)\/?$/,
    ({world, answering}, [, id], link) => {
      const listing = world.listing(Number(id))
      if (listing) return {redirectTo: 'ldp', listingDetails: v1Listing(listing, answering)}
      const alertMessage = answering.locale === 'th' ? 'ประกาศนี้ปิดไปแล้ว' : 'This home is no longer available.'
      return {redirectTo: 'srp', alertMessage, listingResults: searchOf(link)}
    },
  ],
  [/\/agent\/(?:[^/]*-)?(\d+)\/?$/, (_call, [, agentId]) => ({redirectTo: 'agent', agent: {agentId}})],
  [
    /\/new-launch/,
    (call, _found, link) => ({
      redirectTo: 'nhl',
      listingResults: {...searchOf(link), campaignDetail: link.searchParams.has('utm_campaign') ? campaign(call) : null},
    }),
  ],
  [
    /\/project\/(?:[^/]*-)?(\d+)\/insights$/,
    ({world, answering, market}, [, id], link) => {
      const project = projectsOf[market].find(({legacyId}) => legacyId === Number(id))
      const homes = sameProject(world.markets[market].listings, Number(id))
      return {
        redirectTo: 'project-insights',
        listingResults: searchOf(link, {property_id: id}),
        projectInsights: project && projectInsights({project, homes, isSale: true}, answering),
      }
    },
  ],
  [/\/project\/(?:[^/]*-)?(\d+)\/?$/, (_call, [, id], link) => ({redirectTo: 'srp', listingResults: searchOf(link, {property_id: id})})],
  [/search|for-sale|for-rent/, (_call, _found, link) => ({redirectTo: 'srp', listingResults: searchOf(link)})],
  [/\/picks$/, () => ({redirectTo: 'veravaridu'})],
  [/\/my-enquiries$/, () => ({redirectTo: 'enquiries'})],
  [/\/sell$/, () => ({redirectTo: 'homeseller'})],
]

/** For the app to show what the web site does. */
export function linkedPage(call: Call, link: URL): object {
  for (const [path, answer] of pages) {
    const found = path.exec(link.pathname)
    if (found) return answer(call, found, link)
  }
  return {redirectTo: 'home'}
}

/** What a developer has to say above the new launches. */
function campaign({answering, world, market}: Call) {
  const [home] = world.markets[market].listings
  const imageUrl = home && sized(template(answering.origin, home.id, 'pool-1'), 'V800').V800
  if (answering.locale === 'th') {
    return {
      title: 'ชมโครงการเปิดใหม่ปีนี้ก่อนใคร',
      headline: 'ถึงสิ้นเดือนนี้',
      imageUrl,
      description: `<p>ห้องตัวอย่างเปิดให้ชมทุกวัน <b>10.00–19.00 น.</b> รวมเสาร์อาทิตย์ ชวนคนที่จะอยู่ด้วยกันมาดูด้วย
เจ้าหน้าที่ตอบคำถามเรื่องการผ่อนชำระ และมีธนาคารช่วยดูงบประมาณให้ที่โครงการ</p>
<p>มาไม่ได้ใช่ไหม <a href="https://www.zorvani.example/new-launches">ดูห้องตัวอย่างทั้งหมดออนไลน์</a></p>`,
    }
  }
  return {
    title: 'A first look at this year’s new launches',
    headline: 'Until the end of the month',
    imageUrl,
    description: `<p>Show flats are open from <b>10 am to 7 pm</b>, also at weekends. Bring whoever will live with you: the floor plans make
more sense when you stand in them. Agents on site answer questions about payment plans, and a bank looks at your budget on the spot.</p>
<p>Can’t come? <a href="https://www.zorvani.example/new-launches">See all show flats online</a>.</p>`,
  }
}
