/*
 * Pairs an info button with a sheet that holds the explanation. One local flag joins them: a press
 * on the button sets it, and the sheet's close callback clears it. The title heads the sheet and
 * also completes the button's spoken label, since the button itself shows just an icon.
 */
import {useState} from 'react'
import {CardSheet} from '@/core/sheets/CardSheet'
import {RoundButton} from '@/design-system/button/RoundButton'
import {InfoCircleTooltipOutline} from '@/design-system/icons/InfoCircleTooltipOutline'
import {Text} from '@/design-system/text/Text'
import type {Say} from '../texts/insightTexts'

interface ComparisonToolTipProps {
  /** Of the comparison. */
  title: string
  tooltipText: string
  say: Say
}

/** Explains the figures of a comparison to whoever asks. */
export function ComparisonToolTip({title, tooltipText, say}: ComparisonToolTipProps) {
  const [isOpen, setOpen] = useState(false)
  return (
    <>
      <RoundButton small type="tertiary" aria-label={say('price_insights.about', {title})} onPress={() => setOpen(true)}>
        <InfoCircleTooltipOutline />
      </RoundButton>
      <CardSheet isVisible={isOpen} title={title} onClosePress={() => setOpen(false)}>
        <Text typography="body/s">{tooltipText}</Text>
      </CardSheet>
    </>
  )
}
