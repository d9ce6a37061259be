/*
 * Lists the options in a single group of the design system, with a divider above each row but the
 * first, so three options have two dividers. It takes the props of `RadioGroup` and can stand in
 * its place, though there each row is a group of its own. The selected code goes in as the group's
 * value and `onChange` is its change handler; an option without a description gets a radio without
 * text.
 */
import {Fragment} from 'react'
import {injectViewId} from '@/core/automation/injectViewId'
import {Divider} from '@/design-system/divider/Divider'
import {RadioGroup} from '@/design-system/selection/radio-group/RadioGroup'
import {Text} from '@/design-system/text/Text'
import {useVandra} from '@/design-system/theme/useVandra'
import {View} from '../../basics/view/View'
import type {RadioGroupProps} from './RadioGroup'

/** A `RadioGroup` in the look of the design system. */
export function RadioGroupV2({options, selectedOption, onChange, buttonStyle, containerOptions, id, disabled}: RadioGroupProps) {
  const {spacing} = useVandra()
  return (
    <View accessibilityRole="radiogroup" {...containerOptions}>
      <RadioGroup value={selectedOption?.code} onValueChange={onChange}>
        {options.map(({code, description}, row) => (
          <Fragment key={code}>
            {row > 0 ? <Divider /> : null}
            <RadioGroup.Radio
              value={code}
              disabled={disabled}
              style={[{alignItems: 'center', paddingVertical: spacing('x3')}, buttonStyle]}
              {...injectViewId(id?.[row])}
            >
              {description ? (
                <Text typography="body/s" style={{flex: 1}}>
                  {description}
                </Text>
              ) : null}
            </RadioGroup.Radio>
          </Fragment>
        ))}
      </RadioGroup>
    </View>
  )
}
