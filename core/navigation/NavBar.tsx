import {useNavigation} from '@react-navigation/native'
import type {ReactNode} from 'react'
import {StyleSheet, View, type ViewProps} from 'react-native'
import {sharedId} from '@/core/automation/sharedId'
import {HEADER_HEIGHT} from '@/core/navigation/barSizes'
import {TransitionView} from '@/design-system/internal/Transition'
import {Text} from '@/design-system/text/Text'
import {useHasLargeText} from '@/design-system/text/useHasLargeText'
import {useVandra} from '@/design-system/theme/useVandra'
import type {ColorToken} from '@/design-system/theme/VandraTheme'
import {paced} from '@/platform/pace'
import {BackButton} from './BackButton'

export const FADE_MS = paced(200)

export interface NavBarProps extends ViewProps {
  title?: string | null
  caption?: string
  /** The page has no other heading. */
  isHeading?: boolean
  /** In place of leaving the screen. */
  onBack?: () => void
  /** Of the way back. */
  backTestID?: string
  /** Over a picture there are only the buttons. */
  isOverPicture?: boolean
  /** Left free before its texts, for a picture that lies over it. */
  indent?: number
  /** Of its texts, on a ground that isn't the theme's. */
  ink?: ColorToken
  /** Actions on the right. */
  children?: ReactNode
}

/** The row of a header: the way back, if there is one, and what the page is called. */
export function NavBar({
  title,
  caption,
  isHeading = false,
  isOverPicture = false,
  indent,
  ink,
  onBack,
  backTestID,
  children,
  style,
  ...props
}: NavBarProps) {
  const navigation = useNavigation()
  const {spacing} = useVandra()
  // More of a long name is told beside the buttons.
  const size = useHasLargeText() ? 'label/m' : 'label/l'
  return (
    <View {...props} style={[styles.row, {paddingHorizontal: spacing('x4'), gap: spacing('x4')}, style]}>
      {(onBack || navigation.canGoBack()) && <BackButton onPress={onBack} testID={backTestID} />}
      <TransitionView
        transition={{opacity: FADE_MS}}
        hidden={isOverPicture}
        style={[styles.texts, {marginLeft: indent}, isOverPicture && styles.unseen]}
      >
        {title ? (
          <Text {...sharedId('nav-bar-title')} typography={size} color={ink} role={isHeading ? 'heading' : undefined} numberOfLines={1}>
            {title}
          </Text>
        ) : null}
        {caption ? (
          <Text typography="caption/xs" color={ink} numberOfLines={2}>
            {caption}
          </Text>
        ) : null}
      </TransitionView>
      {children}
    </View>
  )
}

const styles = StyleSheet.create({
  // Large texts keep off the status bar.
  row: {flexDirection: 'row', alignItems: 'center', minHeight: HEADER_HEIGHT, paddingVertical: 8},
  texts: {flex: 1},
  unseen: {opacity: 0},
})
