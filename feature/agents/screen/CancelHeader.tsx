/*
 * Draws a page header from a navigator's options: the title as the page's heading, and beside it a
 * close button that goes back. Its height comes from its content and padding, not from a fixed
 * number, so a title of several lines makes it taller.
 */
import {StyleSheet} from 'react-native'
import {useSafeAreaInsets} from 'react-native-safe-area-context'
import {headerTop} from '@/core/navigation/barSizes'
import {IconButton} from '@/design-system/button/IconButton'
import {CrossedSmallDeleteRemoveFill} from '@/design-system/icons/CrossedSmallDeleteRemoveFill'
import {Surface} from '@/design-system/surface/Surface'
import {Text} from '@/design-system/text/Text'
import {useVandra} from '@/design-system/theme/useVandra'
import {agentText} from '../texts/agentText'

/**
 * The part of a navigator's header props that is read here.
 */
interface CancelHeaderProps {
  options: {title?: string}
  navigation: {goBack: () => void}
}

/** The header of a page whose title takes more than a line. */
export function CancelHeader({options: {title}, navigation}: CancelHeaderProps) {
  const {top} = useSafeAreaInsets()
  const {spacing} = useVandra()
  return (
    <Surface
      backgroundColor="surface"
      style={[
        styles.row,
        {paddingTop: headerTop(top) + spacing('x3'), paddingBottom: spacing('x3'), paddingHorizontal: spacing('x4'), gap: spacing('x4')},
      ]}
    >
      <Text typography="label/l" role="heading" aria-level={1} style={styles.title}>
        {title}
      </Text>
      <IconButton type="secondary" aria-label={agentText('close')} onPress={() => navigation.goBack()}>
        <CrossedSmallDeleteRemoveFill />
      </IconButton>
    </Surface>
  )
}

/**
 * The title takes the width that the button leaves, so it wraps instead of pushing the button out.
 */
const styles = StyleSheet.create({row: {flexDirection: 'row', alignItems: 'center'}, title: {flex: 1}})
