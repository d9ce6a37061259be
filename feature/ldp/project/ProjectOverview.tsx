/*
 * Shows the project's name at once, then its description, tiles, other homes and a way to search
 * them all as the results come in. Mounting ProjectOverview raises the flag that projectResultAtom
 * waits for, and ResultLoader puts Project in place once the answer is there. MoreListings and
 * SeeAllListings are mounted within Project, so the listings are first read when the project
 * itself has been loaded. Presses are reported through the project's own events where
 * useProjectEvents gives them.
 */
import {useAtomValue, useSetAtom} from 'jotai'
import {useEffect} from 'react'
import {StyleSheet, View} from 'react-native'
import {useScreenEventTracker} from '@/core/analytics/useScreenEventTracker'
import {SHARED_ROUTES} from '@/core/navigation/routes'
import {usePush} from '@/core/navigation/usePush'
import {Image} from '@/core/pictures/Image'
import {BriefFailure} from '@/core/result-views/BriefFailure'
import {ResultLoader} from '@/core/result-views/ResultLoader'
import type {ProjectEntity} from '@/core/storage/in-memory/tables/ProjectEntity'
import {Placeholder} from '@/design-system/placeholder/Placeholder'
import {DefaultSurfaceForeground} from '@/design-system/surface/DefaultSurfaceForeground'
import {Surface} from '@/design-system/surface/Surface'
import {Text} from '@/design-system/text/Text'
import {useVandra} from '@/design-system/theme/useVandra'
import {inAppBrowser} from '@/platform/in-app-browser'
import {listingFactsAtom} from '../state/listingUi'
import {listingScreenParamsAtom} from '../state/params'
import {useCommonTracker} from '../state/useCommonTracker'
import {useProjectEvents} from '../state/useProjectEvents'
import {LdpScreenTestId} from '../testIds'
import {listingText} from '../texts/listingText'
import {ListingAttributePreview} from '../ui/ListingAttributePreview'
import {GreenScore} from './GreenScore'
import {MoreListings} from './MoreListings'
import {isProjectWantedAtom, projectAttemptAtom, projectListingsResultAtom, projectResultAtom} from './projectResults'
import {Review} from './Review'

/** The project that the home belongs to, and what else it has on offer. */
export function ProjectOverview() {
  const {spacing} = useVandra()
  const {propertyName} = useAtomValue(listingFactsAtom)
  const want = useSetAtom(isProjectWantedAtom)
  // Until this flag is set, projectResultAtom answers Loading without asking for anything, so the
  // placeholder would stay for good. The effect has no cleanup: the flag isn't lowered when the
  // section unmounts.
  useEffect(() => want(true), [want])
  return (
    <ListingAttributePreview withPadding={false}>
      <ListingAttributePreview.Title style={{marginHorizontal: spacing('x4'), marginBottom: spacing('x3')}}>
        {propertyName}
      </ListingAttributePreview.Title>
      <ResultLoader
        atom={projectResultAtom}
        LoadingComponent={ProjectToCome}
        FailureComponent={BriefFailure}
        onRetry={useSetAtom(projectAttemptAtom)}
      >
        <Project />
      </ResultLoader>
    </ListingAttributePreview>
  )
}

/**
 * Reads the atom again instead of taking a prop, because ResultLoader gets its child as a ready
 * element and hands it no data.
 */
function Project() {
  const {spacing} = useVandra()
  const result = useAtomValue(projectResultAtom)
  // A success may still hold undefined: that is the answer for a listing that lacks one of the two
  // project ids. The check below covers this and narrows the type for the children.
  const project = result.status === 'success' ? result.data : undefined
  if (!project) return null
  return (
    <View style={{gap: spacing('x5')}}>
      <View style={{gap: spacing('x4'), paddingHorizontal: spacing('x4')}}>
        <AboutProject project={project} />
        <View style={[styles.tiles, {gap: spacing('x3')}]}>
          <Review project={project} />
          <GreenScore project={project} />
        </View>
      </View>
      <MoreListings />
      <SeeAllListings />
    </View>
  )
}

/**
 * The whole card is one link to the project's page. Picture and description are left out when
 * empty or null, while the underlined text remains, so there is something to press either way.
 */
function AboutProject({project: {mediaUrl, description, url}}: {project: ProjectEntity}) {
  const {spacing} = useVandra()
  const tracker = useCommonTracker()
  const track = useScreenEventTracker()
  const own = useProjectEvents()
  const open = () => {
    // One press gives one event: the project's own where there is one, else the common click. It
    // is sent before the browser opens, and a browser that fails to open is ignored, so the event
    // counts presses and not pages seen.
    if (own) own.events.trackClickViewProjectDetails({...own.page, currentPage: 'ListingDetail', label: 'ProjectOverview'})
    else track('Click', {...tracker, action: 'Click_ViewProjectDetails', eventData: {loc: 'Below Project Overview'}})
    inAppBrowser.open(url).catch(() => {})
  }
  return (
    <Surface.Pressable
      role="link"
      testID={LdpScreenTestId.viewProjectDetails}
      foregroundColor={DefaultSurfaceForeground}
      borderRadius="medium"
      style={{gap: spacing('x3')}}
      onPress={open}
    >
      {mediaUrl ? <Image source={mediaUrl} contentFit="cover" style={styles.picture} /> : null}
      {description ? (
        <Text typography="body/s" color="text/active/secondary" numberOfLines={4}>
          {description}
        </Text>
      ) : null}
      <Text typography="body/s" underline>
        {listingText('view_project_details')}
      </Text>
    </Surface.Pressable>
  )
}

/**
 * Opens the search results narrowed to this project. The handlers from the screen's own params are
 * passed on to the results.
 */
function SeeAllListings() {
  const {spacing} = useVandra()
  const {propertyName, propertyId, isRent, isCommercial} = useAtomValue(listingFactsAtom)
  const {handlers} = useAtomValue(listingScreenParamsAtom)
  const own = useProjectEvents()
  const push = usePush(SHARED_ROUTES.SEARCH_RESULT_HOME_STACK)
  const others = useAtomValue(projectListingsResultAtom)
  // Alone, it would be all that the results hold.
  const isAlone = others.status === 'success' && !others.data.length
  // Only a successful, empty list hides the button. While the homes are loading or couldn't be had
  // it stays, as the search doesn't depend on them. Without a route to push there is nothing to
  // draw either.
  if (!push || isAlone) return null
  // The search goes by propertyId, which is the older id: for a project with ids 5 and 53, it is
  // 53 that is sent.
  const search = {shouldCreateViewModel: true, propertyId, isRent, isCommercial, isAdsSupported: false}
  // The results are titled with the project's name, and the filters that could lead out of the
  // project are hidden.
  const look = {headerTitle: propertyName, hideQuickFilter: true, hiddenFilters: ['location', 'newProject', 'auctionProperties']}
  return (
    <ListingAttributePreview.Button
      text={listingText('see_all_listings')}
      testID="seeMoreProjectListings"
      style={{marginTop: 0, marginHorizontal: spacing('x4')}}
      onPress={() => {
        // Without events of the project's own, a press reports nothing from here; the common
        // tracker isn't used as a substitute as it is in AboutProject.
        own?.events.trackClickSeeMore({...own.page, currentPage: 'ListingDetail', label: 'ProjectOverview'})
        push({...search, ...look, handlers})
      }}
    />
  )
}

/**
 * Uses the same picture style and side padding as the loaded project, so the picture's place
 * doesn't move when the answer comes. It is hidden from screen readers, having nothing to tell.
 */
function ProjectToCome() {
  const {spacing} = useVandra()
  return (
    <View aria-hidden style={{paddingHorizontal: spacing('x4'), gap: spacing('x3')}}>
      <Surface backgroundColor="fill/neutral/primary" style={styles.picture} />
      <Placeholder style={{height: 20}} />
    </View>
  )
}

/**
 * The ratio fixes the height before the image has loaded: a width of 320 gives a height of 240.
 */
const styles = StyleSheet.create({
  picture: {width: '100%', aspectRatio: 4 / 3, borderRadius: 16},
  tiles: {flexDirection: 'row'},
})
