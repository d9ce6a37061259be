import {lazy, Suspense, useState} from 'react'
import {StyleSheet, View} from 'react-native'
import {usePictureLimit} from '@/core/pictures/usePictureLimit'
import {useVandra} from '@/design-system/theme/useVandra'
import {GalleryImage} from '@zv/listing-card/pictures/GalleryImage'
import {stillOf} from '@zv/listing-card/pictures/mediaSource'
import {PictureCarousel, type PictureCarouselProps} from '@zv/listing-card/pictures/PictureCarousel'
import {isCoverVideo} from './coverVideo'
import {DotIndicator} from './DotIndicator'

const CoverVideo = lazy(async () => ({default: (await import('./CoverVideo')).CoverVideo}))

interface GalleryProps extends Omit<PictureCarouselProps, 'isAwake' | 'renderPage' | 'children'> {
  aspectRatio?: '4:3' | '16:9'
  /** False shows one still picture. */
  isCarouselVisible?: boolean
  /** The card that has the reader's attention: only there pages and videos move by themselves. */
  isFocusedCard?: boolean
  autoPlay?: boolean
  /** Milliseconds. */
  autoPlayInterval?: number
  coverVideoAutoPlay?: boolean
}

/** The pictures of a result, as wide as their place. */
export function Gallery({
  aspectRatio,
  isCarouselVisible = true,
  isFocusedCard = false,
  autoPlay = false,
  autoPlayInterval = 3000,
  coverVideoAutoPlay = false,
  ...pictures
}: GalleryProps) {
  const {color} = useVandra()
  const limit = usePictureLimit()
  const [hasVideoEnded, setVideoEnded] = useState(false)
  const {medias, coverImageUrl} = pictures
  const playsVideo = isFocusedCard && coverVideoAutoPlay && !hasVideoEnded

  return (
    // Less room where there is nothing to see.
    <View style={[aspectRatio === '4:3' && (medias.length || coverImageUrl) ? styles.photo : styles.wide, limit]}>
      {isCarouselVisible && medias.length > 1 ? (
        <PictureCarousel
          {...pictures}
          isAwake={isFocusedCard}
          renderPage={(media, {isInSight, moveOn}) =>
            playsVideo && isCoverVideo(media) ? (
              <>
                <GalleryImage source={stillOf(media, coverImageUrl)} />
                <Suspense>
                  <CoverVideo
                    item={media}
                    shouldPauseVideo={!isInSight}
                    handleVideoEnd={() => {
                      setVideoEnded(true)
                      moveOn()
                    }}
                  />
                </Suspense>
              </>
            ) : null
          }
        >
          {({page, count, isTaken, isReady, moveOn}) => (
            <View style={styles.dots}>
              <DotIndicator
                curPage={page}
                maxPage={count}
                activeDotColor={color('icon/active/tertiary')}
                inactiveDotColor={color('icon/inactive/tertiary')}
                loopEnabled={autoPlay && isFocusedCard && isReady && !(playsVideo && isCoverVideo(medias[page]))}
                wasLoopInterrupted={isTaken}
                autoPlayInterval={autoPlayInterval}
                onAutoPlayAnimationFinished={moveOn}
              />
            </View>
          )}
        </PictureCarousel>
      ) : (
        <GalleryImage source={coverImageUrl ?? (medias[0] && stillOf(medias[0]))} />
      )}
    </View>
  )
}

const styles = StyleSheet.create({
  photo: {aspectRatio: 4 / 3},
  wide: {aspectRatio: 16 / 9},
  dots: {position: 'absolute', right: 0, bottom: 12, left: 0, alignItems: 'center', pointerEvents: 'none'},
})
