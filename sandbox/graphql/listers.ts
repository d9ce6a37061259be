/*
 * Answers the two profile questions, `ascLister` for an agent and `organisation` for a developer,
 * and declares the types that their answers are made of. Both resolvers look up an id that comes
 * as text, refuse with 404 when nothing has it, and return a plain object from which GraphQL picks
 * the fields asked for. The developer's `properties` is a function in that object, so its page of
 * homes is built only when a question asks for it. Homes pass through `listingRecord`, which needs
 * the asker to shape them.
 */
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

/**
 * How much is filled in hangs on `agent.tells`: 'nothing' leaves texts null and lists empty,
 * 'everything' adds the social pages and the website, any other value gives what lies between.
 * `listerOf` is spread first because the `website` further down must replace the null that it
 * brings.
 */
function ascLister({id}: {id: string}, asker: Asker) {
  const {
    world,
    call: {answering},
  } = asker
  const agent = world.agent(Number(id))
  if (!agent) throw new ServiceRefusal(404, 'There is no such agent')
  const homes = world.markets.my.listings.filter(home => home.agent.id === agent.id)
  // Keyed by `level2`, so several homes in one area name it once. The keys go into the
  // description, the values into `specialistLocations`.
  const areas = new Map(homes.map(({project}) => namesAround(project)).map(({level1, level2}) => [level2, {level1, level2}]))
  // Each look builds a whole record, so the cut at 20 bounds the work. A type that first occurs
  // after the 20th home isn't told.
  const types = new Set(homes.slice(0, 20).map(home => listingRecord(home, asker).propertyType))
  const agency = agencyOf(agent)
  const hasMuch = agent.tells !== 'nothing'
  // Start years run from 2008 to 2021: agent 30 has 30 % 14 = 2, so 2010. An agent without homes
  // has no areas, and the description then says Malaysia.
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
      // Some agencies have given no picture.
      image: Number(agency.id) % 3 ? mediaOf(template(answering.origin, agency.pictures, 'logo')) : null,
    },
  }
}

const PAGE_SIZE = 20

/**
 * The position in `developers`, not the id, sets the licence number and who belongs to a larger
 * company, so reordering that list changes the answers.
 */
function organisation({id}: {id: string}, {world, call: {answering}}: Asker) {
  const place = developers.findIndex(known => known.id === id)
  // `findIndex` gives -1 for an unknown id, while 0 is a real place, hence the comparison.
  if (place < 0) throw new ServiceRefusal(404, 'There is no such developer')
  const developer = developers[place]
  const projects = world.markets.my.listings.filter(home => home.subType === 'PROJ' && organisationOf(home)?.id === id)
  // Every third belongs to a larger company, and tells less of itself.
  const isPart = place % 3 === 2
  // Place 2 has 2 % 3 = 2, so its `root` is the first developer. Place 0 is never a part, so no
  // root points at itself.
  return {
    ...developer,
    license: isPart ? null : `${14000 + place}/06-2027/0553`,
    logo: mediaOf(template(answering.origin, developer.pictures, 'logo')),
    image: null,
    root: isPart ? {id: developers[0].id} : null,
    description: isPart ? null : `<p>${developer.name} builds homes across Malaysia.</p>`,
    website: `https://${id}.example`,
    shareLink: isPart ? null : `https://kelmora.example/developer/${id}`,
    address: {formattedAddress: '1 Jalan Sultan Ismail, 50250 Kuala Lumpur'},
    contact: {
      phones: [
        {number: '+60320011200', label: 'office'},
        {number: '+60110021200', label: 'whatsapp'},
      ],
      emails: [`sales@${id}.example`],
    },
    /** Pages are counted from 1. */
    properties({pageToken, pageSize}: {pageToken?: string | null; pageSize?: number | null}, asker: Asker) {
      const page = Number(pageToken ?? 1)
      // "abc" becomes NaN and "1.5" a fraction; both are refused here, as are 0 and negative
      // pages, before they can turn into slice offsets.
      if (!Number.isSafeInteger(page) || page < 1) throw new ServiceRefusal(400, `"${pageToken}" is no page`)
      const size = pageSize ?? PAGE_SIZE
      // With 45 projects and 20 a page, page 2 slices 20 to 40 and names "3" as the next; page 3
      // holds the last 5 and names none. A page past the end is an empty list, not an error.
      return {
        items: projects.slice((page - 1) * size, page * size).map(home => listingRecord(home, asker)),
        totalCount: projects.length,
        nextPageToken: page * size < projects.length ? String(page + 1) : null,
      }
    },
  }
}

/** Agents and developers, as their own pages show them: records of their own, which tell more than those of a listing. */
export const listers: Topic = {
  types: `
    type ProfileAddress { formattedAddress: String }
    type ProfilePhone { number: String, label: String }
    type ProfileLink { label: String, link: String }
    type ProfileArea { level1: String, level2: String }

    type AgentReach { phones: [ProfilePhone], emails: [String], bbms: [String] }
    type AgencyPicture { url: String, urlTemplate: String }
    type AgencyOfAgent {
      id: ID, license: String, address: ProfileAddress, name: String, logo: AgencyPicture, image: AgencyPicture, color: String
    }
    type AgentProfileRecord {
      id: ID, type: String, name: String, license: String, description: String, jobTitle: String, contact: AgentReach, image: Media
      socialMedias: [ProfileLink], website: String, shareLink: String, startWorkDate: String, specialistLocations: [ProfileArea]
      specialistPropertyTypes: [String], organisation: AgencyOfAgent
    }

    type DeveloperReach { phones: [ProfilePhone], emails: [String] }
    type DeveloperPicture { type: String, url: String, thumbnailUrl: String, urlTemplate: String }
    type DeveloperRoot { id: ID }
    type DeveloperProjects { items: [Listing], totalCount: Int, nextPageToken: String }
    type DeveloperProfileRecord {
      id: ID, type: String, name: String, license: String, website: String, logo: Media, address: ProfileAddress, description: String
      image: DeveloperPicture, root: DeveloperRoot, contact: DeveloperReach, shareLink: String
      properties(pageSize: Int, pageToken: String): DeveloperProjects
    }
    extend type Query { ascLister(id: String!): AgentProfileRecord, organisation(id: String!): DeveloperProfileRecord }
  `,
  answers: {ascLister, organisation},
}
