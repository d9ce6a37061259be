import {cloneElement, isValidElement, type ReactElement, type ReactNode} from 'react'

/** The caller's icon, redrawn with the size and colour of the place it stands in. */
export function copyIcon(icon: ReactNode, props: object, error = 'children must be an Svg'): ReactElement {
  if (!isValidElement(icon)) throw new Error(error)
  return cloneElement(icon, props)
}
