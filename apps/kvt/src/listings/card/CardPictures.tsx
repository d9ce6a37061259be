import {runInAction} from 'mobx'
import {observer} from 'mobx-react-lite'
import {useState} from 'react'
import {StyleSheet, Text, View, type ImageStyle} from 'react-native'
import {BuildProfile} from '@/core/config/BuildProfile'
import {addressOf} from '@/core/listing/media'
import {Image} from '@/core/pictures/Image'
import {ImagePlaceholder} from '@/core/pictures/ImagePlaceholder'
import {PageCarousel} from '@/core/pictures/pages/PageCarousel'
import {useStore} from '@/core/store/useStore'
import {Icon} from '@/design-system/icon/Icon'
import {PlayGoFill} from '@/design-system/icons/PlayGoFill'
import {SitePlanSitePlanOutline} from '@/design-system/icons/SitePlanSitePlanOutline'
import {Three60VirtualTourFill} from '@/design-system/icons/Three60VirtualTourFill'
import {themedStyles} from '@/design-system/theme/themedStyles'
import type {Listing, Media} from '../Listing'
import {badgeOf} from '../listingFacts'
import {getTierConfiguration} from './getTierConfiguration'
import {cardMembers} from './shownPictures'

/** The pictures of a home to swipe through, with what has to be known before all else. */
export const CardPictures = observer(function CardPictures({listing}: {listing: Listing}) {
  const {id, medias, floorPlanImages} = listing
  const {shownPictures} = useStore(cardMembers)
  const styles = useStyles()
  const {carouselAspectRatio, carouselShowsMediaIcons} = getTierConfiguration(listing)
  const pictures = [...(medias ?? []), ...(floorPlanImages ?? [])]
  const badge = badgeOf(listing)
  return (
    <View style={[styles.frame, {aspectRatio: carouselAspectRatio}]}>
      {pictures.length > 1 ? (
        <PageCarousel
          count={pictures.length}
          index={shownPictures.get(id) ?? 0}
          onIndexChange={page => runInAction(() => shownPictures.set(id, page))}
          renderPage={(at, {isInSight}) => <CardPicture media={pictures[at]} isNext={!isInSight} />}
        >
          {({page, count}) => (
            <View style={styles.media}>
              {carouselShowsMediaIcons && <MediaIcons listing={listing} />}
              <Text style={styles.count}>{`${page + 1}/${count}`}</Text>
            </View>
          )}
        </PageCarousel>
      ) : (
        <CardPicture media={pictures[0]} />
      )}
      {badge && <Text style={[styles.badge, styles[badge.kind]]}>{badge.text}</Text>}
    </View>
  )
})

export function CardPicture({media, isNext}: {media?: Media; isNext?: boolean}) {
  const styles = useStyles()
  const source = addressOf(media?.urlTemplate, 'V800', BuildProfile.Kelmora) ?? media?.url
  const [missing, setMissing] = useState<string>()
  // As it was at first: phones load a picture again when its priority changes.
  const [priority] = useState(isNext ? ('low' as const) : undefined)
  if (!source || source === missing) return <ImagePlaceholder style={StyleSheet.absoluteFill} />
  return (
    <Image
      source={source}
      buildProfile={BuildProfile.Kelmora}
      contentFit="cover"
      cachePolicy="memory-disk"
      priority={priority}
      transition={150}
      style={styles.picture as ImageStyle}
      onError={() => setMissing(source)}
    />
  )
}

/** What there is to see besides photos. */
function MediaIcons({listing: {floorPlanImages, youtubeIds, isLiveTourAvailable, attributes}}: {listing: Listing}) {
  const icons = [
    {icon: SitePlanSitePlanOutline, isThere: floorPlanImages?.length},
    {icon: PlayGoFill, isThere: youtubeIds?.length},
    {icon: Three60VirtualTourFill, isThere: isLiveTourAvailable || attributes?.image360s?.length},
  ]
  return icons.map(({icon, isThere}, index) =>
    isThere ? <Icon key={index} icon={icon} color="icon/static/primary" width={14} height={14} /> : null,
  )
}

const useStyles = themedStyles(({color, typography, spacing, borderRadius}) => ({
  frame: {overflow: 'hidden', backgroundColor: color('fill/neutral/primary')},
  picture: {...StyleSheet.absoluteFill, backgroundColor: color('fill/neutral/primary')},
  media: {
    position: 'absolute',
    right: spacing('x2'),
    bottom: spacing('x2'),
    flexDirection: 'row',
    alignItems: 'center',
    gap: spacing('x2'),
    paddingHorizontal: spacing('x2'),
    borderRadius: borderRadius('xsmall'),
    backgroundColor: 'rgba(0, 0, 0, 0.6)',
    pointerEvents: 'none',
  },
  count: {...typography('caption/s'), lineHeight: 22, color: color('text/static/primary')},
  badge: {
    ...typography('caption/s'),
    position: 'absolute',
    left: spacing('x2'),
    bottom: spacing('x2'),
    overflow: 'hidden',
    paddingHorizontal: spacing('x2'),
    lineHeight: 22,
    borderRadius: borderRadius('xsmall'),
    color: color('text/static/primary'),
  },
  auction: {backgroundColor: color('fill/neutral/quaternary')},
  new: {backgroundColor: color('fill/active/primary')},
  gone: {backgroundColor: color('fill/error/primary')},
}))
