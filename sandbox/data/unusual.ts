import {PriceType} from '../../core/market-data/codes.ts'
import {listersOf, unusualListers} from './agents.ts'
import {auctioned, singleRoom} from './homes.ts'
import type {Listing, PlacedProject} from './types.ts'
import {wholeProject} from './wholeProject.ts'

/** A home that shows something ordinary ones don't. Screens and journeys find it by its name. */
interface Unusual {
  intent?: Listing['intent']
  where: (project: PlacedProject) => boolean
  with: (home: Listing) => Partial<Listing>
}

const flat = (project: PlacedProject) => project.group === 'N' && !project.isNew
const house = (project: PlacedProject) => ['SEMI', 'TERRA', 'BUNG'].includes(project.type) && !project.isNew
const office = (project: PlacedProject) => project.type === 'OFF'
const newProject = (project: PlacedProject) => Boolean(project.isNew)

/** New ones go last: journeys know many by their place. */
export const unusualHomes = {
  project: {where: newProject, with: home => ({...wholeProject(home), promoted: 'Type 1', isHero: true})},
  anotherProject: {
    where: newProject,
    with(home) {
      const project = wholeProject(home)
      // The largest homes on offer are for those who ask.
      const unitTypes = project.unitTypes?.map((unit, index) => (index === 2 ? {...unit, prices: PriceType.Ask} : unit))
      return {...project, unitTypes, videos: ['embed', 'tour']}
    },
  },
  promoted: {
    where: flat,
    with: () => ({promoted: 'featured', explainer: {en: 'Why: In a popular area', th: 'เหตุผล: อยู่ในทำเลยอดนิยม'}}),
  },
  promotedPrice: {
    where: flat,
    with: () => ({promoted: 'featured', explainer: {en: 'Why: Priced below similar homes nearby', th: 'เหตุผล: ราคาต่ำกว่าบ้านใกล้เคียง'}}),
  },
  verified: {where: flat, with: () => ({verified: true, pictures: 12, floorPlans: 2})},
  specialist: {where: flat, with: () => ({specialist: true})},
  house: {where: house, with: () => ({features: ['GARD', 'MAID', 'AIRC', 'WICL', 'PPOOL']})},
  studio: {
    intent: 'RENT',
    where: flat,
    with: ({market, project}) => {
      const floorArea = market === 'th' ? 28 : 410
      return {bedrooms: 0, bathrooms: 1, extraRooms: undefined, floorArea, price: Math.round((floorArea * project.rentPerArea) / 100) * 100}
    },
  },
  room: {
    intent: 'RENT',
    where: flat,
    with: home => ({
      ...singleRoom(home),
      floorArea: home.market === 'th' ? 14 : 150,
      price: {sg: 1350, my: 850, th: 6500}[home.market],
      room: {type: 'COM', maxTenants: 2, gender: 'FEMA', cooking: 'LIGHT', ownerStays: false, wifi: true, utilities: true, visitors: false},
    }),
  },
  laterRental: {intent: 'RENT', where: flat, with: () => ({availableInDays: 62})},
  diversityFriendly: {intent: 'RENT', where: flat, with: () => ({diversityFriendly: true, petFriendly: true})},
  auction: {where: house, with: home => ({...auctioned(home), auctionInDays: 16})},
  land: {where: ({type}) => type === 'RLAND' || type === 'LAND', with: () => ({pictures: 2, furnishing: 'UNFUR'})},
  office: {where: office, with: () => ({})},
  officeRental: {intent: 'RENT', where: office, with: () => ({leaseYears: 3})},
  company: {intent: 'RENT', where: flat, with: ({market}) => ({agent: unusualListers(market).company})},
  developerUnit: {where: newProject, with: ({market}) => ({agent: unusualListers(market).developer})},
  independentAgent: {where: flat, with: ({market}) => ({agent: unusualListers(market).independent})},
  maskedAddress: {where: flat, with: () => ({maskAddress: true})},
  withoutPoint: {where: flat, with: () => ({withoutPoint: true})},
  withoutPictures: {where: house, with: () => ({pictures: 0, floorPlans: 0})},
  videoFile: {where: flat, with: () => ({videos: ['file']})},
  videoPage: {where: flat, with: () => ({videos: ['embed']})},
  virtualTour: {where: flat, with: () => ({videos: ['tour']})},
  tenanted: {where: flat, with: () => ({tenantedForDays: 210})},
  priceOnRequest: {where: house, with: () => ({priceOnRequest: true})},
  longText: {
    where: flat,
    with: ({market}) => ({
      agent: listersOf(market, 0).toSorted((a, b) => b.name.en.length - a.name.en.length)[0],
      headline: {
        en: 'Exceptionally well kept corner home with an unblocked view over the park, a big kitchen, storage everywhere and a two-minute sheltered walk to the station',
        th: 'ห้องมุมสภาพดีเยี่ยม วิวสวนโล่งไม่มีตึกบัง ครัวใหญ่ ที่เก็บของเยอะ เดินในร่มถึงสถานีรถไฟฟ้าเพียงสองนาที พร้อมเข้าอยู่ได้ทันที',
      },
    }),
  },
} satisfies Record<string, Unusual>

export type UnusualName = keyof typeof unusualHomes

export const unusualEntries = Object.entries(unusualHomes) as [UnusualName, Unusual][]
