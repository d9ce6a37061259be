import {useWindowDimensions} from 'react-native'
import {Spacer} from '../../basics/spacer/Spacer'
import {Text} from '../../basics/text/Text'
import {Touchable} from '../../basics/touchable/Touchable'
import {View} from '../../basics/view/View'
import {createStyle} from '../../styles/registry'
import {useTheme} from '../../styles/theme'
import {fitsInRow} from './fitsInRow'
import type {ContentProps} from './types'

export function Content({title, message, buttonList = [], id}: ContentProps) {
  const {colors, getCurrentThemeStyle} = useTheme()
  const styles = getCurrentThemeStyle(dynamicStyle)
  const {width} = useWindowDimensions()
  const inRow = fitsInRow(
    buttonList.map(button => button.title),
    width,
  )
  return (
    <View style={styles.container}>
      {title ? (
        <>
          <Text type={Text.types.Headline4} id={id?.titleId}>
            {title}
          </Text>
          <Spacer height={16} />
        </>
      ) : null}
      {message ? <Text id={id?.messageId}>{message}</Text> : null}
      {buttonList.length ? (
        <View style={[styles.buttons, inRow ? styles.row : styles.column]} id={id?.buttonContainerId}>
          {buttonList.map(button => (
            <Touchable key={button.title} id={button.id} onPress={() => button.onPress?.()} style={inRow && styles.inRow}>
              <Text type={Text.types.BodyTextBigBold} color={colors.zv_brand_primary_high}>
                {button.title}
              </Text>
            </Touchable>
          ))}
        </View>
      ) : null}
    </View>
  )
}

const dynamicStyle = createStyle(() => ({
  container: {padding: 24},
  buttons: {marginTop: 32},
  row: {flexDirection: 'row', justifyContent: 'flex-end', gap: 8},
  column: {alignItems: 'flex-end', gap: 24},
  inRow: {paddingHorizontal: 8},
}))
