import {InputAccessoryView as PlatformInputAccessoryView} from 'react-native'
import {Text} from '../../basics/text/Text'
import {Touchable} from '../../basics/touchable/Touchable'
import {View} from '../../basics/view/View'
import {createStyle} from '../../styles/registry'
import {useTheme} from '../../styles/theme'

export interface InputAccessory {
  nativeId: string
  title: string
  onPress: () => void
}

/** A bar with one button above the keys, for the inputs that name its id. */
export function InputAccessoryView({nativeId, title, onPress}: InputAccessory) {
  const {colors, getCurrentThemeStyle} = useTheme()
  return (
    <PlatformInputAccessoryView nativeID={nativeId}>
      <View style={getCurrentThemeStyle(dynamicStyle).bar}>
        <Touchable onPress={onPress}>
          <Text type={Text.types.BodyTextBigBold} color={colors.zv_ios_blue}>
            {title}
          </Text>
        </Touchable>
      </View>
    </PlatformInputAccessoryView>
  )
}

const dynamicStyle = createStyle(({colors}) => ({
  bar: {
    height: 40,
    flexDirection: 'row',
    alignItems: 'center',
    justifyContent: 'flex-end',
    paddingHorizontal: 16,
    borderTopWidth: 1,
    borderTopColor: colors.zv_grey,
    backgroundColor: colors.zv_grey_lighter,
  },
}))
