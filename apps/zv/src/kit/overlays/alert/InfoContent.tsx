import {StyleSheet, View} from 'react-native'
import {Divider} from '@/design-system/divider/Divider'
import {Modal} from '@/design-system/modal/Modal'
import {Text} from '@/design-system/text/Text'
import {BlockButton} from '../../controls/buttons/BlockButton'
import {TextButton} from '../../controls/buttons/TextButton'
import {IconConsumer} from '../../icons/font/IconConsumer'
import {useTheme} from '../../styles/theme'
import type {InfoContentProps} from './types'

/** Explains something, with a sign for it. The first button stands out. */
export function InfoContent({title, message, icon, buttonList = []}: InfoContentProps) {
  const {colors} = useTheme()
  return (
    <Modal.Body style={styles.body}>
      {title ? (
        <>
          <Text role="heading" typography="label/l" style={styles.centred}>
            {title}
          </Text>
          <Divider />
        </>
      ) : null}
      {icon ? (
        <View style={[styles.frame, {borderColor: colors.zv_grey_darker}]}>
          <IconConsumer name={icon} style={{fontSize: 16, color: colors.zv_black}} />
        </View>
      ) : null}
      {message ? (
        <Text typography="body/s" style={styles.centred}>
          {message}
        </Text>
      ) : null}
      {buttonList.length ? (
        <View style={styles.buttons}>
          {buttonList.map((button, index) =>
            index === 0 ? (
              <BlockButton key={button.title} {...button} />
            ) : (
              <TextButton key={button.title} {...button} style={styles.further} />
            ),
          )}
        </View>
      ) : null}
    </Modal.Body>
  )
}

const styles = StyleSheet.create({
  body: {gap: 16, padding: 20},
  centred: {textAlign: 'center'},
  frame: {alignSelf: 'center', padding: 10, borderWidth: 1, borderRadius: 8},
  buttons: {gap: 4},
  further: {alignSelf: 'stretch'},
})
