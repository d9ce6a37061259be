/*
 * Draws the sheet over the map and keeps it in step with the view model. A chosen pin or an open
 * list presents the sheet, and closing it goes back through the view model, so the two don't drift
 * apart. The homes come from the same view model by way of Loaded, which picks between skeleton,
 * failure, empty text and cards. The first card reports its height, from which the lowest stop of
 * the sheet is worked out. A list of all in sight loads further pages near its end; the homes of a
 * pin don't.
 */
import {useNavigation, useRoute} from '@react-navigation/native'
import {observer} from 'mobx-react-lite'
import {useEffect, useRef, useState} from 'react'
import {Text, View} from 'react-native'
import {useSafeAreaInsets} from 'react-native-safe-area-context'
import {AnalyticOrigin} from '@/core/analytics/AnalyticOrigin'
import {useAutomationTest} from '@/core/automation/AutomationTestIdProvider'
import {injectViewId} from '@/core/automation/injectViewId'
import {Loaded} from '@/core/loading/Loaded'
import {isOffered} from '@/core/navigation/offeredRoutes'
import {FailureRow} from '@/core/result-views/LoadFailure'
import {DockedSheet} from '@/core/sheets/DockedSheet'
import type {SheetHandle} from '@/core/sheets/types'
import {transformListingTitle} from '@/core/text/masking'
import {Divider} from '@/design-system/divider/Divider'
import {Spinner} from '@/design-system/spinner/Spinner'
import {themedStyles} from '@/design-system/theme/themedStyles'
import {useAnalytics} from '@zv/analytics/useAnalytics'
import {useLocale} from '@zv/base/hooks/useLocale'
import {ROUTES} from '@zv/base/routes/routes'
import {Touchable} from '@zv/kit/basics/touchable/Touchable'
import {TextButton} from '@zv/kit/controls/buttons/TextButton'
import {CONSUMER_ICONS} from '@zv/kit/icons/font/Icon'
import {IconConsumer} from '@zv/kit/icons/font/IconConsumer'
import {HeaderHandle} from '@zv/kit/overlays/bottom-sheet/HeaderHandle'
import type {ListingRecord} from '@zv/listings/ListingRecord'
import type {AppNavigation, ScreenProps} from '@zv/navigation/ScreenProps'
import {openListing} from '../../search/results/openListing'
import {inSightText} from '../inSightText'
import type {MapSearchViewModel} from '../MapSearchViewModel'
import {MapCard} from './MapCard'
import {MapCardSkeleton} from './MapCardSkeleton'

const HEADER = 53
/** Until the first home has been drawn. */
const CARD = 151

/** How much of the page a list takes that is there from the start. */
export const MIN_BOTTOM_SHEET_HEIGHT = 300
export const SHEET_RADIUS = 16

interface MapBottomSheetProps {
  viewModel: MapSearchViewModel
  isNewLaunch?: boolean
  pageHeight: number
  /** Of the list, as far as the page has room for it. */
  listHeight: number
}

/** The homes of the pin that was pressed or, on some maps, all that are in sight. */
export const MapBottomSheet = observer(function MapBottomSheet({viewModel, isNewLaunch, pageHeight, listHeight}: MapBottomSheetProps) {
  const {t} = useLocale()
  const styles = useStyles()
  const navigation = useNavigation<AppNavigation>()
  const {bottom} = useSafeAreaInsets()
  const {mapSearchScreen: ids} = useAutomationTest()
  const sheet = useRef<SheetHandle>(null)
  const {selectedMarker, isListOpen, listingCount: count, data, failure} = viewModel
  const chosen = selectedMarker?.markerId
  const isOpen = isListOpen || Boolean(chosen)
  const [cardHeight, setCardHeight] = useState(CARD)

  // The pin is a dependency of its own: going from one pin to another leaves isOpen true, yet the
  // sheet has to be presented again.
  useEffect(() => {
    if (isOpen) sheet.current?.present()
    else sheet.current?.dismiss()
  }, [isOpen, chosen])

  const location = transformListingTitle(data[0]?.localizedTitle)
  // A chosen pin wins over an open list. With neither, while the sheet is closed, this is true as
  // well, so the wording for what is in sight needs an open list and no pin.
  const isOfPin = chosen !== undefined || !isListOpen
  const title = isOfPin ? t('map_search_sheet_title', {count, location}) : inSightText(viewModel, count, t)
  // With a bottom inset of 34 and the first guess of 151, one home takes 53 + 34 + 151 = 238.
  // Several take 53 + 34 + 241.6 = 328.6, so that part of a second card peeks out and tells people
  // to scroll. A list that is open has its height from the page instead.
  const lowest = isListOpen ? listHeight : HEADER + bottom + cardHeight * (count > 1 ? 1.6 : 1)
  // Lets go of the pin first: where a list is open too, closing the homes of a pin leaves
  // isListOpen as it is.
  const close = () => (chosen ? viewModel.deselectClusterMarker() : viewModel.openList(false))
  // Only for a failure that comes once there are homes; without them Loaded shows the failure
  // itself. The row stands above the homes after a failed refresh and below them after a failed
  // further page.
  const furtherFailure = failure && data.length > 0 && <FailureRow isRow failure={failure} onRetry={() => void viewModel.again()} />
  // A second stop, 64 short of the page height, exists only for more than one home. The title
  // stays empty until there are homes, as both its count and its location would be premature.
  return (
    <DockedSheet
      ref={sheet}
      aria-label={data.length ? title : ''}
      stops={count > 1 ? [lowest, pageHeight - 64] : [lowest]}
      startsOpen={isListOpen}
      closesOnBack={Boolean(chosen)}
      style={styles.sheet}
      onDismiss={close}
      onEndNear={() => {
        // After a failure, scrolling asks for nothing more, or each approach to the end would
        // repeat the failing request. The retry in the failure row is the way on.
        if (!isOfPin && !failure) void viewModel.loadMore()
      }}
      grip={
        <>
          <HeaderHandle />
          <View style={styles.header}>
            <Text numberOfLines={1} style={styles.title} {...injectViewId(ids.totalCountMessage)}>
              {data.length ? title : ''}
            </Text>
            {isOfPin && data[0] && isOffered(ROUTES.AMENITIES_SCREEN) ? (
              <Touchable hitSlop={12} onPress={() => navigation.navigate(ROUTES.AMENITIES_SCREEN, {listing: data[0]})}>
                <Text style={styles.nearby}>{t('nearby_places')}</Text>
              </Touchable>
            ) : null}
            <Touchable aria-label={t('close')} hitSlop={12} onPress={close}>
              <IconConsumer name={CONSUMER_ICONS.CrossedSmallV2} style={styles.close} />
            </Touchable>
          </View>
        </>
      }
    >
      {viewModel.hasRefreshFailed && furtherFailure}
      <Loaded
        load={viewModel}
        loading={<MapCardSkeleton />}
        failed={FailureRow}
        empty={
          <Text style={styles.empty} {...injectViewId(ids.noResultText)}>
            {isOfPin ? t('map_search_no_result_description') : inSightText(viewModel, 0, t)}
          </Text>
        }
      >
        {listings => <Cards viewModel={viewModel} isNewLaunch={isNewLaunch} listings={listings} onHeight={setCardHeight} />}
      </Loaded>
      {viewModel.hasRefreshFailed ? null : furtherFailure}
      {viewModel.isLoading && !viewModel.isRefreshing && data.length ? <Spinner /> : null}
      <View style={{height: bottom}} />
    </DockedSheet>
  )
})

interface CardsProps extends Pick<MapBottomSheetProps, 'viewModel' | 'isNewLaunch'> {
  listings: readonly ListingRecord[]
  /** Of the first one. */
  onHeight: (height: number) => void
}

/**
 * Sits apart from the sheet so that it is given homes that have arrived, and can read the first of
 * them without a check.
 */
const Cards = observer(function Cards({viewModel, isNewLaunch, listings, onHeight}: CardsProps) {
  const {t} = useLocale()
  const styles = useStyles()
  const analytics = useAnalytics()
  const navigation = useNavigation<AppNavigation>()
  const {params} = useRoute<ScreenProps<'MAP_SEARCH_SCREEN'>['route']>()
  const {mapSearchScreen: ids} = useAutomationTest()
  const {additionalCount, listingCount} = viewModel
  const currentPage = isNewLaunch ? AnalyticOrigin.NewLaunchesMap : AnalyticOrigin.MapSearch
  // New launches have a map of their own. Any other is a view of the results.
  const originPage = isNewLaunch ? currentPage : AnalyticOrigin.ListingSearch

  // Needs at least one home, as both ways on read the first. The criteria are prepared before the
  // branch because tracking wants their listing type in either case; the shortlist itself is
  // opened with the property id alone.
  function seeMore() {
    const searchCriteria = viewModel.prepareSeeMoreSearchCriteria()
    analytics.trackSeeMoreListing({currentPage, listingType: searchCriteria.getListingType(), listingCount})
    if (params?.shortlisted) {
      navigation.push(ROUTES.MY_SHORTLIST_STACK_NAVIGATOR, {propertyId: listings[0].propertyId})
      return
    }
    navigation.push(ROUTES.SEARCH_RESULT_HOME_STACK, {
      searchCriteria,
      hiddenFilters: ['location', 'newProject', 'auctionProperties'],
      hideQuickFilter: true,
      isNewLaunch,
      headerTitle: transformListingTitle(listings[0].localizedTitle),
      originPage: currentPage,
    })
  }

  // Only the first home is measured, as the lowest stop counts in heights of that one. It has no
  // divider above it, so the figure is the card's alone.
  return (
    <>
      {listings.map((listing, index) => (
        <View key={listing.listId} onLayout={index ? undefined : ({nativeEvent}) => onHeight(nativeEvent.layout.height)}>
          {index > 0 ? <Divider style={styles.divider} /> : null}
          <MapCard
            id={isNewLaunch ? 'new-homes-map-screen' : 'map-search-screen'}
            listing={listing}
            index={index}
            viewModel={viewModel}
            currentPage={currentPage}
            onPress={item => openListing({item}, {navigation, viewModel, params: {isNewLaunch, originPage}, analytics, currentPage})}
          />
        </View>
      ))}
      {additionalCount ? (
        <TextButton
          id={ids.viewMoreListText}
          title={t('map_search_see_more', {count: additionalCount})}
          style={styles.more}
          onPress={seeMore}
        />
      ) : null}
    </>
  )
})

const useStyles = themedStyles(({typography, color, spacing}) => ({
  sheet: {
    borderTopLeftRadius: SHEET_RADIUS,
    borderTopRightRadius: SHEET_RADIUS,
    backgroundColor: color('fill/neutral/secondary'),
    boxShadow: '0 -2px 12px rgba(40, 44, 46, 0.2)',
  },
  header: {flexDirection: 'row', alignItems: 'center', gap: spacing('x4'), height: 32, paddingHorizontal: spacing('x4')},
  title: {...typography('body/xs'), flex: 1, color: color('text/active/secondary')},
  nearby: {...typography('label/s'), color: color('text/active/primary')},
  close: {fontSize: 24, color: color('icon/active/primary')},
  empty: {...typography('body/xs'), padding: spacing('x4'), textAlign: 'center', color: color('text/active/secondary')},
  divider: {marginHorizontal: spacing('x4')},
  more: {alignSelf: 'center', marginTop: spacing('x3'), marginBottom: spacing('x4')},
}))
