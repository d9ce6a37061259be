/*
 * Turns the source of a page into that of the form opened from it; a source without an entry stays
 * as it is.
 */
import type {Source} from './vocabulary'

const formSources: Partial<Record<Source, Source>> = {
  srp: 'srpForm',
  srpBrandingSnippet: 'srpBrandingSnippetForm',
  pdp: 'pdpForm',
  npdp: 'npdpForm',
  gdnpdp: 'gdnpdpForm',
  agentProfilePage: 'agentProfilePageEnquiryForm',
  developerProfilePage: 'developerProfilePageEnquiryForm',
}

/** What events call the form that opens there. */
export const formSourceOf = (source: Source) => formSources[source] ?? source
