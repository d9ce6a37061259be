import {useNavigation} from '@react-navigation/native'
import type {ReactNode} from 'react'
import {StyleSheet, View, type ViewProps} from 'react-native'
import {HEADER_HEIGHT} from '@/core/constants/layout'
import {RoundButton} from '@/design-system/button/RoundButton'
import {ArrowLeftOutline} from '@/design-system/icons/ArrowLeftOutline'
import {TransitionView} from '@/design-system/internal/Transition'
import {Text} from '@/design-system/text/Text'
import {useVandra} from '@/design-system/theme/useVandra'
import {listingText} from '../texts/listingText'
import {LdpScreenTestId} from '../testIds'

export const FADE_MS = 200

interface NavBarProps extends ViewProps {
  title?: string
  caption?: string
  /** Over a picture there are only the buttons. */
  isOverPicture?: boolean
  /** Actions on the right. */
  children?: ReactNode
}

export function NavBar({title, caption, isOverPicture = false, children, style, ...props}: NavBarProps) {
  const navigation = useNavigation()
  const {spacing} = useVandra()
  const row = {paddingHorizontal: spacing('x4'), paddingVertical: spacing('x3'), gap: spacing('x4')}
  return (
    <View {...props} style={[styles.row, row, style]}>
      {navigation.canGoBack() && (
        <RoundButton
          small
          appearance="light"
          aria-label={listingText('back')}
          testID={LdpScreenTestId.backButton}
          onPress={() => navigation.goBack()}
        >
          <ArrowLeftOutline />
        </RoundButton>
      )}
      <TransitionView transition={{opacity: FADE_MS}} hidden={isOverPicture} style={[styles.texts, isOverPicture && styles.unseen]}>
        {title ? (
          <Text typography="label/l" numberOfLines={1}>
            {title}
          </Text>
        ) : null}
        {caption ? (
          <Text typography="caption/xs" numberOfLines={1}>
            {caption}
          </Text>
        ) : null}
      </TransitionView>
      {children}
    </View>
  )
}

const styles = StyleSheet.create({
  row: {flexDirection: 'row', alignItems: 'center', minHeight: HEADER_HEIGHT},
  texts: {flex: 1},
  unseen: {opacity: 0},
})
