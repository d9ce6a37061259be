import type {ComponentType} from 'react'

/** A component with its parts as properties: `Button.Text`. One root may serve several families, so it is copied, not changed. */
export function withStaticProperties<Root extends ComponentType<any>, Parts extends object>(root: Root, parts: Parts) {
  const copy = typeof root === 'function' ? (props: unknown) => (root as (props: unknown) => unknown)(props) : {...(root as object)}
  return Object.assign(copy, parts) as unknown as Root & Parts & {displayName?: string}
}
