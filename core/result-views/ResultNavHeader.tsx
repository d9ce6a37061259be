import {useNavigation} from '@react-navigation/native'
import {View} from 'react-native'
import {useSafeAreaInsets} from 'react-native-safe-area-context'
import {HEADER_HEIGHT, headerTop} from '@/core/constants/layout'
import {RoundButton} from '@/design-system/button/RoundButton'
import {ArrowLeftOutline} from '@/design-system/icons/ArrowLeftOutline'
import {Text} from '@/design-system/text/Text'
import {useVandra} from '@/design-system/theme/useVandra'
import {failureTexts} from './failureTexts'

/** The way back while a screen loads or has failed. The first screen of a navigator has none. */
export function ResultNavHeader({title}: {title?: string}) {
  const navigation = useNavigation()
  const {top} = useSafeAreaInsets()
  const {spacing} = useVandra()
  if (!navigation.canGoBack()) return null
  const row = {
    flexDirection: 'row',
    alignItems: 'center',
    minHeight: HEADER_HEIGHT,
    marginTop: headerTop(top),
    paddingHorizontal: spacing('x4'),
    gap: spacing('x4'),
  } as const
  return (
    <View style={row}>
      <RoundButton small appearance="light" aria-label={failureTexts().back} onPress={() => navigation.goBack()}>
        <ArrowLeftOutline />
      </RoundButton>
      {title ? (
        <Text typography="label/l" numberOfLines={1} ellipsizeMode="tail" style={{flex: 1}}>
          {title}
        </Text>
      ) : null}
    </View>
  )
}
