import {StyleSheet, View} from 'react-native'
import type {GalleryItem} from '../../../listing-card/listing/galleryMedia'
import {GalleryImage} from './GalleryImage'
import {GalleryPages} from './GalleryPages'
import {stillOf} from './mediaSource'

export interface GalleryProps {
  medias: GalleryItem[]
  coverImageUrl?: string
  aspectRatio?: '4:3' | '16:9'
  /** False shows one still picture. */
  isCarouselVisible?: boolean
  /** The card that has the reader's attention: only there pages move by themselves. */
  isFocusedCard?: boolean
  autoPlay?: boolean
  /** Milliseconds. */
  autoPlayInterval?: number
  /** The page, where the caller keeps it. */
  index?: number
  onIndexChange?: (page: number) => void
  /** Of the mark on videos and tours. */
  id?: string
}

/** The pictures of a card, as wide as their place. */
export function Gallery({medias, coverImageUrl, aspectRatio, isCarouselVisible = true, ...pages}: GalleryProps) {
  return (
    <View style={aspectRatio === '4:3' ? styles.photo : styles.wide}>
      {isCarouselVisible && medias.length > 1 ? (
        <GalleryPages medias={medias} coverImageUrl={coverImageUrl} {...pages} />
      ) : (
        <GalleryImage source={coverImageUrl ?? (medias[0] && stillOf(medias[0]))} />
      )}
    </View>
  )
}

const styles = StyleSheet.create({photo: {aspectRatio: 4 / 3}, wide: {aspectRatio: 16 / 9}})
