import {DocumentWithLinesListPageFileOutline} from '@/design-system/icons/DocumentWithLinesListPageFileOutline'
import {logEvent} from '@kvt/analytics/logEvent'
import {entitiesOf} from '@kvt/listings/contact/Contact'
import {listingParameters} from '@kvt/listings/listingParameters'
import {brochureOf} from '@kvt/listings/openBrochure'
import {pageSourceOf} from '@kvt/listings/pageSource'
import {usePush} from '@kvt/navigation/usePush'
import {ActionRow} from './ActionRow'
import type {Project} from './Project'
import {t} from './texts'

/** Leads to the developer's brochure, or asks for one. Either way developers want to know first who reads it. */
export function DownloadBrochure({project}: {project: Project}) {
  const openEnquiry = usePush('Enquiry')
  const hasBrochure = Boolean(brochureOf(project))
  const source = pageSourceOf(project)

  function open() {
    const action = hasBrochure ? 'downloadBrochure' : 'requestBrochure'
    const content = hasBrochure ? 'Listing' : undefined
    logEvent('view_item', {category: 'listingInteractions', action, source, content}, listingParameters(project))
    openEnquiry({listing: project, entities: entitiesOf(project), source, withBrochure: hasBrochure, brochureChecked: !hasBrochure})
  }
  return (
    <ActionRow
      icon={DocumentWithLinesListPageFileOutline}
      title={t(hasBrochure ? 'download_brochure' : 'request_for_brochure')}
      text={t(hasBrochure ? 'download_brochure_description' : 'request_for_brochure_description', {projectTitle: project.title ?? ''})}
      onPress={open}
    />
  )
}
