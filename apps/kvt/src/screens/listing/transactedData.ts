import {graphql} from '@kvt/base/graphql'
import type {Told} from '@kvt/listings/Listing'
import type {PropertyDetails} from './PropertyDetails'

/** A home that was sold, as the register has it. */
export type Transacted = Told<{
  address: string
  amount: number
  bedroom: number
  builtUp: number
  date: string
  floor: number
  landArea: number
  propertyType: string
  tenure: string
  psfNet: number
  psfGross: number
}>

/** In percent. */
export type Growth = Told<{psfGrowth: number; rentalYield: number; lastTransactedDate: string}>

export interface TransactedData {
  items?: Transacted[] | null
  meta?: Told<{title: string; additionalInfo: Growth}> | null
}

const DOCUMENT = `query transactedData(
  $location1: String, $location2: String, $location3: String, $lang: AcceptLanguage, $buildingId: Int
  $propertyType: String, $propertyCategory: String, $landedType: String, $pageSize: Int
) {
  transactedData(
    location1: $location1, location2: $location2, location3: $location3, lang: $lang, buildingId: $buildingId
    propertyType: $propertyType, propertyCategory: $propertyCategory, landedType: $landedType, pageSize: $pageSize
  ) {
    items { address amount bedroom builtUp date floor landArea propertyType tenure psfNet psfGross }
    meta { title additionalInfo { psfGrowth rentalYield lastTransactedDate } }
  }
}`

/** A home in a building is compared with those around the same stairs, a house with the houses of its area. */
export const isLanded = ({attributes}: PropertyDetails) => !attributes?.buildingId

/** What homes like one have sold for. */
export async function loadTransacted(home: PropertyDetails, signal?: AbortSignal) {
  const {attributes, multilanguagePlace, propertyType} = home
  const {level1, level2, level3} = multilanguagePlace?.enGB ?? {}
  const [location1, location2, location3] = isLanded(home) ? [level1, level2, level3 ?? attributes?.township] : []
  const variables = {
    location1,
    location2,
    location3,
    propertyType,
    buildingId: attributes?.buildingId,
    lang: 'enGB',
    propertyCategory: 'Residential',
    landedType: isLanded(home) ? 'Landed' : 'Non-Landed',
    pageSize: 10,
  }
  return (await graphql<{transactedData: TransactedData | null}>(DOCUMENT, variables, signal)).transactedData
}
