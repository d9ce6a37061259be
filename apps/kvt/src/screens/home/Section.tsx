/*
 * Provides the frame for parts of the home page: a heading with an optional link, and a row of
 * cards that scrolls sideways. A section leaves the side padding to its children, so content can
 * reach the screen's edges.
 */
import type {ComponentRef, ReactNode, Ref} from 'react'
import {ScrollView, StyleSheet, View} from 'react-native'
import {PlatformPressable} from '@/design-system/internal/PlatformPressable'
import {Text} from '@/design-system/text/Text'
import {t} from './texts'

interface SectionProps {
  /**
   * Also read out as part of the link's label, which tells apart several links with the same words
   * on one page.
   */
  title: string
  /** Where there is more than the section shows. */
  onShowAll?: () => void
  children: ReactNode
}

/** A part of the home page under its title. */
export const Section = ({title, onShowAll, children}: SectionProps) => (
  <View style={styles.section}>
    <View style={styles.top}>
      <Text role="heading" aria-level={2} typography="label/l" style={styles.title}>
        {title}
      </Text>
      {onShowAll && (
        <PlatformPressable role="link" aria-label={`${t('show_all')}: ${title}`} hitSlop={12} onPress={onShowAll}>
          <Text typography="label/s" color="text/focus/primary">
            {t('show_all')}
          </Text>
        </PlatformPressable>
      )}
    </View>
    {children}
  </View>
)

/**
 * From one card's start to the next is its width plus this gap: 184 + 12 = 196 for a
 * `ListingTile`.
 */
export const CARD_GAP = 12

/** Cards side by side, some of them beyond the edge. */
export const CardRow = ({ref, children}: {ref?: Ref<ComponentRef<typeof ScrollView>>; children: ReactNode}) => (
  <ScrollView ref={ref} horizontal showsHorizontalScrollIndicator={false} contentContainerStyle={styles.cards}>
    {children}
  </ScrollView>
)

/**
 * The 16 at the sides of `cards` lies inside the scrolled content: the first card lines up with
 * the title, yet cards pass right to the screen's edge.
 */
const styles = StyleSheet.create({
  section: {paddingTop: 28, gap: 12},
  top: {flexDirection: 'row', alignItems: 'center', gap: 12, paddingHorizontal: 16},
  title: {flex: 1},
  cards: {gap: CARD_GAP, paddingHorizontal: 16},
})
