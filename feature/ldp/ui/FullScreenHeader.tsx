/*
 * Draws a bar with a back button and a title; closing is left to the owner through `onBack`.
 */
import {StyleSheet, View} from 'react-native'
import {useSafeAreaInsets} from 'react-native-safe-area-context'
import {BackButton} from '@/core/navigation/BackButton'
import {HEADER_HEIGHT, headerTop} from '@/core/navigation/barSizes'
import {Text} from '@/design-system/text/Text'
import {useVandra} from '@/design-system/theme/useVandra'

/** Names what covers the page, and leads back to it. */
export function FullScreenHeader({title, onBack}: {title: string; onBack: () => void}) {
  const {top} = useSafeAreaInsets()
  const {spacing} = useVandra()
  // The top margin is added outside the bar's height. That height is a minimum, so a title that
  // wraps or is set in large type makes the bar grow instead of being cut.
  const place = {marginTop: headerTop(top), minHeight: HEADER_HEIGHT, paddingHorizontal: spacing('x4'), gap: spacing('x4')}
  return (
    <View style={[styles.header, place]}>
      <BackButton onPress={onBack} />
      <Text typography="label/l" role="heading">
        {title}
      </Text>
    </View>
  )
}

/**
 * The padding counts towards the minimum height.
 */
const styles = StyleSheet.create({header: {flexDirection: 'row', alignItems: 'center', paddingVertical: 8}})
