/*
 * Answers what homes in a place were sold for, with a trend drawn from the same sales. The place
 * is settled first, by building or by names; its sales are then narrowed to flats or to other
 * homes and put newest first. The figures in meta come from all of these sales, the items only
 * from the first page of them.
 */
import {transactionsOf} from '../answers/transactions.ts'
import {projectsOf} from '../data/projects.ts'
import {known} from './known.ts'
import {placeOfProject, places} from './places.ts'
import {median, spread} from './saleFigures.ts'
import {salesIn, typeName} from './sales.ts'
import type {Topic} from './Topic.ts'

interface Asked {
  location1?: string | null
  location2?: string | null
  location3?: string | null
  buildingId?: number | null
  propertyCategory?: string | null
  landedType?: string | null
  pageSize?: number | null
}

/** The building, or the smallest place that bears the names. */
function placeOf({buildingId, location1, location2, location3}: Asked) {
  // An id that matches no project isn't an end: the names are tried next.
  const building = buildingId && projectsOf.my.find(({legacyId}) => legacyId === buildingId)
  if (building) return placeOfProject(building)
  // Null and undefined count alike, and a level that isn't asked for has to be missing in the
  // place too. A state alone thus finds the state itself, not the first district in it.
  const named = (name: string | undefined, asked: string | null | undefined) => (name ?? null) === (asked ?? null)
  return places.find(
    ({names}) => !names.level50 && named(names.level1, location1) && named(names.level2, location2) && named(names.level3, location3),
  )
}

/** What homes like one were sold for, on the page of that home. */
export const transacted: Topic = {
  types: `
    enum AcceptLanguage { enGB }
    type SoldAlike {
      address: String, amount: Float, bedroom: Int, builtUp: Float, date: String, floor: Int, landArea: Float, propertyType: String
      tenure: String, psfNet: Float, psfGross: Float
    }
    type SoldTrend { psfGrowth: Float, rentalYield: Float, lastTransactedDate: String }
    type SoldAlikeMeta { title: String, additionalInfo: SoldTrend }
    type SoldAlikes { items: [SoldAlike], meta: SoldAlikeMeta }
    extend type Query {
      transactedData(
        location1: String, location2: String, location3: String, lang: AcceptLanguage, buildingId: Int
        propertyType: String, propertyCategory: String, landedType: String, pageSize: Int
      ): SoldAlikes
    }
  `,
  answers: {
    transactedData(asked: Asked) {
      // Sales and rents are both taken as of this one moment.
      const now = new Date()
      known(['Residential'], asked.propertyCategory, 'propertyCategory')
      // Only "Non-Landed" asks for flats, which are the projects of group N; otherwise the other
      // groups are shown.
      const isFlat = known(['Landed', 'Non-Landed'], asked.landedType, 'landedType') === 'Non-Landed'
      const place = placeOf(asked)
      if (!place) return {items: [], meta: {}}
      // Newest first matters twice: the page is cut from the front, and lastTransactedDate is read
      // from the first entry.
      const sold = salesIn({locationId: place.nanoId, propertyConfig: {}}, now)
        .filter(({project}) => (project.group === 'N') === isFlat)
        .toSorted((a, b) => (a.paid.contractDate! < b.paid.contractDate! ? 1 : -1))
      // The set keeps a project with many sales from counting its rents many times.
      const rents = [...new Set(sold.map(({project}) => project))].flatMap(project => transactionsOf(project, 'RENT', now))
      // The order of the two lists decides which median is the rent and which the price. Entries
      // without a psf are dropped rather than counted as zero.
      const [rent, price] = [rents, sold.map(({paid}) => paid)].map(list => median(list.flatMap(({psf}) => psf ?? [])))
      const {level50, level3, level2} = place.names
      // The yield is a year's rent as a percentage of the price, to one decimal: a rent of 2.2 and
      // a price of 610 give 26400 / 610 = 43.3, rounded to 43, so 4.3. Without either median it is
      // 0. A missing or zero area is passed on as it is instead of being divided by.
      return {
        items: sold.slice(0, asked.pageSize ?? 10).map(({project, paid}) => ({
          address: paid.address,
          amount: paid.transactedPrice,
          bedroom: paid.bedrooms,
          builtUp: paid.areaSqft,
          date: paid.contractDate,
          floor: isFlat ? null : Math.min(3, project.floors),
          landArea: paid.landAreaSqft,
          propertyType: typeName(project),
          tenure: project.tenure === 'F' ? 'Freehold' : 'Leasehold',
          psfNet: paid.areaSqft && paid.transactedPrice / paid.areaSqft,
          psfGross: paid.landAreaSqft && paid.transactedPrice / paid.landAreaSqft,
        })),
        meta: {
          title: level50 ?? level3 ?? level2,
          additionalInfo: {
            psfGrowth: spread(sold, ({psf}) => psf ?? 0).yoy,
            rentalYield: rent && price ? Math.round((rent * 12 * 1000) / price) / 10 : 0,
            lastTransactedDate: sold[0]?.paid.contractDate,
          },
        },
      }
    },
  },
}
