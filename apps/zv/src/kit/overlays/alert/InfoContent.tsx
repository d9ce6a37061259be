import {Divider} from '@/design-system/divider/Divider'
import {Text} from '../../basics/text/Text'
import {View} from '../../basics/view/View'
import {BlockButton} from '../../controls/buttons/BlockButton'
import {TextButton} from '../../controls/buttons/TextButton'
import {IconConsumer} from '../../icons/font/IconConsumer'
import {createStyle} from '../../styles/registry'
import {shadowStyles} from '../../styles/shared'
import {useTheme} from '../../styles/theme'
import type {InfoContentProps} from './types'

export function InfoContent({title, message, icon, buttonList = []}: InfoContentProps) {
  const styles = useTheme().getCurrentThemeStyle(dynamicStyle)
  return (
    <>
      {title ? (
        <Text type={Text.types.BodyTextBold} style={styles.title}>
          {title}
        </Text>
      ) : null}
      <Divider />
      <View style={styles.body}>
        {icon ? (
          <View style={styles.iconBox}>
            <IconConsumer name={icon} style={styles.icon} />
          </View>
        ) : null}
        {message ? (
          <Text type={Text.types.BodyTextSmallRegular} style={styles.message}>
            {message}
          </Text>
        ) : null}
      </View>
      {buttonList.length ? (
        <>
          <Divider />
          <View style={styles.buttons}>
            {buttonList.map((button, index) =>
              index === 0 ? (
                <BlockButton key={button.title} {...button} />
              ) : (
                <TextButton key={button.title} {...button} style={styles.textButton} textStyle={styles.message} />
              ),
            )}
          </View>
        </>
      ) : null}
    </>
  )
}

const dynamicStyle = createStyle(({colors}) => ({
  title: {textAlign: 'center', paddingVertical: 12},
  body: {paddingVertical: 24, paddingHorizontal: 12},
  iconBox: {
    ...shadowStyles(colors).mapShadow,
    alignSelf: 'center',
    marginBottom: 10,
    padding: 10,
    borderRadius: 8,
    borderWidth: 1,
    borderColor: colors.zv_grey_darker,
  },
  icon: {fontSize: 16},
  message: {textAlign: 'center'},
  buttons: {paddingVertical: 12, paddingHorizontal: 16, gap: 4},
  textButton: {alignSelf: 'stretch'},
}))
