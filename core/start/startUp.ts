import type {Container} from 'inversify'
import type {ComponentType} from 'react'
import {BuildProfile, buildProfileId} from '@/core/config/BuildProfile'
import {ensureInstallationId} from '@/core/config/installationId'
import {NonPersistentDatabase} from '@/core/storage/app/NonPersistentDatabase'
import {AppInitializer} from './initialisers/AppInitializer'

/** Each root is code of its own: only that of the running product is loaded. */
async function loadRoot(buildProfile: BuildProfile): Promise<ComponentType> {
  if (buildProfile === BuildProfile.Kelmora) return (await import('@/apps/kvt/src/KelmoraApp')).KelmoraApp
  return (await import('@/apps/zv/src/root/ZorvaniApp')).ZorvaniApp
}

/** The way from the first line of code to the app's root. After a failure the next attempt goes on where the last one ended. */
export function startUp(install: () => Container): () => Promise<ComponentType> {
  const installed = once(async () => {
    await ensureInstallationId()
    return install()
  })

  // The root's code is on its way meanwhile, but nothing of it is drawn before all change streams have their listeners.
  const initialized = once(async () => {
    const container = await installed()
    await container.get(NonPersistentDatabase).reset()
    await Promise.all(container.getAll(AppInitializer).map(initializer => initializer.initialize()))
  })

  return async () => {
    const container = await installed()
    const [root] = await Promise.all([loadRoot(container.get(buildProfileId)), initialized()])
    return root
  }
}

function once<Result>(step: () => Promise<Result>): () => Promise<Result> {
  let running: Promise<Result> | undefined
  return () => {
    running ??= step().catch((error: unknown) => {
      running = undefined
      throw error
    })
    return running
  }
}
