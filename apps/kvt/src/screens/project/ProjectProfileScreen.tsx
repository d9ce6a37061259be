import {useEffect} from 'react'
import {Loaded} from '@/core/loading/Loaded'
import {useLoad} from '@/core/loading/useLoad'
import {appConfiguration} from '@kvt/base/appConfiguration'
import {entitiesOf} from '@kvt/listings/contact/Contact'
import {ContactBar} from '@kvt/listings/contact/ContactBar'
import {showsGreatDealInformation} from '@kvt/listings/greatDeal'
import type {Listing} from '@kvt/listings/Listing'
import {badgeOf} from '@kvt/listings/listingFacts'
import {CalculatorSnippet} from '@kvt/listings/page/CalculatorSnippet'
import {CollapsibleText} from '@kvt/listings/page/CollapsibleText'
import {GreatDealInformation} from '@kvt/listings/page/GreatDealInformation'
import {LabelValueList} from '@kvt/listings/page/LabelValueList'
import {ListingPage} from '@kvt/listings/page/ListingPage'
import {MapSection} from '@kvt/listings/page/MapSection'
import {GonePage, PageFailure} from '@kvt/listings/page/PageFailure'
import {LinesToCome, PageToCome} from '@kvt/listings/page/PageToCome'
import {Summary} from '@kvt/listings/page/Summary'
import {pageSourceOf} from '@kvt/listings/pageSource'
import {tellOfPage} from '@kvt/listings/tellOfPage'
import {useVainVisit} from '@kvt/listings/useVainVisit'
import type {ScreenProps} from '@kvt/navigation/ScreenProps'
import {Banner} from './Banner'
import {ChildProperties} from './ChildProperties'
import {Developer} from './Developer'
import {DownloadBrochure} from './DownloadBrochure'
import {FloorPlanInformation} from './FloorPlanInformation'
import {GreatDealHighlight} from './GreatDealHighlight'
import {loadProject, type Project} from './Project'
import {basicInfoItems} from './projectFacts'
import {ProjectInformation} from './ProjectInformation'
import {FeaturedArticle, PropertyReview} from './ProjectProfileArticle'
import {t} from './texts'
import {ThreeSixtyTour} from './ThreeSixtyTour'
import {UniqueFeatures} from './UniqueFeatures'

declare module '@kvt/base/routes' {
  interface RouteParams {
    /** What a card knows of the project is shown until the rest is there. */
    ProjectProfile: {id: string; listing?: Listing}
  }
}

/** A developer's project, with the types of home that are offered in it. */
export function ProjectProfileScreen({route}: ScreenProps<'ProjectProfile'>) {
  const {id, listing} = route.params
  const project = useLoad(loadProject, id)
  useVainVisit(project, 'npdp')
  return (
    <Loaded
      load={project}
      loading={listing ? <Profile project={listing} isOnCard /> : <PageToCome />}
      failed={PageFailure}
      empty={<GonePage />}
    >
      {found => <Profile project={found} />}
    </Loaded>
  )
}

function Profile({project, isOnCard = false}: {project: Project; isOnCard?: boolean}) {
  const source = pageSourceOf(project)
  const hasDeal = showsGreatDealInformation(project)
  useEffect(() => {
    if (!isOnCard) tellOfPage(project, source)
  }, [project, source, isOnCard])
  return (
    <ListingPage
      listing={project}
      source={source}
      color={project.color}
      foot={<ContactBar listing={project} entities={entitiesOf(project)} source={source} />}
    >
      <Summary listing={project} badges={[badgeOf(project)?.text]} deal={hasDeal && t('great_property_deals_tag')}>
        <GreatDealHighlight project={project} />
        <LabelValueList items={basicInfoItems(project)} />
      </Summary>
      <CalculatorSnippet listing={project} source={source} />
      {isOnCard ? <LinesToCome /> : <Sections project={project} />}
    </ListingPage>
  )
}

function Sections({project}: {project: Project}) {
  const shows = appConfiguration
  const {title, description, attributes} = project
  return (
    <>
      {shows.threeSixtyTour && <ThreeSixtyTour project={project} />}
      {shows.description && description ? (
        <CollapsibleText isHtml title={t('about_project', {projectTitle: title ?? ''})} content={description} />
      ) : null}
      <Banner banner={project.banner} />
      {shows.projectInformation && <ProjectInformation project={project} />}
      <FloorPlanInformation project={project} />
      {shows.uniqueFeatures && <UniqueFeatures project={project} />}
      {shows.childProperties && <ChildProperties project={project} />}
      <MapSection listing={project} />
      <DownloadBrochure project={project} />
      {showsGreatDealInformation(project) ? (
        <GreatDealInformation listing={project} />
      ) : shows.promotion && attributes?.promotion ? (
        <CollapsibleText isHtml title={t('promotions')} content={attributes.promotion} lines={5} />
      ) : null}
      {shows.featuredArticles && <FeaturedArticle project={project} />}
      {shows.propertyReview && <PropertyReview project={project} />}
      <Developer project={project} />
    </>
  )
}
