import type {LocalName} from '../../core/market-data/types.ts'
import {placesOf} from '../data/places.ts'
import {projectsOf} from '../data/projects.ts'
import type {PlacedProject} from '../data/types.ts'

export interface NamedPlace {
  /** A state's, district's or area's code, or the id of a building. */
  placeId: string
  /** By which the register of sales and newer questions know it. */
  nanoId: string
  /** Of the place around it. */
  parentNanoId?: string
  names: {level1?: string; level2?: string; level3?: string; level50?: string}
  holds: (project: PlacedProject) => boolean
}

const {regions} = placesOf.my
const nanoIdOf = (placeId: string) => `loc_${placeId}`
const named = (placeId: string, parentId: string | undefined, names: NamedPlace['names'], holds: NamedPlace['holds']): NamedPlace => ({
  placeId,
  nanoId: nanoIdOf(placeId),
  parentNanoId: parentId && nanoIdOf(parentId),
  names,
  holds,
})

/** State, district and area of a building. */
export function namesAround({district, area}: PlacedProject) {
  const places = placesOf.my
  return {
    level1: places.regionOfDistrict(district).name.en,
    level2: places.district(district).name.en,
    level3: area && places.area(area)?.name.en,
  }
}

export const placeOfProject = (project: PlacedProject) =>
  named(
    String(project.id),
    project.area ?? project.district,
    {...namesAround(project), level50: project.name.en},
    other => other === project,
  )

const of = ({en}: LocalName) => en

/** States, what lies in them, and all buildings. */
export const places: readonly NamedPlace[] = [
  ...regions.flatMap(region => {
    const level1 = of(region.name)
    const codes = region.districts.map(({code}) => code)
    return [
      named(region.code, undefined, {level1}, ({district}) => codes.includes(district)),
      ...region.districts.flatMap(district => {
        const level2 = of(district.name)
        return [
          named(district.code, region.code, {level1, level2}, project => project.district === district.code),
          ...district.areas.map(({code, name}) =>
            named(code, district.code, {level1, level2, level3: of(name)}, ({area}) => area === code),
          ),
        ]
      }),
    ]
  }),
  ...projectsOf.my.map(placeOfProject),
]

/** Every place that a search can name, by either of its ids. */
export const placesById: ReadonlyMap<string, NamedPlace> = new Map(
  places.flatMap(place => [place.placeId, place.nanoId].map(id => [id, place] as const)),
)
