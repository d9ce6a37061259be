/*
 * Lets people say what a place is to them, with one chip for each kind and a text field when they
 * pick the last one. The value belongs to the caller: every press and every letter sends a whole
 * new `SavedName` through `onChange`. `isNamed` tells the page around it whether that value can be
 * saved.
 */
import {type ComponentRef, useEffect, useRef} from 'react'
import {StyleSheet, type TextInput, View} from 'react-native'
import {sharedId} from '@/core/automation/sharedId'
import {Chip} from '@/design-system/chip/Chip'
import {TextField} from '@/design-system/text-field/TextField'
import {Text} from '@/design-system/text/Text'
import {useVandra} from '@/design-system/theme/useVandra'
import {LocationType} from '../savedPlaceTypes'
import type {Say} from '../texts/placesTexts'

const LONGEST_NAME = 50

/**
 * The order is that of the chips on screen, and the index is part of each chip's test id, so
 * moving an entry changes both.
 */
const kinds: {code: LocationType; label: 'work' | 'school' | 'friends_and_family' | 'other'}[] = [
  {code: LocationType.Work, label: 'work'},
  {code: LocationType.School, label: 'school'},
  {code: LocationType.Family, label: 'friends_and_family'},
  {code: LocationType.Others, label: 'other'},
]

/**
 * No `type` means that nothing has been picked yet; no chip is active then, and `isNamed` is
 * false.
 */
export interface SavedName {
  type?: LocationType
  name: string
}

/**
 * Work is enough by itself, whatever the name. Others needs a name with more than spaces: '  '
 * fails, 'Gym' passes.
 */
export const isNamed = ({type, name}: SavedName) => Boolean(type && (type !== LocationType.Others || name.trim()))

interface SavePlaceAsProps {
  say: Say
  value: SavedName
  onChange: (value: SavedName) => void
}

/** What the place is to the user: one of a few kinds, or a name of their own. */
export function SavePlaceAs({say, value, onChange}: SavePlaceAsProps) {
  const {spacing} = useVandra()
  return (
    <View style={{gap: spacing('x3')}}>
      <Text typography="label/m" role="heading" aria-level={2} {...sharedId('locationTypeTitle')}>
        {say('save_location_as')}
      </Text>
      <View style={[styles.chips, {gap: spacing('x2')}]}>
        {kinds.map(({code, label}, index) => {
          // A chip sets type and name together. Going from Others with 'Gym' to Work replaces
          // 'Gym' with the translated label, while a press on Others leaves the name as it is.
          const isSelected = code === value.type
          return (
            <Chip
              key={code}
              active={isSelected}
              {...sharedId(`locationTypeOption-${index}-${isSelected ? 'selected' : ''}`)}
              onPress={() => onChange({type: code, name: code === LocationType.Others ? value.name : say(label)})}
            >
              <Chip.Text>{say(label)}</Chip.Text>
            </Chip>
          )
        })}
      </View>
      {value.type === LocationType.Others && <NameField say={say} name={value.name} onChange={name => onChange({...value, name})} />}
    </View>
  )
}

/**
 * A component of its own, so that it mounts whenever Others is picked and its effect runs anew
 * each time.
 */
function NameField({say, name, onChange}: {say: Say; name: string; onChange: (name: string) => void}) {
  const input = useRef<ComponentRef<typeof TextInput>>(null)
  // Once per mount: the cursor goes into the field right after the chip is pressed, and later
  // letters don't trigger it again.
  useEffect(() => input.current?.focus(), [])
  return (
    <TextField maxLength={LONGEST_NAME} currentLength={name.length}>
      <TextField.TitleLayout>
        <TextField.TitleLayout.Title>{say('name')}</TextField.TitleLayout.Title>
      </TextField.TitleLayout>
      <TextField.InputLayout>
        <TextField.InputLayout.Input
          ref={input}
          aria-label={say('name')}
          {...sharedId('locationNameField')}
          value={name}
          onChangeText={onChange}
        />
      </TextField.InputLayout>
      <TextField.HelperLayout>
        <TextField.HelperLayout.HelpText>
          {say('character_count_remaining', {count: LONGEST_NAME - name.trim().length})}
        </TextField.HelperLayout.HelpText>
      </TextField.HelperLayout>
    </TextField>
  )
}

const styles = StyleSheet.create({chips: {flexDirection: 'row', flexWrap: 'wrap'}})
