import {useEffect, useState} from 'react'
import {ScrollView} from 'react-native'
import {t} from '@/core/i18n/older/t'
import type {GalleryItem} from '@/core/listing/gallery'
import {MediaType} from '@/core/market-data/codes'
import {TransitionView} from '@/design-system/internal/Transition'
import {paced} from '@/platform/pace'
import {stillScroller} from '@/platform/still-scroller'
import {Image} from '../../basics/image/Image'
import {Touchable} from '../../basics/touchable/Touchable'
import {View} from '../../basics/view/View'
import {CONSUMER_ICONS} from '../../icons/font/Icon'
import {IconConsumer} from '../../icons/font/IconConsumer'
import {createStyle} from '../../styles/registry'
import {useTheme} from '../../styles/theme'

export const PREVIEWS_COUNT = 5
const ITEM_SIZE = 72
const ITEM_ROTATION_STEP = 6
const SEPARATOR_GAP = 10
const MOVE_MS = paced(300)
/** What the pile takes up, with its corners. */
const PILE_WIDTH = 112

interface PhotoStackProps {
  medias: readonly GalleryItem[]
  /** Told which one was pressed in the open row. */
  onPhotoPress: (media: GalleryItem, index: number) => void
  onViewabilityToggle?: (isOpen: boolean) => void
}

/** A home's first pictures as a small pile. A press lays them out in a row, with all the others. */
export function PhotoStack({medias, onPhotoPress, onViewabilityToggle}: PhotoStackProps) {
  const styles = useTheme().getCurrentThemeStyle(dynamicStyle)
  const [isOpen, setOpen] = useState(false)
  const [isWide, setWide] = useState(false)
  const shown = isOpen ? medias : medias.slice(0, PREVIEWS_COUNT)

  // What lies beside the pile takes its own touches again, once the row has come back.
  useEffect(() => {
    const timer = setTimeout(() => setWide(isOpen), isOpen ? 0 : MOVE_MS)
    return () => clearTimeout(timer)
  }, [isOpen])

  function toggle(opens: boolean) {
    setOpen(opens)
    onViewabilityToggle?.(opens)
  }

  const still = isOpen ? undefined : stillScroller
  return (
    <ScrollView
      horizontal
      {...still}
      showsHorizontalScrollIndicator={false}
      style={[still?.style, !isOpen && !isWide && styles.pile]}
      contentContainerStyle={styles.row}
    >
      {isOpen ? (
        <Touchable accessibilityLabel={t('close')} hitSlop={10} style={styles.dismiss} onPress={() => toggle(false)}>
          <IconConsumer name={CONSUMER_ICONS.CrossedSmallV2} style={{fontSize: 28}} />
        </Touchable>
      ) : null}
      {shown.map((media, index) => {
        const back = index * (ITEM_SIZE + SEPARATOR_GAP)
        const piled = [{translateX: -back}, {rotate: `${index * ITEM_ROTATION_STEP}deg`}, {scale: 1.1}]
        const apart = [{translateX: 0}, {rotate: '0deg'}, {scale: 1}]
        return (
          <TransitionView
            key={String(media.id ?? media.url)}
            transition={{transform: MOVE_MS}}
            // One press opens the pile, however many lie beneath.
            aria-hidden={!isOpen && index > 0}
            style={{zIndex: medias.length - index, transform: isOpen ? apart : piled}}
          >
            <Touchable
              id={`photo-stack-item-${index}`}
              accessibilityLabel={`${index + 1} / ${medias.length}`}
              tabIndex={isOpen || index === 0 ? 0 : -1}
              style={styles.item}
              onPress={() => (isOpen ? onPhotoPress(media, index) : toggle(true))}
            >
              <Thumbnail media={media} />
            </Touchable>
          </TransitionView>
        )
      })}
    </ScrollView>
  )
}

/** The small picture of something in the pile. What plays has none. */
export function thumbnailOf(media: GalleryItem) {
  if (media.mediaClass === MediaType.Video || media.mediaClass === MediaType.VirtualTour) return undefined
  return ('resizeUrl' in media ? media.resizeUrl?.['80X60'] : undefined) ?? media.url
}

function Thumbnail({media}: {media: GalleryItem}) {
  const styles = useTheme().getCurrentThemeStyle(dynamicStyle)
  const source = thumbnailOf(media)
  if (!source) {
    return (
      <View style={[styles.picture, styles.film]}>
        <IconConsumer name={CONSUMER_ICONS.Play} style={styles.play} />
      </View>
    )
  }
  return <Image source={source} contentFit="cover" cachePolicy="memory-disk" style={styles.picture} />
}

const dynamicStyle = createStyle(({colors}) => ({
  pile: {width: PILE_WIDTH},
  row: {alignItems: 'center', gap: SEPARATOR_GAP, padding: 16},
  dismiss: {
    alignItems: 'center',
    justifyContent: 'center',
    width: 36,
    height: 36,
    borderWidth: 1,
    borderRadius: 18,
    borderColor: colors.zv_border_active_primary_v2,
    backgroundColor: colors.zv_white,
  },
  item: {
    overflow: 'hidden',
    width: ITEM_SIZE,
    height: ITEM_SIZE,
    borderWidth: 2,
    borderRadius: 12,
    borderColor: colors.zv_white,
    backgroundColor: colors.zv_grey,
  },
  picture: {width: ITEM_SIZE, height: ITEM_SIZE},
  film: {alignItems: 'center', justifyContent: 'center', backgroundColor: '#000000'},
  play: {fontSize: 16, color: colors.zv_white},
}))
