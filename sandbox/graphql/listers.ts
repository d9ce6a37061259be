import {template} from '../answers/media.ts'
import {type Asker, ServiceRefusal} from './Asker.ts'
import {listerOf, listingRecord, mediaOf} from './listingRecord.ts'
import {agencyOf, developers, organisationOf} from './organisations.ts'
import {namesAround} from './places.ts'
import type {Topic} from './Topic.ts'

/** Of people who tell much, one has pages of a kind that nobody knows, and one that can't be opened. */
const pagesOf = (id: number) => [
  {label: 'facebook', link: `www.facebook.example/agent${id}`},
  {label: 'instagram', link: `https://instagram.example/agent${id}`},
  {label: 'wechat', link: `weixin://agent${id}`},
  {label: 'myspace', link: `https://myspace.example/agent${id}`},
]

function ascLister({id}: {id: string}, asker: Asker) {
  const {
    world,
    call: {answering},
  } = asker
  const agent = world.agent(Number(id))
  if (!agent) throw new ServiceRefusal(404, 'There is no such agent')
  const homes = world.markets.my.listings.filter(home => home.agent.id === agent.id)
  const areas = new Map(homes.map(({project}) => namesAround(project)).map(({level1, level2}) => [level2, {level1, level2}]))
  const types = new Set(homes.slice(0, 20).map(home => listingRecord(home, asker).propertyType))
  const agency = agencyOf(agent)
  const hasMuch = agent.tells !== 'nothing'
  return {
    ...listerOf(agent, answering),
    jobTitle: hasMuch ? 'Real estate negotiator' : null,
    description: hasMuch
      ? `I help people buy, sell and rent in ${[...areas.keys()].slice(0, 2).join(' and ') || 'Malaysia'}.\n\nCall me on ${agent.mobile || 'my mobile'}, or write to me. I answer on the same day.`
      : null,
    startWorkDate: hasMuch ? `${2008 + (agent.id % 14)}-03-01` : null,
    specialistLocations: hasMuch ? [...areas.values()].slice(0, 4) : [],
    specialistPropertyTypes: hasMuch ? [...types].slice(0, 4) : [],
    socialMedias: agent.tells === 'everything' ? pagesOf(agent.id) : [],
    shareLink: agent.tells === 'nothing' ? null : `https://kelmora.example/agent/${agent.id}`,
    website: agent.tells === 'everything' ? `https://agent${agent.id}.example` : null,
    organisation: agency && {
      ...agency,
      address: {formattedAddress: '12 Jalan Ampang, 50450 Kuala Lumpur'},
      logo: mediaOf(template(answering.origin, agency.pictures, 'logo')),
    },
  }
}

const PAGE_SIZE = 20

function organisation({id}: {id: string}, {world, call: {answering}}: Asker) {
  const developer = developers.find(known => known.id === id)
  if (!developer) throw new ServiceRefusal(404, 'There is no such developer')
  const projects = world.markets.my.listings.filter(home => home.subType === 'PROJ' && organisationOf(home)?.id === id)
  return {
    ...developer,
    logo: mediaOf(template(answering.origin, developer.pictures, 'logo')),
    description: `<p>${developer.name} builds homes across Malaysia.</p>`,
    website: `https://${id}.example`,
    shareLink: `https://kelmora.example/developer/${id}`,
    address: {formattedAddress: '1 Jalan Sultan Ismail, 50250 Kuala Lumpur'},
    contact: {
      phones: [
        {number: '+60320011200', label: 'office'},
        {number: '+60110021200', label: 'whatsapp'},
      ],
    },
    properties({pageToken, pageSize = PAGE_SIZE}: {pageToken?: string; pageSize?: number}, asker: Asker) {
      const start = Number(pageToken ?? 0)
      const end = start + pageSize
      return {
        items: projects.slice(start, end).map(home => listingRecord(home, asker)),
        totalCount: projects.length,
        nextPageToken: end < projects.length ? String(end) : null,
      }
    },
  }
}

/** Agents and developers, as their own pages show them. */
export const listers: Topic = {
  types: `
    type SocialMedia { label: String, link: String }
    extend type Lister {
      jobTitle: String, description: String, startWorkDate: String, socialMedias: [SocialMedia], specialistLocations: [PlaceNames]
      specialistPropertyTypes: [String!], shareLink: String, organisation: Organisation
    }
    extend type Organisation { shareLink: String, root: Organisation, properties(pageSize: Int, pageToken: String): ListingPage }
    extend type Query { ascLister(id: String!): Lister, organisation(id: String!): Organisation }
  `,
  answers: {ascLister, organisation},
}
