/*
 * Draws a header that lies over the page instead of taking room in it. The back button and the
 * actions stay in sight, while the ground, title and caption fade together, depending on whether
 * the header is over a picture. The caller decides when that changes; the header keeps no state.
 */
import {useNavigation} from '@react-navigation/native'
import type {ReactNode} from 'react'
import {StyleSheet, View} from 'react-native'
import {useSafeAreaInsets} from 'react-native-safe-area-context'
import {HEADER_HEIGHT, headerTop} from '@/core/constants/layout'
import {failureTexts} from '@/core/result-views/failureTexts'
import {RoundButton} from '@/design-system/button/RoundButton'
import {ArrowLeftOutline} from '@/design-system/icons/ArrowLeftOutline'
import {TransitionView} from '@/design-system/internal/Transition'
import {Surface} from '@/design-system/surface/Surface'
import {Text} from '@/design-system/text/Text'
import {useVandra} from '@/design-system/theme/useVandra'

interface PageHeaderProps {
  title?: string | null
  caption?: string
  /** Over a picture there are only the buttons. */
  isOverPicture?: boolean
  /** Actions on the right. */
  children?: ReactNode
}

/**
 * Kept outside the component so that both fading parts share one object, the same on each render.
 */
const fading = {opacity: 200}

/** Lies over the top of a listing's page. */
export function PageHeader({title, caption, isOverPicture = false, children}: PageHeaderProps) {
  const navigation = useNavigation()
  const {top} = useSafeAreaInsets()
  const {spacing} = useVandra()
  // False when the header has left the picture, which a style array ignores.
  const seen = isOverPicture && styles.unseen
  return (
    <View style={[styles.header, {paddingTop: headerTop(top)}]}>
      <TransitionView transition={fading} hidden={isOverPicture} style={[StyleSheet.absoluteFill, seen]}>
        <Surface backgroundColor="surface" elevation="soft/down/small" style={styles.ground} />
      </TransitionView>
      <View style={[styles.row, {gap: spacing('x4'), paddingHorizontal: spacing('x4')}]}>
        <RoundButton small appearance="light" aria-label={failureTexts().back} onPress={navigation.goBack}>
          <ArrowLeftOutline />
        </RoundButton>
        <TransitionView transition={fading} hidden={isOverPicture} style={[styles.texts, seen]}>
          <Text typography="label/l" numberOfLines={1}>
            {title}
          </Text>
          {caption ? (
            <Text typography="caption/xs" numberOfLines={1}>
              {caption}
            </Text>
          ) : null}
        </TransitionView>
        {children}
      </View>
    </View>
  )
}

/**
 * Touches that hit neither a button nor the shown texts pass through the header and row to the
 * page below. Hidden texts keep their flexible width, so the actions stay at the right edge; they
 * also stop taking touches, as opacity alone wouldn't do that.
 */
const styles = StyleSheet.create({
  header: {position: 'absolute', zIndex: 1, top: 0, left: 0, right: 0, pointerEvents: 'box-none'},
  ground: {flex: 1},
  row: {flexDirection: 'row', alignItems: 'center', minHeight: HEADER_HEIGHT, pointerEvents: 'box-none'},
  texts: {flex: 1},
  unseen: {opacity: 0, pointerEvents: 'none'},
})
