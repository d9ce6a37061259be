import type {ShortListingAnswer} from '@/core/listing/readShortListing'
import {boolean, json, number, optional, text} from '../../records/columns'
import {recordOf, tableScheme} from '../../records/StoredRecord'

/** Empty for a project without a score. */
export interface GreenScore {
  greenScore?: number
  greenScoreDesc?: string
  url?: string
}

const projectTableScheme = tableScheme('projects', {
  projectId: number(),
  name: text(),
  description: optional(text()),
  mediaUrl: text(),
  url: text(),
  isDeveloperProject: optional(boolean()),
  reviewUrl: optional(text()),
  reviewRating: optional(number()),
  reviewCount: optional(number()),
  greenScore: optional(json<GreenScore>()),
  /** Other listings of the project, as the search service gives them. */
  projectListings: optional(json<ShortListingAnswer[]>()),
})

/** The project of an opened listing; its id is the project's id as text. */
export class ProjectEntity extends recordOf(projectTableScheme) {}
