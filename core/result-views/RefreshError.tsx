import {useIsFocused} from '@react-navigation/native'
import {type Atom, useAtomValue} from 'jotai'
import {t} from '@/core/i18n/modular/t'
import type {Result} from '@/core/network/Result'
import {Button} from '@/design-system/button/Button'
import {Modal} from '@/design-system/modal/Modal'
import {Text} from '@/design-system/text/Text'
import {failureReason} from './failureReason'

interface RefreshErrorProps {
  atom: Atom<Result<unknown> | undefined>
  title: string
  onDismiss: () => void
}

/** A page that could not be refreshed stays as it was; the user learns why. */
export function RefreshError({atom, title, onDismiss}: RefreshErrorProps) {
  const result = useAtomValue(atom)
  // It would open over whatever page has come since.
  const isFocused = useIsFocused()
  if (result?.status !== 'failure' || !isFocused) return null
  return (
    <Modal position="center">
      <Modal.Header>
        <Modal.Header.Title>{title}</Modal.Header.Title>
      </Modal.Header>
      <Modal.Body style={{gap: 16}}>
        <Text typography="body/s">{failureReason(result.exception)}</Text>
        <Button onPress={onDismiss}>
          <Button.Text>{t('common:ok')}</Button.Text>
        </Button>
      </Modal.Body>
    </Modal>
  )
}
