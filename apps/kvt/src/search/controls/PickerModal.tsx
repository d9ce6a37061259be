import {useState} from 'react'
import {StyleSheet} from 'react-native'
import {CardSheet} from '@/core/sheets/CardSheet'
import {Icon} from '@/design-system/icon/Icon'
import {ChevronDownSmallOutline} from '@/design-system/icons/ChevronDownSmallOutline'
import {PlatformPressable} from '@/design-system/internal/PlatformPressable'
import {RadioGroup} from '@/design-system/selection/radio-group/RadioGroup'
import {Text} from '@/design-system/text/Text'
import {textsFrom} from '@kvt/base/texts'
import type {Range} from '../FiltersModel'

const t = textsFrom({
  min: '{{title}}: from',
  max: '{{title}}: up to',
  button_min: 'From',
  button_max: 'Up to',
  none_min: 'No minimum',
  none_max: 'No maximum',
})

interface PickerModalProps {
  title: string
  rangeType: 'min' | 'max'
  data: readonly number[]
  range: Range<number>
  /** What a range is called. */
  format: (range: Range<number>) => string | undefined
  onChange: (range: Range<number>) => void
}

/** The range with another end. Whoever wants more than the most, or less than the least, has them changed over. */
export function withBound({min = null, max = null}: Range<number>, rangeType: 'min' | 'max', value: number | null): Range<number> {
  const [low, high] = rangeType === 'min' ? [value, max] : [min, value]
  return value && low && high && low > high ? {min: high, max: low} : {min: low, max: high}
}

/** Opens all the steps that one end of a range can stand at: not everybody hits one with a slider. */
export function PickerModal({title, rangeType, data, range, format, onChange}: PickerModalProps) {
  const [isOpen, setOpen] = useState<boolean>()
  const none = t(`none_${rangeType}`)
  const nameOf = (value?: number | null) => (value && format({[rangeType]: value})) || none
  const bound = range[rangeType]
  const heading = t(rangeType, {title})
  return (
    <>
      <PlatformPressable
        role="button"
        aria-label={`${heading}. ${nameOf(bound)}`}
        aria-haspopup="dialog"
        style={styles.button}
        onPress={() => setOpen(true)}
      >
        <Text typography="body/xs">{t(`button_${rangeType}`)}</Text>
        <Icon icon={ChevronDownSmallOutline} width={16} height={16} />
      </PlatformPressable>
      {isOpen !== undefined && (
        <CardSheet isVisible={isOpen} title={heading} onClosePress={() => setOpen(false)}>
          <RadioGroup
            value={String(bound ?? '')}
            onValueChange={(value: string) => {
              setOpen(false)
              onChange(withBound(range, rangeType, Number(value) || null))
            }}
          >
            {['', ...data.map(String)].map(value => (
              <RadioGroup.Radio key={value} value={value}>
                <RadioGroup.Radio.Label>{nameOf(Number(value))}</RadioGroup.Radio.Label>
              </RadioGroup.Radio>
            ))}
          </RadioGroup>
        </CardSheet>
      )}
    </>
  )
}

const styles = StyleSheet.create({button: {flexDirection: 'row', alignItems: 'center', gap: 4, minHeight: 44}})
