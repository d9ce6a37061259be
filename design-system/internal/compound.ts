import type {ComponentType} from 'react'
import {withStaticProperties} from '../theme/withStaticProperties'

type Named = {displayName?: string}

function nameParts(name: string, component: Named) {
  component.displayName ??= name
  for (const [key, part] of Object.entries(component)) {
    // Parts start with a capital letter; hooks and React's own fields don't.
    if (/^[A-Z]/.test(key)) nameParts(`${name}.${key}`, part as Named)
  }
}

/** `withStaticProperties` that also names the root and all its parts: "Button", "Button.Text". */
export function compound<Root extends ComponentType<any>, Parts extends object>(name: string, root: Root, parts: Parts) {
  const component = withStaticProperties(root, parts)
  nameParts(name, component)
  return component
}
