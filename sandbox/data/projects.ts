/*
 * Gathers each market's buildings from three sources and gives them ids, a position and a
 * commercial flag. This happens once, at load, so a project with an unknown district stops the
 * program from starting.
 */
import {propertyTypes as myTypes} from '../../core/market-data/propertyTypes/my.ts'
import {propertyTypes as sgTypes} from '../../core/market-data/propertyTypes/sg.ts'
import {propertyTypes as thTypes} from '../../core/market-data/propertyTypes/th.ts'
import type {Market} from '../../core/market-data/types.ts'
import {placesOf} from './places.ts'
import {newLaunches} from './projects/launches.ts'
import {projects as my} from './projects/my.ts'
import {neighbourhoodBuildings} from './projects/neighbourhoods.ts'
import {projects as sg} from './projects/sg.ts'
import {projects as th} from './projects/th.ts'
import {Random} from './random.ts'
import type {PlacedProject, Project} from './types.ts'

export const propertyTypesOf = {sg: sgTypes, my: myTypes, th: thTypes}

/**
 * Ids follow the position in the joined list, so a project inserted early shifts the ids after it.
 * The first Singapore project has id 710000 and legacyId 7100003. A market has room for 20,000
 * before it reaches the next one's ids.
 */
const first = {sg: 710000, my: 730000, th: 750000}

function place(market: Market, projects: Project[]): PlacedProject[] {
  return projects.map((project, index) => {
    // Seeded by the English name, so a building keeps its shift when the list is reordered, but
    // not when it is renamed.
    const random = new Random(project.name.en)
    const district = placesOf[market].district(project.district)
    // The nearest known point wins: near, then the area, then the district, which also serves when
    // the area's code is unknown. The shift below is at most 0.004 degrees, some 440 metres, each
    // way.
    const {lat, lon} = project.near ?? ((project.area && placesOf[market].area(project.area)) || district)
    return {
      ...project,
      id: first[market] + index,
      legacyId: (first[market] + index) * 10 + 3,
      market,
      commercial: propertyTypesOf[market].find(group => group.code === project.group)?.commercial ?? false,
      // A few streets away from the middle of its area.
      lat: Math.round((lat + random.between(-0.004, 0.004)) * 1e5) / 1e5,
      lon: Math.round((lon + random.between(-0.004, 0.004)) * 1e5) / 1e5,
    }
  })
}

export const projectsOf: Record<Market, PlacedProject[]> = {
  sg: place('sg', [...sg, ...neighbourhoodBuildings('sg'), ...newLaunches('sg')]),
  my: place('my', [...my, ...neighbourhoodBuildings('my'), ...newLaunches('my')]),
  th: place('th', [...th, ...neighbourhoodBuildings('th'), ...newLaunches('th')]),
}

/** A terraced house is one whatever its storeys. */
export const isOfType = ({type}: Project, asked: string) => type === asked || (asked === 'TERRA' && /^TER\d/.test(type))

/** What the people of a building share. */
export const facilitiesOf = ({group, id}: PlacedProject): string[] =>
  group === 'N' ? ['SWI', 'GYM', 'BBQ', 'PLAY', 'SEC', 'CARPK', 'FUNC', 'JOG'].slice(0, 3 + (id % 6)) : []
