import {projectsOf} from '../data/projects.ts'
import type {Agent, Listing} from '../data/types.ts'

export interface Organisation {
  id: string
  type: 'agency' | 'developer'
  name: string
  license?: string
  /** Of the strip above its listings; some are light, some dark. */
  color: string
  /** Under which its logo is drawn. */
  pictures: string
}

const colors = ['#12355B', '#0F5C45', '#F4C542', '#7A1F3D', '#E8EEF4', '#2B2B33', '#C7522A']

/** Every developer with something on offer, in the order of their oldest building. */
export const developers: readonly Organisation[] = [
  ...new Map(projectsOf.my.flatMap(({developer, id}) => (developer ? [[developer.en, id] as const] : [])).toReversed()),
]
  .toSorted(([, a], [, b]) => a - b)
  .map(([name, id], index) => ({
    id: `developer-${index + 1}`,
    type: 'developer',
    name,
    color: colors[index % colors.length],
    pictures: `developer-${id}`,
  }))

const developerOf = ({project}: Listing) => developers.find(({name}) => name === project.developer?.en)

export const agencyOf = ({agency}: Agent): Organisation | undefined =>
  agency && {
    id: String(agency.id),
    type: 'agency',
    name: agency.name,
    license: agency.license,
    color: colors[agency.id % colors.length],
    pictures: `agency-${agency.id}`,
  }

/** Who stands behind a listing: the developer of a new project, else the agent's agency. */
export function organisationOf(home: Listing): Organisation | undefined {
  if (home.subType === 'PROJ') return developerOf(home)
  return agencyOf(home.agent)
}

/** Whether a developer built the home, whoever offers it. */
export const isBuiltBy = (home: Listing, developerId: string) => developerOf(home)?.id === developerId
