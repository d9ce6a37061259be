import {useState} from 'react'
import {StyleSheet, View} from 'react-native'
import {getFilterDropdownId} from '@/core/automation/filterIds'
import {injectViewId} from '@/core/automation/injectViewId'
import {t} from '@/core/i18n/older/t'
import {extractDigits, isRangeInputValid, thousandSeparator} from '@/core/text/numbers'
import {ChevronDownSmallFill} from '@/design-system/icons/ChevronDownSmallFill'
import {DefaultSurfaceForeground} from '@/design-system/surface/DefaultSurfaceForeground'
import {Surface} from '@/design-system/surface/Surface'
import {TextField} from '@/design-system/text-field/TextField'
import {Unit} from '@/design-system/text-field/Unit'
import {Text} from '@/design-system/text/Text'
import {useHasLargeText} from '@/design-system/text/useHasLargeText'
import {useVandra} from '@/design-system/theme/useVandra'
import {SelectionListModal} from '../../overlays/bottom-sheet/SelectionListModal'

const NO_LIMIT = '-1'

interface Side {
  /** Names the side in automation ids. */
  id: string
  /** Of its text field, in place of that of its list with a suffix. */
  fieldId?: string
  value?: number
  options: readonly {code: string; description: string}[]
  onChange: (value?: string) => void
}

interface MultiInputWithModalProps {
  title: string
  /** A currency, in front of both values. */
  prefix?: string
  /** A unit, behind them. */
  suffix?: string
  minimum: Side
  maximum: Side
  /** Years aren't grouped in thousands. */
  isPlain?: boolean
}

/** A range to type, or to pick from common values. */
export function MultiInputWithModal({title, minimum, maximum, ...look}: MultiInputWithModalProps) {
  const {spacing} = useVandra()
  const isValid = isRangeInputValid(minimum.value, maximum.value)
  const attribute = title.toLowerCase()
  return (
    <View style={{gap: spacing('x2')}}>
      <View style={[styles.sides, {gap: spacing('x3')}]}>
        <Limit {...look} {...minimum} label={t('min', {attribute})} whenOpen={t('no_min')} isValid={isValid} />
        <Limit {...look} {...maximum} label={t('max', {attribute})} whenOpen={t('no_max')} isValid={isValid} />
      </View>
      {isValid ? null : (
        <Text role="alert" typography="caption/xs" color="text/error/primary">
          {t('error_min_value')}
        </Text>
      )}
    </View>
  )
}

interface LimitProps extends Side, Pick<MultiInputWithModalProps, 'prefix' | 'suffix' | 'isPlain'> {
  label: string
  whenOpen: string
  isValid: boolean
}

function Limit({id, fieldId, value, options, onChange, prefix, suffix, isPlain, label, whenOpen, isValid}: LimitProps) {
  const {spacing} = useVandra()
  const hasLargeText = useHasLargeText()
  // The list is made when it is first wanted.
  const [isListOpen, setListOpen] = useState<boolean>()
  const dropdownId = getFilterDropdownId(id)
  const text = (isPlain ? value?.toString() : thousandSeparator(value)) ?? ''

  return (
    <TextField error={!isValid} style={hasLargeText ? styles.row : styles.side}>
      <TextField.InputLayout style={{paddingEnd: 0}}>
        {prefix ? <Unit>{prefix}</Unit> : null}
        <TextField.InputLayout.Input
          value={text}
          aria-label={label}
          placeholder={whenOpen}
          keyboardType="number-pad"
          returnKeyType="done"
          // A limit of nothing is none.
          onChangeText={typed => onChange(extractDigits(typed).replace(/^0+/, '') || undefined)}
          {...injectViewId(fieldId ?? (dropdownId && `${dropdownId}-input`))}
        />
        {suffix ? <Unit>{suffix}</Unit> : null}
        <Surface.Pressable
          role="button"
          aria-label={t('common_values', {name: label})}
          aria-haspopup="dialog"
          foregroundColor={DefaultSurfaceForeground}
          borderTopEndRadius="full"
          borderBottomEndRadius="full"
          style={{paddingHorizontal: spacing('x2')}}
          onPress={() => setListOpen(true)}
          {...injectViewId(dropdownId)}
        >
          <TextField.InputLayout.Icon>
            <ChevronDownSmallFill />
          </TextField.InputLayout.Icon>
        </Surface.Pressable>
      </TextField.InputLayout>
      {isListOpen === undefined ? null : (
        <SelectionListModal
          fieldId={id}
          title={label}
          visibility={isListOpen}
          options={[{code: NO_LIMIT, description: t('filter_any')}, ...options]}
          selectedOption={value?.toString() ?? NO_LIMIT}
          onHideRequest={() => setListOpen(false)}
          onPressItem={code => {
            setListOpen(false)
            onChange(code === NO_LIMIT ? undefined : code)
          }}
        />
      )}
    </TextField>
  )
}

const styles = StyleSheet.create({
  sides: {flexDirection: 'row', flexWrap: 'wrap'},
  side: {flex: 1, flexBasis: 0},
  row: {width: '100%'},
})
