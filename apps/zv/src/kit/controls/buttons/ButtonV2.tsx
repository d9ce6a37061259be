/*
 * Sets up `PlainButton` as a one-line button at least 40 high, with the light appearance if asked
 * for and the secondary type if not.
 */
import type {StyleProp, TextStyle} from 'react-native'
import {PlainButton, type PlainButtonProps} from './PlainButton'

interface ButtonV2Props extends Omit<PlainButtonProps, 'titleStyle'> {
  /** White, for tooltips. */
  type?: 'light'
  /** A small one is as wide as its title. */
  size?: 'small' | 'full'
  textStyle?: StyleProp<TextStyle>
}

/**
 * The full size sets no `alignSelf`, which leaves the width to the parent's layout.
 */
export const ButtonV2 = ({type, size = 'small', style, textStyle, ...props}: ButtonV2Props) => (
  <PlainButton
    {...(type ? {appearance: type} : {type: 'secondary'})}
    size="medium"
    height={40}
    numberOfLines={1}
    titleStyle={textStyle}
    style={[size === 'small' && {alignSelf: 'baseline'}, style]}
    {...props}
  />
)
