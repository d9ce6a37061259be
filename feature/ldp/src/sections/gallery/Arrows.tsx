import {StyleSheet} from 'react-native'
import {Carousel} from '@/design-system/carousel/Carousel'
import {useCarousel} from '@/design-system/carousel/CarouselContext'
import {hasMouse} from '@/platform/pointer'

/** Turns the pages for those who can't swipe. */
export function Arrows() {
  const {totalCount} = useCarousel()
  if (!hasMouse || totalCount < 2) return null
  return (['left', 'right'] as const).map(side => <Carousel.ArrowButton key={side} direction={side} style={[styles.arrow, {[side]: 12}]} />)
}

const styles = StyleSheet.create({arrow: {position: 'absolute', top: '50%', marginTop: -20}})
