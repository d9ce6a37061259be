import {runInAction} from 'mobx'
import {observer} from 'mobx-react-lite'
import {StyleSheet, Text, View, type ImageStyle} from 'react-native'
import {ImagePlaceholder} from '@/core/pictures/ImagePlaceholder'
import {PageCarousel} from '@/core/pictures/pages/PageCarousel'
import {usePagePicture} from '@/core/pictures/usePagePicture'
import {usePictureLimit} from '@/core/pictures/usePictureLimit'
import {useStore} from '@/core/store/useStore'
import {badgeText} from '@/design-system/badge/badgeText'
import {Icon, type SvgIcon} from '@/design-system/icon/Icon'
import {PlayGoFill} from '@/design-system/icons/PlayGoFill'
import {SitePlanSitePlanOutline} from '@/design-system/icons/SitePlanSitePlanOutline'
import {Three60VirtualTourFill} from '@/design-system/icons/Three60VirtualTourFill'
import {PlatformPressable} from '@/design-system/internal/PlatformPressable'
import {themedStyles} from '@/design-system/theme/themedStyles'
import {textsFrom} from '@kvt/base/texts'
import {Image} from '@kvt/kit/Image'
import {pictureAddress} from '@kvt/kit/pictureAddress'
import type {Listing, Media} from '../Listing'
import {badgeOf} from '../listingFacts'
import type {Player} from '../useOpenListing'
import {getTierConfiguration} from './getTierConfiguration'
import {cardMembers} from './shownPictures'

const t = textsFrom({live_tour: 'Live tour'})

interface CardPicturesProps {
  listing: Listing
  /** Where a film or a tour begins with the press on its mark; elsewhere a press anywhere opens the home. */
  onPlay?: (player: Player) => void
}

/** The pictures of a home to swipe through, with what has to be known before all else. */
export const CardPictures = observer(function CardPictures({listing, onPlay}: CardPicturesProps) {
  const {id, medias, floorPlanImages, isLiveTourAvailable} = listing
  const {shownPictures} = useStore(cardMembers)
  const styles = useStyles()
  const limit = usePictureLimit()
  const {carouselAspectRatio, carouselShowsMediaIcons} = getTierConfiguration(listing)
  const photos = medias ?? []
  const pictures = [...photos, ...(floorPlanImages ?? [])]
  const show = (page: number) => runInAction(() => shownPictures.set(id, page))
  const badge = badgeOf(listing)
  const foot = (place?: string) => (
    <View style={styles.foot}>
      {badge && <Text style={[styles.badge, styles[badge.kind]]}>{badge.text}</Text>}
      <View style={styles.media}>
        {carouselShowsMediaIcons && <MediaIcons listing={listing} onPlansPress={() => show(photos.length)} onPlay={onPlay} />}
        {place && <Text style={styles.text}>{place}</Text>}
      </View>
    </View>
  )
  return (
    <View style={[styles.frame, {aspectRatio: carouselAspectRatio}, limit]}>
      {pictures.length > 1 ? (
        <PageCarousel
          isSilent
          count={pictures.length}
          index={shownPictures.get(id) ?? 0}
          onIndexChange={show}
          renderPage={(at, {isInSight}) => <CardPicture media={pictures[at]} isNext={!isInSight} />}
        >
          {({page, count}) => foot(`${page + 1}/${count}`)}
        </PageCarousel>
      ) : (
        <>
          <CardPicture media={pictures[0]} />
          {foot()}
        </>
      )}
      {isLiveTourAvailable && <Text style={[styles.text, styles.liveTour]}>{t('live_tour')}</Text>}
    </View>
  )
})

export function CardPicture({media, isNext}: {media?: Media; isNext?: boolean}) {
  const styles = useStyles()
  const picture = usePagePicture(pictureAddress(media, 'V800'), isNext)
  if (!picture) return <ImagePlaceholder style={StyleSheet.absoluteFill} />
  return <Image {...picture} style={styles.picture as ImageStyle} />
}

interface MediaIconsProps extends CardPicturesProps {
  onPlansPress: () => void
}

/** What there is to see besides photos. The home's page has all of it, too, for keyboards and screen readers. */
function MediaIcons({listing: {floorPlanImages, youtubeIds, attributes}, onPlansPress, onPlay}: MediaIconsProps) {
  const styles = useStyles()
  const mark = (icon: SvgIcon, onPress?: () => void, count?: number) => (
    <PlatformPressable tabIndex={-1} aria-hidden hitSlop={8} disabled={!onPress} style={styles.mark} onPress={onPress}>
      <Icon icon={icon} color="icon/active/secondary" width={16} height={16} />
      {count && <Text style={styles.count}>{count}</Text>}
    </PlatformPressable>
  )
  return (
    <>
      {floorPlanImages?.length ? mark(SitePlanSitePlanOutline, onPlansPress, floorPlanImages.length) : null}
      {youtubeIds?.length ? mark(PlayGoFill, onPlay && (() => onPlay('video'))) : null}
      {attributes?.image360s?.length ? mark(Three60VirtualTourFill, onPlay && (() => onPlay('virtual_tour'))) : null}
    </>
  )
}

const useStyles = themedStyles(vandra => {
  const {color, spacing} = vandra
  const badge = badgeText(vandra)
  return {
    frame: {overflow: 'hidden', backgroundColor: color('fill/neutral/primary')},
    picture: {...StyleSheet.absoluteFill, backgroundColor: color('fill/neutral/primary')},
    foot: {
      position: 'absolute',
      // Above what stands for a missing picture.
      zIndex: 1,
      right: spacing('x2'),
      bottom: spacing('x2'),
      left: spacing('x2'),
      flexDirection: 'row',
      flexWrap: 'wrap',
      gap: spacing('x1'),
      pointerEvents: 'box-none',
    },
    media: {flexDirection: 'row', gap: spacing('x1'), marginLeft: 'auto', pointerEvents: 'box-none'},
    mark: {...badge, flexDirection: 'row', alignItems: 'center', gap: spacing('x1'), backgroundColor: color('fill/neutral/primary')},
    count: {...vandra.typography('caption/xs'), color: color('text/active/secondary')},
    text: {...badge, color: color('text/active/secondary'), backgroundColor: color('fill/neutral/primary')},
    liveTour: {position: 'absolute', zIndex: 1, top: spacing('x2'), right: spacing('x2')},
    badge: {...badge, color: color('text/static/primary')},
    auction: {color: color('text/active/tertiary'), backgroundColor: color('fill/neutral/quaternary')},
    new: {backgroundColor: color('fill/active/primary')},
    gone: {backgroundColor: color('fill/error/primary')},
  }
})
