/*
 * Loads a developer together with their projects, and shows who they are above a paged list of
 * cards. The screen creates one DeveloperProjects and waits for its developer; until then it shows
 * a placeholder, a failure, or that the company is gone. After that Projects takes over, and the
 * same object feeds the list and the count in its title. The header, the list and the contact bar
 * share one scroll position.
 */
import {observer} from 'mobx-react-lite'
import {useEffect, useState} from 'react'
import {StyleSheet, View} from 'react-native'
import {PagedRows} from '@/core/list/PagedRows'
import {useScrollPosition} from '@/core/list/useScrollPosition'
import {Loaded} from '@/core/loading/Loaded'
import {LoadFailure} from '@/core/result-views/LoadFailure'
import {Text} from '@/design-system/text/Text'
import {logEvent, logScreen} from '@kvt/analytics/logEvent'
import {CARD_HEIGHT, ListingCard} from '@kvt/listings/card/ListingCard'
import type {Listing} from '@kvt/listings/Listing'
import {agentParameters} from '@kvt/listings/listingParameters'
import {CollapsibleText} from '@kvt/listings/page/CollapsibleText'
import {LabelValueList} from '@kvt/listings/page/LabelValueList'
import {Section} from '@kvt/listings/page/Section'
import type {ScreenProps} from '@kvt/navigation/ScreenProps'
import {type Developer, DeveloperProjects} from './DeveloperProjects'
import {ListerInformation} from './ListerInformation'
import {ProfileContactBar} from './ProfileContactBar'
import {ProfileHeader} from './ProfileHeader'
import {ProfileFailure, ProfileToCome} from './ProfileStates'
import {SectionTitle} from './SectionTitle'
import {t} from './texts'

declare module '@kvt/base/routes' {
  interface RouteParams {
    Organisation: {organisationId: string}
  }
}

/** A developer, and what they build. */
export const OrganisationScreen = observer(function OrganisationScreen({route}: ScreenProps<'Organisation'>) {
  // Created once per mount, because the constructor itself sends the first request.
  const [projects] = useState(() => new DeveloperProjects(route.params.organisationId))
  const {developer} = projects
  // Comes before Loaded, so that a developer without projects still gets their page, with a line
  // saying so in place of the rows, and not the state for somebody who is gone.
  if (developer) return <Projects developer={developer} projects={projects} />
  // Reached only without a developer. A null answer has no items and so shows as gone. Projects
  // arrive only inside a developer, so the child for a filled list has nothing to draw.
  return (
    <Loaded
      load={projects}
      loading={<ProfileToCome />}
      failed={ProfileFailure}
      empty={<ProfileFailure failure="gone" onRetry={() => void projects.again()} />}
    >
      {() => null}
    </Loaded>
  )
})

/**
 * Observes nothing itself: the project count in the title is read afresh when this renders, as it
 * does when OrganisationScreen hands it a new developer object.
 */
function Projects({developer, projects}: {developer: Developer; projects: DeveloperProjects}) {
  const {name, license, description, address, root} = developer
  const scrolled = useScrollPosition()
  // Infinity until the name has been measured, so that the header doesn't repeat a name that is
  // still in view.
  const [nameEnd, setNameEnd] = useState(Infinity)
  // The list has no top inset until the header reports its height.
  const [headerHeight, setHeaderHeight] = useState(0)
  // A developer with a root belongs to another company and is logged as a child; one without is
  // logged as a parent. Only the screen view makes this distinction, while the other events use
  // developerProfilePage for both.
  const source = root ? 'developerProfilePageChild' : 'developerProfilePageParent'
  useEffect(() => logScreen('developer', source, agentParameters(developer)), [developer, source])
  return (
    <View style={styles.page}>
      <ProfileHeader
        lister={developer}
        picture={developer.logo}
        isLogo
        source="developerProfilePage"
        scrollPosition={scrolled}
        nameEnd={nameEnd}
        onLayout={({nativeEvent}) => setHeaderHeight(nativeEvent.layout.height)}
      />
      <PagedRows
        list={projects}
        topInset={headerHeight}
        scrollPosition={scrolled}
        keyOf={({id: project}) => project}
        renderItem={renderItem}
        rowHeight={CARD_HEIGHT}
        header={
          <>
            <ListerInformation
              lister={developer}
              lines={[license]}
              links={[{label: 'website', link: developer.website}]}
              source="developerProfilePage"
              scrollPosition={scrolled}
              onNameEnd={setNameEnd}
            />
            {address?.formattedAddress ? (
              <Section>
                <LabelValueList items={[{label: t('address'), value: address.formattedAddress}]} />
              </Section>
            ) : null}
            {description ? (
              <CollapsibleText
                isHtml
                title={t('about_lister', {listerName: name ?? ''})}
                content={description}
                lines={3}
                onReadMore={() => logEvent('agent_navigation', readingOn, agentParameters(developer))}
              />
            ) : null}
            <SectionTitle>{t('projects_by', {count: projects.itemCount, listerName: name ?? ''})}</SectionTitle>
          </>
        }
        loading={null}
        failed={LoadFailure}
        empty={<Text style={styles.none}>{t('no_projects')}</Text>}
      />
      <ProfileContactBar entity={{...developer, type: 'developer'}} source="developerProfilePage" scrollPosition={scrolled} />
    </View>
  )
}

/**
 * Nothing here depends on the developer, so it is kept outside. It may stand below its use, as it
 * is read only when somebody reads on, long after the module has run.
 */
const readingOn = {category: 'agentInteractions', action: 'readMore', label: 'aboutDeveloper', source: 'developerProfilePage'} as const

/**
 * Goes together with rowHeight above: another kind of card here needs another height there.
 */
const renderItem = ({item}: {item: Listing}) => <ListingCard listing={item} source="developerProfilePage" />

const styles = StyleSheet.create({page: {flex: 1}, none: {padding: 16}})
