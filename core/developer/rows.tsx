import type {ReactNode} from 'react'
import {Pressable, StyleSheet, View} from 'react-native'
import {useSafeAreaInsets} from 'react-native-safe-area-context'
import {injectViewId} from '@/core/automation/injectViewId'
import {MultiChips} from '@/design-system/selection/chips/MultiChips'
import {SingleChips} from '@/design-system/selection/chips/SingleChips'
import {Switch} from '@/design-system/selection/switch/Switch'
import {Surface} from '@/design-system/surface/Surface'
import {InputField, type InputFieldProps} from '@/design-system/text-field/InputField'
import {Text} from '@/design-system/text/Text'

interface Labelled {
  label: string
  hint?: string
  id?: string
}

const Words = ({label, hint}: Labelled) => (
  <>
    <Text typography="body/s">{label}</Text>
    {hint ? (
      <Text typography="body/xs" color="text/active/secondary">
        {hint}
      </Text>
    ) : null}
  </>
)

/** A row that opens or does something. */
export const Press = ({label, hint, id, value, onPress}: Labelled & {value?: string; onPress: () => unknown}) => (
  <Pressable {...injectViewId(id)} role="button" style={styles.press} onPress={() => void onPress()}>
    <View style={styles.words}>
      <Words label={label} hint={hint} />
    </View>
    {value ? (
      <Text typography="label/s" color="text/active/secondary">
        {value}
      </Text>
    ) : null}
  </Pressable>
)

export const Toggle = ({label, hint, id, isOn, onChange}: Labelled & {isOn: boolean; onChange: (isOn: boolean) => unknown}) => (
  <Switch checked={isOn} onCheckedChange={before => void onChange(!before)} {...injectViewId(id)}>
    <Switch.Label>{label}</Switch.Label>
    {hint ? <Switch.SecondaryText>{hint}</Switch.SecondaryText> : null}
  </Switch>
)

interface ChoiceProps<Value> extends Labelled {
  value: Value
  options: readonly (readonly [value: Value, name: string])[]
  onChange: (value: Value) => unknown
}

/** One of a few. */
export function Choice<Value extends string | number>({value, options, onChange, ...labelled}: ChoiceProps<Value>) {
  return (
    <View style={styles.choice}>
      <Words {...labelled} />
      <View role="radiogroup" aria-label={labelled.label} style={styles.chips}>
        <SingleChips value={value} onSelectionChange={change => void onChange(change.value)}>
          {options.map(([one, name]) => (
            <SingleChips.View key={one} value={one} {...injectViewId(labelled.id && `${labelled.id}-${one}`)}>
              <SingleChips.View.Label>{name}</SingleChips.View.Label>
            </SingleChips.View>
          ))}
        </SingleChips>
      </View>
    </View>
  )
}

interface ChoicesProps {
  label: string
  chosen: readonly string[]
  options: readonly string[]
  onChange: (chosen: string[]) => unknown
}

/** Any of many. */
export const Choices = ({label, chosen, options, onChange}: ChoicesProps) => (
  <View role="group" aria-label={label} style={styles.chips}>
    {options.map(name => {
      const isChosen = chosen.includes(name)
      return (
        <MultiChips
          key={name}
          checked={isChosen}
          onSelectionChange={() => void onChange(isChosen ? chosen.filter(one => one !== name) : [...chosen, name])}
        >
          <MultiChips.Label>{name}</MultiChips.Label>
        </MultiChips>
      )
    })}
  </View>
)

/** Something typed that is no prose. */
export const Typed = ({id, ...input}: InputFieldProps) => (
  <InputField autoCapitalize="none" autoCorrect={false} containerStyle={styles.typed} {...injectViewId(id)} {...input} />
)

/** What a page leads to, always in reach. */
export function Foot({children}: {children: ReactNode}) {
  const {bottom} = useSafeAreaInsets()
  return (
    <Surface backgroundColor="surface" borderColor="border/active/secondary" style={[styles.foot, {paddingBottom: bottom + 16}]}>
      {children}
    </Surface>
  )
}

export const Note = ({id, children}: {id?: string; children: ReactNode}) => (
  <Text typography="body/xs" color="text/active/secondary" style={styles.note} {...injectViewId(id)}>
    {children}
  </Text>
)

const styles = StyleSheet.create({
  press: {flexDirection: 'row', alignItems: 'center', gap: 12, minHeight: 48, paddingHorizontal: 12, paddingVertical: 10},
  words: {flex: 1},
  choice: {gap: 2, padding: 12},
  chips: {flexDirection: 'row', flexWrap: 'wrap', gap: 8, paddingTop: 8},
  typed: {padding: 12},
  foot: {padding: 16, borderTopWidth: 1},
  note: {padding: 12},
})
