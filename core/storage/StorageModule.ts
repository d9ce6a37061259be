import {ContainerModule} from '@/core/container/Container'
import {KeyValueStore} from '@/platform/key-value'
import {NonPersistentDatabase} from './app/NonPersistentDatabase'
import {PersistentDatabase} from './persistent/PersistentDatabase'

export const StorageModule = new ContainerModule(({bind}) => {
  bind(KeyValueStore).toConstantValue(new KeyValueStore())
  bind(NonPersistentDatabase).toConstantValue(new NonPersistentDatabase('app'))
  bind(PersistentDatabase).toConstantValue(new PersistentDatabase('app.persistent'))
})
