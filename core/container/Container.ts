import {dependenciesOf, isSingleton, type Newable, type ServiceIdentifier} from './injectable'

interface Binding {
  make(): unknown
  isSingleton: boolean
  instance?: {value: unknown}
}

type Tokens<Services extends unknown[]> = {[Index in keyof Services]: ServiceIdentifier<Services[Index]>}

interface BindTo<Service> {
  to(target: Newable<Service>): void
  toSelf(): void
  toConstantValue(value: Service): void
  /** A value made from other services. */
  toResolvedValue<Services extends unknown[]>(
    make: (...services: Services) => Service,
    tokens: Tokens<Services>,
  ): {inSingletonScope(): void}
}

type Bind = <Service>(token: ServiceIdentifier<Service>) => BindTo<Service>

/** A package's part of the container. */
export class ContainerModule {
  constructor(readonly register: (container: {bind: Bind; rebind: Bind}) => void) {}
}

/** Makes objects with all that they need. A class needs no binding: it stands for itself. */
export class Container {
  private readonly bindings = new Map<ServiceIdentifier, Binding[]>()

  load(...modules: ContainerModule[]) {
    for (const module of modules) module.register(this)
  }

  /** One more service for the token. */
  readonly bind: Bind = token => this.binder(token, binding => this.bindings.set(token, [...(this.bindings.get(token) ?? []), binding]))

  /** Binds in place of what was bound before. */
  readonly rebind: Bind = token => this.binder(token, binding => this.bindings.set(token, [binding]))

  get<Service>(token: ServiceIdentifier<Service>): Service {
    const [binding = this.autobind(token)] = this.bindings.get(token) ?? []
    return this.resolve(binding) as Service
  }

  /** All services of a token, in the order of binding. */
  getAll<Service>(token: ServiceIdentifier<Service>): Service[] {
    return (this.bindings.get(token) ?? []).map(binding => this.resolve(binding) as Service)
  }

  private resolve(binding: Binding): unknown {
    if (!binding.isSingleton) return binding.make()
    binding.instance ??= {value: binding.make()}
    return binding.instance.value
  }

  private autobind(token: ServiceIdentifier): Binding {
    if (typeof token === 'symbol') throw new Error(`Nothing is bound to ${String(token)}`)
    const binding = this.bindingOf(token as Newable)
    this.bindings.set(token, [binding])
    return binding
  }

  private bindingOf(target: Newable): Binding {
    const make = () => new target(...dependenciesOf(target).map(({token, all}) => (all ? this.getAll(token) : this.get(token))))
    return {make, isSingleton: isSingleton(target)}
  }

  private binder<Service>(token: ServiceIdentifier<Service>, add: (binding: Binding) => void): BindTo<Service> {
    return {
      to: target => add(this.bindingOf(target)),
      toSelf: () => add(this.bindingOf(token as Newable<Service>)),
      toConstantValue: value => add({make: () => value, isSingleton: true}),
      toResolvedValue: (make, tokens) => {
        const services = () => (tokens as readonly ServiceIdentifier[]).map(each => this.get(each)) as Parameters<typeof make>
        const binding: Binding = {make: () => make(...services()), isSingleton: false}
        add(binding)
        return {inSingletonScope: () => void (binding.isSingleton = true)}
      },
    }
  }
}
