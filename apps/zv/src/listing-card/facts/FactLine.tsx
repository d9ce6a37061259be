import {Children, Fragment, type ReactNode} from 'react'
import type {StyleProp, ViewStyle} from 'react-native'
import {View} from '../../kit/base/view/View'
import {DividerDot} from '../../kit/display/dividers/DividerDot'
import {useTheme} from '../../kit/styles/theme'
import {factStyles} from './factStyles'

interface FactLineProps {
  id?: string
  dividerStyle?: StyleProp<ViewStyle>
  /** Those that say nothing must be null: a dot stands between each two others. */
  children: ReactNode
}

export function FactLine({id, dividerStyle, children}: FactLineProps) {
  const styles = useTheme().getCurrentThemeStyle(factStyles)
  const facts = Children.toArray(children)
  if (!facts.length) return null
  return (
    <View id={id} style={styles.row}>
      {facts.map((fact, at) => (
        <Fragment key={at}>
          {at > 0 && <DividerDot style={dividerStyle} />}
          {fact}
        </Fragment>
      ))}
    </View>
  )
}
