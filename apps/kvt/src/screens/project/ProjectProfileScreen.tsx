import {useEffect, useState} from 'react'
import {Load} from '@/core/loading/Load'
import {Loaded} from '@/core/loading/Loaded'
import {logEvent, logScreen} from '@kvt/analytics/logEvent'
import {ContactBar} from '@kvt/listings/contact/ContactBar'
import {listingParameters} from '@kvt/listings/listingParameters'
import {CalculatorSnippet} from '@kvt/listings/page/CalculatorSnippet'
import {CollapsibleText} from '@kvt/listings/page/CollapsibleText'
import {ListingPage} from '@kvt/listings/page/ListingPage'
import {MapSection} from '@kvt/listings/page/MapSection'
import {GonePage, PageFailure} from '@kvt/listings/page/PageFailure'
import {PageToCome} from '@kvt/listings/page/PageToCome'
import {Summary} from '@kvt/listings/page/Summary'
import {sendEventsToSegment} from '@kvt/listings/sendEventsToSegment'
import type {ScreenProps} from '@kvt/navigation/ScreenProps'
import {Developer} from './Developer'
import {DownloadBrochure} from './DownloadBrochure'
import {FloorPlanInformation} from './FloorPlanInformation'
import {showsGreatDealInformation, sourceOf} from '@kvt/listings/greatDeal'
import {GreatDealInformation} from './GreatDealInformation'
import {loadProject, type Project} from './Project'
import {ProjectInformation} from './ProjectInformation'
import {PropertyReview} from './PropertyReview'
import {t} from './texts'

declare module '@kvt/base/routes' {
  interface RouteParams {
    ProjectProfile: {id: string}
  }
}

/** A developer's project, with the types of home that are offered in it. */
export function ProjectProfileScreen({route}: ScreenProps<'ProjectProfile'>) {
  const {id} = route.params
  const [project] = useState(() => new Load((projectId: string, {signal}) => loadProject(projectId, signal)))
  useEffect(() => {
    void project.start(id)
    return () => project.reset()
  }, [project, id])
  return (
    <Loaded load={project} loading={<PageToCome />} failed={PageFailure} empty={<GonePage />}>
      {found => <Profile project={found} />}
    </Loaded>
  )
}

function Profile({project}: {project: Project}) {
  const {title, description, attributes, organisations} = project
  const source = sourceOf(project)
  const hasDeal = showsGreatDealInformation(project)
  useEffect(() => {
    const facts = listingParameters(project)
    sendEventsToSegment('NPDP', project)
    logScreen('project', source, facts)
    const told = {category: 'listingInteractions', action: 'viewDetails', label: source, source, content: 'Listing'} as const
    logEvent('view_item', told, facts)
  }, [project, source])
  return (
    <ListingPage listing={project} source={source} foot={<ContactBar listing={project} entities={organisations ?? []} source={source} />}>
      <Summary listing={project} badges={[attributes?.projectStage, hasDeal && t('great_property_deals_tag')]} />
      <CalculatorSnippet listing={project} source={source} />
      {hasDeal ? (
        <GreatDealInformation project={project} />
      ) : attributes?.promotion ? (
        <CollapsibleText title={t('promotions')} htmlString={attributes.promotion} />
      ) : null}
      <FloorPlanInformation project={project} />
      {description ? <CollapsibleText title={t('about_project', {projectTitle: title ?? ''})} htmlString={description} /> : null}
      <ProjectInformation project={project} />
      <MapSection listing={project} />
      <DownloadBrochure project={project} />
      <PropertyReview project={project} />
      <Developer project={project} />
    </ListingPage>
  )
}
