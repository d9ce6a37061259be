import {StyleSheet, View} from 'react-native'
import {CarouselArrow} from './CarouselArrow'

interface CarouselArrowsProps {
  page: number
  count: number
  onPress: (page: number) => void
}

/** Arrows for a mouse, which can't swipe. Keyboards and screen readers find all pictures on the listing's page. */
export const CarouselArrows = ({page, count, onPress}: CarouselArrowsProps) => (
  <View style={styles.arrows} aria-hidden>
    <CarouselArrow direction="left" disabled={page === 0} tabIndex={-1} onPress={() => onPress(page - 1)} />
    <CarouselArrow disabled={page === count - 1} tabIndex={-1} onPress={() => onPress(page + 1)} />
  </View>
)

const styles = StyleSheet.create({arrows: {...StyleSheet.absoluteFill, pointerEvents: 'box-none'}})
