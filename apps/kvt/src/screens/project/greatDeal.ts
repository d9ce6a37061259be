import type {Project} from './Project'

/** Whether a deal is on today: offers that have ended help nobody. */
export function showsGreatDealInformation({greatDeal}: Pick<Project, 'greatDeal'>, now = Date.now()): boolean {
  const {dealStartDate, dealEndDate, dealTypes} = greatDeal ?? {}
  if (!dealEndDate || !dealTypes?.length) return false
  return Date.parse(dealStartDate ?? '') > now ? false : Date.parse(dealEndDate) >= now
}

/** The project's page, as events call it. */
export const sourceOf = (project: Project) => (showsGreatDealInformation(project) ? 'gdnpdp' : 'npdp')
