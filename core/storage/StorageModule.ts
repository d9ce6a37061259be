import {ContainerModule} from '@/core/container/Container'
import {keyValueStore, KeyValueStore} from '@/platform/key-value'
import {databases} from './databases'
import {NonPersistentDatabase} from './in-memory/NonPersistentDatabase'
import {PersistentDatabase} from './persistent/PersistentDatabase'

export const StorageModule = new ContainerModule(({bind}) => {
  bind(KeyValueStore).toConstantValue(keyValueStore)
  bind(NonPersistentDatabase).toConstantValue(databases.app)
  bind(PersistentDatabase).toConstantValue(databases.persistent)
})
