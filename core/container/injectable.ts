/** What can be asked for: a class, or a symbol that stands for a value. */
export type ServiceIdentifier<Service = unknown> = symbol | AbstractNewable<Service>
export type Newable<Service = unknown> = new (...args: any[]) => Service
type AbstractNewable<Service> = abstract new (...args: any[]) => Service

interface Dependency {
  token: ServiceIdentifier
  /** Everything that is bound to the token. */
  all: boolean
}

const singletons = new WeakSet<object>()
const dependencies = new WeakMap<object, Dependency[]>()

/** Marks classes that the container makes: one for the whole app, or a new one for each request. */
export function injectable(scope: 'Singleton' | 'Transient' = 'Transient') {
  return (target: Newable) => {
    if (scope === 'Singleton') singletons.add(target)
  }
}

const parameter = (token: ServiceIdentifier, all: boolean) => (target: object, _key: string | symbol | undefined, index: number) => {
  const known = dependencies.get(target) ?? []
  known[index] = {token, all}
  dependencies.set(target, known)
}

/** Names what a constructor parameter is to be given. */
export const inject = (token: ServiceIdentifier) => parameter(token, false)
/** The parameter is given a list of everything bound to the token, in the order of binding. */
export const multiInject = (token: ServiceIdentifier) => parameter(token, true)

export const isSingleton = (target: object) => singletons.has(target)

/** A class without a constructor of its own has that of the class it extends. */
export function dependenciesOf(target: Newable): readonly Dependency[] {
  let owner: object | null = target
  while (owner && !dependencies.has(owner)) owner = Object.getPrototypeOf(owner)
  const found = (owner && dependencies.get(owner)) ?? []
  if (target.length > found.length || found.includes(undefined as never))
    throw new Error(`${target.name}: a constructor parameter lacks @inject`)
  return found
}
