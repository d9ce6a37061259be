/*
 * Lays out one home of the sheet as a row: price, facts, title, address and a pill on the left,
 * the picture on the right. Pressing the row hands the listing back to the caller, which decides
 * where to go. The heart goes its own way through the shortlist action and is drawn over the row.
 * Developer projects take their price and facts from other components than single homes do.
 */
import {observer} from 'mobx-react-lite'
import {Text, View} from 'react-native'
import type {AnalyticOrigin} from '@/core/analytics/AnalyticOrigin'
import {useAutomationTest} from '@/core/automation/AutomationTestIdProvider'
import {injectViewId} from '@/core/automation/injectViewId'
import {getGalleryDataSource, getGalleryMedia} from '@/core/listing/gallery'
import {headingOf} from '@/core/listing/wording'
import {unbroken} from '@/design-system/text/unbroken'
import {useHasLargeText} from '@/design-system/text/useHasLargeText'
import {themedStyles} from '@/design-system/theme/themedStyles'
import {useShortlistAction} from '@zv/actions/marks/useShortlistAction'
import {useLocale} from '@zv/base/hooks/useLocale'
import {Touchable} from '@zv/kit/basics/touchable/Touchable'
import {CardHeart} from '@zv/listing-card/actions/CardHeart'
import {InteriorInfo} from '@zv/listing-card/facts/InteriorInfo'
import {ProjectInteriorInfo} from '@zv/listing-card/facts/ProjectInteriorInfo'
import {ProjectPrice} from '@zv/listing-card/facts/ProjectPrice'
import {PillLabels} from '@zv/listing-card/info/PillLabels'
import {GalleryImage} from '@zv/listing-card/pictures/GalleryImage'
import {stillOf} from '@zv/listing-card/pictures/mediaSource'
import {PictureShade} from '@zv/listing-card/pictures/PictureShade'
import type {ListingRecord} from '@zv/listings/ListingRecord'
import type {MapSearchViewModel} from '../MapSearchViewModel'

interface MapCardProps {
  /**
   * Used for the test id of the picture only. The row and the heart are told apart by index, which
   * therefore has to be unique within the list.
   */
  id: string
  listing: ListingRecord
  index: number
  viewModel: MapSearchViewModel
  currentPage: AnalyticOrigin
  onPress: (listing: ListingRecord) => void
}

/** A home in few words, beside its picture. */
export const MapCard = observer(function MapCard({id, listing, index, viewModel, currentPage, onPress}: MapCardProps) {
  const {t} = useLocale()
  const styles = useStyles()
  // Large text gets room in two ways: the price may run to a second line, and the picture shrinks
  // from 148 to 72, which leaves 76 more for the words.
  const hasLargeText = useHasLargeText(300)
  const {mapSearchScreen, searchResultScreen: ids, shortlist} = useAutomationTest()
  // Where press is missing, neither the heart nor the shade behind it is drawn. The search id goes
  // along with the action, and is all this card reads from the view model.
  const {isShortListed, label, press} = useShortlistAction(listing, {currentPage, searchId: viewModel.searchId})
  // The empty default lets a project without unit types pass undefined to its price, where reading
  // the first entry would throw.
  const {isDeveloperProject, unitTypes = []} = listing
  // Stands in when the listing has no cover image. A home without media leaves this undefined, and
  // the still is then not asked for.
  const [picture] = getGalleryDataSource(getGalleryMedia(listing))
  const {title, address} = headingOf(listing)
  // The heart is a sibling of the touchable row and not a child, so pressing it doesn't open the
  // listing as well. Coming later, it is also drawn on top.
  return (
    <View>
      <Touchable
        id={`${mapSearchScreen.listingItem}-${index}`}
        accessibilityRole="link"
        activeOpacity={0.8}
        style={styles.card}
        onPress={() => onPress(listing)}
      >
        <View style={styles.info}>
          {isDeveloperProject ? (
            <ProjectPrice unitType={unitTypes[0]} formatType="short" id={ids.listingPriceText} />
          ) : (
            <Text numberOfLines={hasLargeText ? 2 : 1} style={styles.price} {...injectViewId(ids.listingPriceText)}>
              {unbroken(listing.prettyPrice)}
            </Text>
          )}
          {isDeveloperProject ? (
            <ProjectInteriorInfo listing={listing} isMapSearch listingTestIds={ids} />
          ) : (
            <InteriorInfo listing={listing} withPSF={false} formatType="short" listingTestIds={ids} />
          )}
          <Text numberOfLines={1} style={styles.title} {...injectViewId(ids.listingTitleText)}>
            {title}
          </Text>
          <Text numberOfLines={1} style={styles.address}>
            {address}
          </Text>
          <PillLabels listing={listing} limit={1} />
        </View>
        <View style={[styles.picture, hasLargeText && styles.narrow]}>
          <GalleryImage source={listing.coverImageUrl ?? (picture && stillOf(picture))} ids={{image: `${id}-listing-image`}} />
          {press ? <PictureShade /> : null}
          {listing.isViewed ? <Text style={styles.viewed}>{t('viewed_listing')}</Text> : null}
        </View>
      </Touchable>
      {press ? (
        <CardHeart
          id={`${isShortListed ? shortlist.shortListIcon : shortlist.unShortlistIcon}-${index}`}
          label={label}
          isShortListed={isShortListed}
          style={styles.save}
          onPress={press}
        />
      ) : null}
    </View>
  )
})

/**
 * The heart's top and right offsets equal the card's vertical and horizontal padding, which puts
 * it in the upper right corner of the picture. Change them together.
 */
const useStyles = themedStyles(({typography, color, spacing, borderRadius}) => ({
  card: {flexDirection: 'row', gap: spacing('x3'), paddingHorizontal: spacing('x4'), paddingVertical: spacing('x3')},
  info: {flex: 1, gap: spacing('x1')},
  price: {...typography('label/l'), color: color('text/active/primary')},
  title: {...typography('label/s'), color: color('text/active/primary')},
  address: {...typography('body/xs'), color: color('text/active/secondary')},
  picture: {width: 148, height: 126, overflow: 'hidden', borderRadius: borderRadius('medium')},
  // The price is never cut for it.
  narrow: {width: 72},
  viewed: {
    ...typography('caption/xs'),
    position: 'absolute',
    bottom: spacing('x2'),
    left: spacing('x2'),
    overflow: 'hidden',
    paddingHorizontal: spacing('x2'),
    paddingVertical: spacing('x1'),
    borderRadius: borderRadius('small'),
    color: color('text/active/secondary'),
    backgroundColor: color('fill/neutral/primary'),
  },
  save: {position: 'absolute', top: spacing('x3'), right: spacing('x4')},
}))
