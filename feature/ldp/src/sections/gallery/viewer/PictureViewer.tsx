import {useState} from 'react'
import {StatusBar, StyleSheet, useWindowDimensions, View} from 'react-native'
import {useSafeAreaInsets} from 'react-native-safe-area-context'
import type {ListingMedia} from '@/core/storage/app/tables/ListingEntity'
import {RoundButton} from '@/design-system/button/RoundButton'
import {Carousel} from '@/design-system/carousel/Carousel'
import {useCarousel} from '@/design-system/carousel/CarouselContext'
import {CrossedSmallDeleteRemoveOutline} from '@/design-system/icons/CrossedSmallDeleteRemoveOutline'
import {Text} from '@/design-system/text/Text'
import {WebFrame} from '@/platform/web-frame'
import {listingText} from '../../../texts/listingText'
import {ImageInSteps} from '../../../ui/ImageInSteps'
import {ImagePlaceholder} from '../../../ui/ImagePlaceholder'
import {useBeforeClose} from '../../../ui/useBeforeClose'
import {Arrows} from '../Arrows'
import {sizesOf} from '../sizesOf'
import {useTurn} from '../useTurn'
import type {Player} from './playersOf'
import {useKeys} from './useKeys'

interface PictureViewerProps {
  medias: readonly ListingMedia[]
  initialIndex?: number
  players: ReadonlyMap<unknown, Player>
  onClose: () => void
  /** With the picture that was in sight last, however the viewer was left. */
  onClosed?: (index: number) => void
}

/** A listing's pictures over the full screen. */
export function PictureViewer({medias, initialIndex = 0, players, ...closing}: PictureViewerProps) {
  const {width} = useWindowDimensions()
  return (
    <View style={styles.screen}>
      <StatusBar barStyle="light-content" />
      <Carousel
        data={medias}
        width={width}
        initialScrollIndex={initialIndex}
        style={styles.pager}
        renderItem={({item, index}) => <ViewerPage media={item} index={index} player={players.get(item.id)} />}
      >
        <Bar {...closing} />
        <Arrows />
      </Carousel>
    </View>
  )
}

function Bar({onClose, onClosed}: Pick<PictureViewerProps, 'onClose' | 'onClosed'>) {
  const {top} = useSafeAreaInsets()
  const {currentIndex, totalCount, goToNext, goToPrev} = useCarousel()
  useBeforeClose(() => onClosed?.(currentIndex))
  useKeys({Escape: onClose, ArrowRight: goToNext, ArrowLeft: goToPrev})
  return (
    <View style={[styles.bar, {top}]}>
      <Text typography="label/s" color="text/static/primary" aria-live="polite">
        {`${currentIndex + 1}/${totalCount}`}
      </Text>
      <RoundButton
        small
        type="secondary"
        appearance="light"
        aria-label={listingText('gallery_close')}
        style={styles.close}
        onPress={onClose}
      >
        <CrossedSmallDeleteRemoveOutline />
      </RoundButton>
    </View>
  )
}

function ViewerPage({media, index, player}: {media: ListingMedia; index: number; player?: Player}) {
  const {width, height} = useWindowDimensions()
  const isInSight = useCarousel().currentIndex === index
  const priority = useTurn(index)
  const [hasFailed, setFailed] = useState(false)
  const content = () => {
    if (player) {
      const isTour = media.mediaType === 'virtual_tour'
      // Room above and below it stays free to swipe on. Out of sight it would play on.
      const size = {width, height: isTour ? height * 0.72 : (width * 9) / 16}
      return isInSight && <WebFrame source={player} title={listingText(`media_${media.mediaType}`)} style={size} />
    }
    if (media.viewType !== 'image' || hasFailed) return <ImagePlaceholder style={{width, height: width * 0.75}} />
    if (!priority) return null
    const {small, page, full} = sizesOf(media)
    return (
      <ImageInSteps
        sources={[small, page, isInSight ? full : undefined]}
        accessibilityLabel={media.caption}
        contentFit="contain"
        priority={priority}
        transition={150}
        onError={() => setFailed(true)}
      />
    )
  }
  return <View style={[styles.page, {height}]}>{content()}</View>
}

const styles = StyleSheet.create({
  screen: {flex: 1, backgroundColor: '#000000'},
  pager: {flexGrow: 1},
  bar: {position: 'absolute', left: 0, right: 0, height: 64, alignItems: 'center', justifyContent: 'center', pointerEvents: 'box-none'},
  close: {position: 'absolute', right: 12},
  page: {alignItems: 'center', justifyContent: 'center'},
})
