import {Fragment} from 'react'
import {StyleSheet, View} from 'react-native'
import {injectGroupId, injectViewId} from '@/core/automation/injectViewId'
import {ContentAction} from '@/core/sheets/ContentAction'
import {Divider} from '@/design-system/divider/Divider'
import {Answers} from '@/design-system/modal/Answers'
import {Modal} from '@/design-system/modal/Modal'
import {answerOf} from './answerOf'
import type {VandraContentProps} from './types'

export function VandraContent({
  title,
  withCloseButton,
  onClosePress,
  children,
  buttonList = [],
  buttonAlignment = 'column',
  id,
}: VandraContentProps) {
  const answers = buttonList.map(answerOf)
  return (
    <>
      <Modal.Header>
        <Modal.Header.Title {...injectViewId(id?.titleId)}>{title}</Modal.Header.Title>
        {withCloseButton ? <Modal.Header.Button onPress={() => onClosePress?.()} {...injectViewId(id?.cancelButtonId)} /> : null}
      </Modal.Header>
      <Modal.Body style={styles.body} {...injectGroupId(id?.containerId)}>
        {children}
        {buttonAlignment === 'row' && answers.length ? (
          <>
            <Divider style={styles.line} />
            <Answers answers={answers} style={styles.row} />
          </>
        ) : null}
        {buttonAlignment === 'column' ? (
          <View style={styles.column}>
            {answers.map(({icon, disabled, ...answer}, index) => (
              <Fragment key={answer.title}>
                {index > 0 ? <Divider /> : null}
                <ContentAction {...answer} prefixIcon={icon} isDisabled={disabled} />
              </Fragment>
            ))}
          </View>
        ) : null}
      </Modal.Body>
    </>
  )
}

const styles = StyleSheet.create({
  body: {padding: 0},
  line: {marginTop: 16},
  row: {padding: 16},
  column: {paddingHorizontal: 16},
})
