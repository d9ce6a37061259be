// Lets Node run the app's modules as they are: "@/" is the root, "@zv/" the main app, and endings are left out.
import {existsSync} from 'node:fs'
import {registerHooks} from 'node:module'

const root = new URL('../../', import.meta.url)

registerHooks({
  resolve(name, context, next) {
    const path = name.replace(/^@(zv|kvt)\//, '@/apps/$1/src/')
    const target = path.startsWith('@/')
      ? new URL(path.slice(2), root)
      : name.startsWith('.')
        ? new URL(name, context.parentURL)
        : undefined
    const file = target && ['.web.ts', '.ts', '/index.web.ts', '/index.ts'].map(ending => new URL(target.href + ending)).find(existsSync)
    return next(file?.href ?? name, context)
  },
})
