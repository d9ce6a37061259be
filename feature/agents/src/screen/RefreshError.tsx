import {useAtomValue, useSetAtom} from 'jotai'
import {t} from '@/core/i18n/modular/t'
import {failureReason} from '@/core/result-views/failureReason'
import {Button} from '@/design-system/button/Button'
import {Modal} from '@/design-system/modal/Modal'
import {Text} from '@/design-system/text/Text'
import {RefreshAgentProfileAction, refreshActionAtom, refreshResultAtom} from '../state/results'
import {agentText} from '../texts/agentText'

/** The page stays as it was; the user learns why. */
export function RefreshError() {
  const refresh = useSetAtom(refreshActionAtom)
  const result = useAtomValue(refreshResultAtom)
  if (result?.status !== 'failure') return null
  return (
    <Modal position="center">
      <Modal.Header>
        <Modal.Header.Title>{agentText('refresh_error')}</Modal.Header.Title>
      </Modal.Header>
      <Modal.Body style={{gap: 16}}>
        <Text typography="body/s">{failureReason(result.exception)}</Text>
        <Button onPress={() => refresh(RefreshAgentProfileAction.Reset)}>
          <Button.Text>{t('common:ok')}</Button.Text>
        </Button>
      </Modal.Body>
    </Modal>
  )
}
