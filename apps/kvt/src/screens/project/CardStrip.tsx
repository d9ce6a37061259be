import type {ReactNode} from 'react'
import {type DimensionValue, ScrollView, StyleSheet, useWindowDimensions} from 'react-native'
import {Card} from '@/design-system/card/Card'
import {useVandra} from '@/design-system/theme/useVandra'
import {MediaPicture} from '@kvt/kit/MediaPicture'
import type {Media} from '@kvt/listings/Listing'

interface CardStripProps<Item> {
  items: readonly Item[]
  keyOf: (item: Item) => string
  pictureOf: (item: Item) => Media | null | undefined
  /** A card without one is no button. */
  onPress?: (item: Item) => void
  /** Below the picture. */
  children: (item: Item) => ReactNode
}

/** Cards side by side, one to a page; the next one looks in from the side. */
export function CardStrip<Item>({items, keyOf, pictureOf, onPress, children}: CardStripProps<Item>) {
  const {spacing} = useVandra()
  const {width} = useWindowDimensions()
  const [edge, gap] = [spacing('x4'), spacing('x2')]
  const cardWidth = width - 2 * edge - (items.length > 1 ? edge : 0)
  return (
    <ScrollView
      horizontal
      showsHorizontalScrollIndicator={false}
      decelerationRate="fast"
      snapToInterval={cardWidth + gap}
      style={{marginHorizontal: -edge}}
      contentContainerStyle={{gap, paddingHorizontal: edge}}
    >
      {items.map(item => {
        const media = pictureOf(item)
        const style = [styles.card, {width: cardWidth as DimensionValue}]
        const content = (
          <>
            {media ? <MediaPicture media={media} isLarge style={styles.picture} /> : null}
            {children(item)}
          </>
        )
        return onPress ? (
          <Card.Pressable key={keyOf(item)} role="link" style={style} onPress={() => onPress(item)}>
            {content}
          </Card.Pressable>
        ) : (
          <Card key={keyOf(item)} style={style}>
            {content}
          </Card>
        )
      })}
    </ScrollView>
  )
}

const styles = StyleSheet.create({card: {overflow: 'hidden'}, picture: {aspectRatio: 2.37}})
