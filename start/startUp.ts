import type {ComponentType} from 'react'
import {attempt} from '@/core/async/attempt'
import {once} from '@/core/async/once'
import {ensureInstallationId} from '@/core/config/installationId'
import type {Container} from '@/core/container/Container'
import {blameConnection} from '@/core/network/blameConnection'
import {NonPersistentDatabase} from '@/core/storage/in-memory/NonPersistentDatabase'
import {loadTextFonts} from '@/design-system/fonts'
import {AppInitializer} from './initialisers/AppInitializer'
import {rootCode} from './rootCode'

async function loadRoot(initialized: Promise<void>): Promise<ComponentType> {
  const {open} = await rootCode()
  return open(initialized)
}

/** The way from the first line of code to the app's root. After a failure the next attempt goes on where the last one ended. */
export function startUp(install: () => Container): () => Promise<ComponentType> {
  const fonts = once(() => attempt(loadTextFonts))

  const initialized = once(async () => {
    await ensureInstallationId()
    const container = install()
    await container.get(NonPersistentDatabase).reset()
    await Promise.all(container.getAll(AppInitializer).map(initializer => initializer.initialize()))
  })

  // The root's code travels meanwhile, but nothing of it is drawn before all change streams have their listeners.
  return async () => {
    const [root] = await Promise.all([loadRoot(initialized()).catch(blameConnection), initialized(), fonts()])
    return root
  }
}
