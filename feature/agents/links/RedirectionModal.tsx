/*
 * Stands between a pressed link and the page it leads to. An address on one of the operator's own
 * domains is opened from an effect, without the sheet. For others the sheet names the host and
 * runs a countdown, at whose end the page opens unless the sheet was closed before. Both ways end
 * in open, which closes first and then hands the address to the platform.
 */
import {useEffect, useEffectEvent, useState} from 'react'
import {operatorSettings} from '@/core/config/operatorSettings'
import {CardSheet} from '@/core/sheets/CardSheet'
import {Button} from '@/design-system/button/Button'
import {ProgressBar} from '@/design-system/progress-bar/ProgressBar'
import {Text} from '@/design-system/text/Text'
import {linking} from '@/platform/linking'
import {agentText} from '../texts/agentText'
import {getDomain} from './getDomain'
import {matchesDomainPattern} from './matchesDomainPattern'

/**
 * One step is one percent, so the bar is full after about 100 × 30 ms = 3 seconds.
 */
const STEP_MS = 30

interface RedirectionModalProps {
  /** A web page. */
  url: string
  isVisible: boolean
  onClosePress: () => void
}

/** Whoever leaves for somebody else's page has three seconds to think better of it. Our own pages open at once. */
export function RedirectionModal({url, isVisible, onClosePress}: RedirectionModalProps) {
  const isOwn = operatorSettings.ownDomains.some(domain => matchesDomainPattern(getDomain(url), domain))
  function open() {
    onClosePress()
    linking.openURL(url).catch(() => {})
  }
  // Reads the newest props without being a dependency, so that a new onClosePress doesn't run the
  // effect again and open the page twice.
  const leave = useEffectEvent(open)
  useEffect(() => {
    if (isVisible && isOwn) leave()
  }, [isVisible, isOwn, url])

  return (
    <CardSheet
      isVisible={isVisible && !isOwn}
      title={agentText('event_redirection_title')}
      titleProps={{testID: 'event-redirection-modal-title'}}
      closeButtonProps={{testID: 'event-redirection-modal-button'}}
      onClosePress={onClosePress}
      style={{gap: 16}}
    >
      <Text typography="label/s">{getDomain(url)}</Text>
      <Text typography="body/s" testID="redirection-modal-text">
        {agentText('event_redirection_description')}
      </Text>
      {isVisible && <Countdown key={url} onOver={open} />}
      <Button type="secondary" testID="redirection-modal-close-button" onPress={onClosePress}>
        <Button.Text>{agentText('common.cancel')}</Button.Text>
      </Button>
    </CardSheet>
  )
}

function Countdown({onOver}: {onOver: () => void}) {
  const [percentage, setPercentage] = useState(0)
  const isOver = percentage === 100
  const end = useEffectEvent(onOver)
  useEffect(() => {
    // By now the change of isOver has cleared the interval, so the count stops at 100.
    if (isOver) return end()
    const timer = setInterval(() => setPercentage(passed => passed + 1), STEP_MS)
    return () => clearInterval(timer)
  }, [isOver])
  return <ProgressBar percentage={percentage} testID="redirection-modal-progress-bar" />
}
