/*
 * Registers services by implementation type and makes them on demand, together with what they
 * need. AddService files an entity under its own type and under the abstractions it binds to. A
 * question goes from a Scope to Resolve, which looks up the bindings, reuses or creates instances
 * by lifetime, and is called again by Create for constructor parameters. ChooseConstructor and
 * CheckParameters settle beforehand which constructor can be filled, and find circles.
 */
#include "foundation/ioc/ServiceContainer.h"

#include <algorithm>

namespace Modules::Trellis::Ioc {

namespace {

bool IsExclusive(const ServiceBinding& binding) {
    return binding.Options == ServiceBindingOptions::Exclusive;
}

}

ServiceContainer::ServiceContainer(ServiceContainerOptions options) : _options(options) {}

// Nothing is stored unless all of it can be.
void ServiceContainer::AddService(const ServiceDescriptor& descriptor) {
    const std::lock_guard lock(_mutex);
    ThrowIfDisposed();
    if (_implementations.contains(descriptor.ImplementationType))
        throw std::logic_error("Unable to add a new service of type '" + descriptor.Name +
                               "'. The service container already contains a service with the same type.");
    for (const ServiceBinding& binding : descriptor.Bindings)
        CheckBinding(descriptor, binding);
    // Bindings point to this entity, so it must stay at its heap address until RemoveService has
    // erased them.
    ServiceEntity& entity =
        *(_implementations[descriptor.ImplementationType] = std::make_unique<ServiceEntity>(descriptor));
    for (const ServiceBinding& binding : descriptor.Bindings)
        _bindings[binding.Type].push_back({&entity, binding});
}

// Judges a new binding against those of services added earlier. After a Default binding another
// Default passes but an Exclusive throws; after an Exclusive one both throw.
void ServiceContainer::CheckBinding(const ServiceDescriptor& descriptor,
                                    const ServiceBinding& binding) const {
    const auto found = _bindings.find(binding.Type);
    // RemoveService can leave an empty list behind, which counts as free.
    if (found == _bindings.end() || found->second.empty())
        return;
    if (IsExclusive(found->second.back().binding))
        throw std::logic_error("Unable to make a binding between a service of type '" + descriptor.Name +
                               "' and a service abstraction of type '" + binding.Name +
                               "' because the abstraction is already reserved by another service and marked "
                               "as exclusive.");
    if (IsExclusive(binding))
        throw std::logic_error("Unable to make an exclusive binding between a service of type '" +
                               descriptor.Name + "' and a service abstraction of type '" + binding.Name +
                               "' because the abstraction is already reserved by other services.");
}

bool ServiceContainer::RemoveService(std::type_index implementationType) {
    const std::lock_guard lock(_mutex);
    ThrowIfDisposed();
    const auto found = _implementations.find(implementationType);
    if (found == _implementations.end())
        return false;
    // The bindings go first, while the entity they are compared with still exists; erasing it
    // earlier would leave them dangling.
    for (auto& [type, services] : _bindings)
        std::erase_if(services, [&](const Bound& bound) { return bound.entity == found->second.get(); });
    _implementations.erase(found);
    return true;
}

int ServiceContainer::GetCount() const {
    const std::lock_guard lock(_mutex);
    return int(_implementations.size());
}

// The scope refers to this container and locks its mutex when it ends, so it has to end first.
std::unique_ptr<ServiceContainer::Scope> ServiceContainer::CreateScope() {
    ThrowIfDisposed();
    return std::make_unique<Scope>(*this);
}

std::vector<Service> ServiceContainer::Resolve(std::type_index type, Scope& scope, bool onlyLast) {
    // Held until everything is made, so two threads cannot both create the same singleton. A
    // factory may ask its scope again on this thread, which the recursive mutex permits.
    const std::lock_guard lock(_mutex);
    ThrowIfDisposed();
    std::vector<Service> services;
    if (const auto found = _bindings.find(type); found != _bindings.end()) {
        // Copied because a factory may add a service meanwhile, and a growing list can move its
        // elements.
        const std::vector<Bound> all = found->second;
        // Of three bindings onlyLast takes just index 2; otherwise 0, 1 and 2 are resolved.
        // Without bindings the loop does not run.
        for (std::size_t i = onlyLast && !all.empty() ? all.size() - 1 : 0; i < all.size(); ++i)
            services.push_back(all[i].binding.Cast(Resolve(*all[i].entity, scope)));
    }
    return services;
}

Service ServiceContainer::Resolve(ServiceEntity& entity, Scope& scope) {
    const ServiceDescriptor& descriptor = entity.descriptor;
    if (descriptor.ImplementationInstance)
        return descriptor.ImplementationInstance;
    if (descriptor.Lifetime == ServiceLifetime::Transient) {
        Service service = Create(entity, scope);
        if (_options.CaptureDisposableTransientServices)
            scope._disposables.push_back(service);
        return service;
    }
    // A singleton is made in the root scope whoever asks, so scoped services that it needs come
    // from there too, not from a shorter scope.
    Scope& owner = descriptor.Lifetime == ServiceLifetime::Singleton ? _rootScope : scope;
    if (const auto known = owner._resolvedServices.find(descriptor.ImplementationType);
        known != owner._resolvedServices.end())
        return known->second;
    Service service = Create(entity, owner);
    // Create has already stored the new services that this one needs, so Dispose, which pops from
    // the back, releases it before them.
    owner._disposables.push_back(service);
    return owner._resolvedServices[descriptor.ImplementationType] = service;
}

Service ServiceContainer::Create(ServiceEntity& entity, Scope& scope) {
    if (entity.descriptor.ImplementationFactory)
        return entity.descriptor.ImplementationFactory(scope);
    if (!entity.constructor) {
        Chain chain;
        ChooseConstructor(entity, chain);
    }
    ServiceConstructor::Arguments arguments;
    // One list per parameter, in declared order, since call reads them by index. A missing service
    // gives an empty list.
    for (const ServiceConstructor::Parameter& parameter : entity.constructor->parameters)
        arguments.push_back(Resolve(parameter.type, scope, !parameter.isCollection));
    return entity.constructor->call(arguments);
}

// The one with most parameters wins, as long as it has all that the others ask for.
void ServiceContainer::ChooseConstructor(ServiceEntity& entity, Chain& chain) {
    const ServiceDescriptor& descriptor = entity.descriptor;
    if (descriptor.Constructors.empty())
        throw std::logic_error("A suitable constructor for type '" + descriptor.Name +
                               "' could not be located. Ensure the type is concrete and services are "
                               "registered for all parameters of a public constructor.");
    // Meeting an entity again before its choice is finished means a circle. If A needs B and B
    // needs A, the message lists A, B and A again.
    if (std::ranges::find(chain, &entity) != chain.end()) {
        std::string message =
            "A circular dependency was detected for the service of type '" + descriptor.Name + "'.\n";
        for (const ServiceEntity* link : chain)
            message += link->descriptor.Name + " ->\n";
        throw std::logic_error(message + descriptor.Name);
    }
    chain.push_back(&entity);
    std::vector<const ServiceConstructor*> constructors;
    for (const ServiceConstructor& constructor : descriptor.Constructors)
        constructors.push_back(&constructor);
    std::ranges::stable_sort(constructors, std::greater(),
                             [](const auto* constructor) { return constructor->parameters.size(); });
    const ServiceConstructor* chosen = nullptr;
    for (const ServiceConstructor* constructor : constructors) {
        if (!CheckParameters(*constructor, chain))
            continue;
        const auto isTaken = [&](const auto& parameter) {
            return std::ranges::find(chosen->parameters, parameter) != chosen->parameters.end();
        };
        // With (A, B) chosen, a usable (B) is passed over as a subset, while a usable (C) throws,
        // because neither covers the other.
        if (!chosen)
            chosen = constructor;
        else if (!std::ranges::all_of(constructor->parameters, isTaken))
            throw std::logic_error("Unable to activate type '" + descriptor.Name +
                                   "'. The following constructors are ambiguous:\n" + chosen->text + "\n" +
                                   constructor->text);
    }
    if (!chosen)
        throw std::logic_error("No constructor for type '" + descriptor.Name +
                               "' can be instantiated using services from the service container and default "
                               "values.");
    chain.pop_back();
    // Points into the entity's own copy of the descriptor, so its Constructors must not change
    // afterwards.
    entity.constructor = chosen;
}

/// Whether there is something for each of them. Looks into their own constructors too, to find circles.
bool ServiceContainer::CheckParameters(const ServiceConstructor& constructor, Chain& chain) {
    for (const ServiceConstructor::Parameter& parameter : constructor.parameters) {
        const auto found = _bindings.find(parameter.type);
        const std::vector<Bound> services = found == _bindings.end() ? std::vector<Bound>() : found->second;
        if (services.empty() && !_options.AllowToInjectDefaults)
            return false;
        // Covers the same bindings that Resolve will use: all for a collection, otherwise just the
        // last.
        for (std::size_t i = parameter.isCollection || services.empty() ? 0 : services.size() - 1;
             i < services.size(); ++i) {
            ServiceEntity& entity = *services[i].entity;
            // Instances and factories need no constructor, and one already chosen has been through
            // this check. A needed service without a usable constructor throws here instead of
            // returning false.
            if (!entity.constructor && !entity.descriptor.ImplementationInstance &&
                !entity.descriptor.ImplementationFactory)
                ChooseConstructor(entity, chain);
        }
    }
    return true;
}

void ServiceContainer::ThrowIfDisposed() const {
    if (_isDisposed)
        throw std::logic_error("IServiceContainer was disposed");
}

// The root scope locks the same mutex again. Other scopes keep their instances until they end, but
// can resolve nothing more.
void ServiceContainer::Dispose() {
    const std::lock_guard lock(_mutex);
    _isDisposed = true;
    _rootScope.Dispose();
}

Service ServiceContainer::Scope::GetService(std::type_index type) {
    const std::vector<Service> services = _isDisposed
                                              ? throw std::logic_error("IServiceProvider was disposed")
                                              : _container.Resolve(type, *this, true);
    return services.empty() ? nullptr : services.back();
}

std::vector<Service> ServiceContainer::Scope::GetServices(std::type_index type) {
    if (_isDisposed)
        throw std::logic_error("IServiceProvider was disposed");
    return _container.Resolve(type, *this, false);
}

void ServiceContainer::Scope::Dispose() {
    const std::lock_guard lock(_container._mutex);
    _isDisposed = true;
    // The map lets go first, so that each pop_back drops the scope's own last reference and
    // services end in reverse order of creation, unless somebody else still holds them.
    _resolvedServices.clear();
    while (!_disposables.empty())
        _disposables.pop_back();
}

}
