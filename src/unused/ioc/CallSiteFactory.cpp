/*
 * Decides how a service is created and wraps that decision in its lifetime. An existing instance
 * comes first, then a factory function, then a constructor. Choosing a constructor asks the engine
 * for the descriptions of the parameters' services, with the same chain passed along. That chain
 * holds the services whose constructors are being chosen at the moment, so meeting one of them
 * again reveals a circle.
 */
#include "unused/ioc/CallSiteFactory.h"

#include "unused/ioc/ServiceProviderEngine.h"

#include <algorithm>

namespace Modules::Trellis::Ioc {

void CallSiteChain::Add(const ServiceEntity& service) {
    // Compares addresses and not names, so each service must be the same object whenever it is
    // met.
    if (std::ranges::find(_services, &service) == _services.end()) {
        _services.push_back(&service);
        return;
    }
    std::string message =
        "A circular dependency was detected for the service of type '" + service.Name + "'.\n";
    // Lists the way back to the repeated service: if A needs B and B needs A, the lines are "A
    // ->", "B ->" and "A".
    for (const ServiceEntity* link : _services)
        message += link->Name + " ->\n";
    throw std::logic_error(message + service.Name);
}

void CallSiteChain::Remove(const ServiceEntity& service) {
    std::erase(_services, &service);
}

// An instance is returned without a lifetime around it, so the resolver neither caches it nor
// captures it for disposal. A factory function is not examined for the services it needs, and so
// doesn't enter the chain.
CallSitePointer CallSiteFactory::CreateCallSite(const ServiceEntity& entity, CallSiteChain& chain) const {
    if (entity.ImplementationInstance)
        return std::make_unique<ConstantCallSite>(entity.ImplementationInstance);
    return ApplyLifetime(entity.ImplementationFactory
                             ? std::make_unique<FactoryCallSite>(entity.ImplementationFactory)
                             : CreateConstructorCallSite(entity, chain),
                         entity);
}

CallSitePointer CallSiteFactory::ApplyLifetime(CallSitePointer callSite, const ServiceEntity& entity) {
    switch (entity.Lifetime) {
        case ServiceLifetime::Singleton:
            // The key is the implementation type, so entities that share it also share the cached
            // instance.
            return std::make_unique<SingletonCallSite>(std::move(callSite), entity.ImplementationType);
        case ServiceLifetime::Scoped:
            return std::make_unique<ScopedCallSite>(std::move(callSite), entity.ImplementationType);
        case ServiceLifetime::Transient:
            return std::make_unique<TransientCallSite>(std::move(callSite));
    }
    // Reached if the lifetime holds none of the three values above.
    throw std::out_of_range("descriptorLifetime");
}

CallSitePointer CallSiteFactory::CreateConstructorCallSite(const ServiceEntity& entity,
                                                           CallSiteChain& chain) const {
    if (entity.Constructors.empty())
        throw std::logic_error("A suitable constructor for type '" + entity.Name +
                               "' could not be located. Ensure the type is concrete and services are "
                               "registered for all parameters of a public constructor.");
    // Without parameters there is nothing to look up, so neither the chain nor a choice is needed.
    if (entity.Constructors.size() == 1 && entity.Constructors.front().parameters.empty())
        return std::make_unique<ActivatorCallSite>(entity.Constructors.front());
    // The service is in the chain only while its parameters are examined. If it stayed there, two
    // services that both need a third would look like a circle.
    chain.Add(entity);
    const ServiceConstructor& constructor = ChooseConstructor(entity, chain);
    chain.Remove(entity);
    return std::make_unique<ConstructorCallSite>(constructor);
}

// Takes the constructor with most parameters. Throws if another possible one has a parameter that this one
// lacks.
const ServiceConstructor& CallSiteFactory::ChooseConstructor(const ServiceEntity& entity,
                                                             CallSiteChain& chain) const {
    std::vector<const ServiceConstructor*> constructors;
    for (const ServiceConstructor& constructor : entity.Constructors)
        constructors.push_back(&constructor);
    // Puts the longest parameter list first: 1, 3 and 2 parameters become 3, 2 and 1. Constructors
    // of equal length keep their order.
    std::ranges::stable_sort(constructors, std::greater(),
                             [](const auto* constructor) { return constructor->parameters.size(); });
    const ServiceConstructor* chosen = nullptr;
    for (const ServiceConstructor* constructor : constructors) {
        // Constructors that can't be supplied are skipped before the comparison, so they never
        // cause ambiguity.
        if (!HasServicesFor(*constructor, chain))
            continue;
        // Only called once a constructor is chosen, because it reads chosen. With (A, B) chosen,
        // (A) is accepted, but (C) is ambiguous.
        const auto isTaken = [&](const auto& parameter) {
            return std::ranges::find(chosen->parameters, parameter) != chosen->parameters.end();
        };
        if (!chosen)
            chosen = constructor;
        else if (!std::ranges::all_of(constructor->parameters, isTaken))
            throw std::logic_error("Unable to activate type '" + entity.Name +
                                   "'. The following constructors are ambiguous:\n" + chosen->text + "\n" +
                                   constructor->text);
    }
    if (!chosen)
        throw std::logic_error("No constructor for type '" + entity.Name +
                               "' can be instantiated using services from the service container and default "
                               "values.");
    // Refers to an element of entity.Constructors, not to the local list of pointers.
    return *chosen;
}

bool CallSiteFactory::HasServicesFor(const ServiceConstructor& constructor, CallSiteChain& chain) const {
    return std::ranges::all_of(
        constructor.parameters,
        [&](const auto& parameter) {
            // The check comes first, so that circles are found even if defaults are allowed.
            // all_of stops at the first parameter that fails, and the services of later ones are
            // then not prepared.
            return CheckCircularDependency(parameter, chain) || _engine.GetOptions().AllowToInjectDefaults;
        });
}

/// Despite its name, returns whether there are services for the parameter. Also prepares their ICallSites,
/// and throws if the services need each other in a circle.
bool CallSiteFactory::CheckCircularDependency(const ServiceConstructor::Parameter& parameter,
                                              CallSiteChain& chain) const {
    const ServiceEntityCollection& services = _engine.GetServiceEntityCollection(parameter.type);
    // A collection needs all services of its type, a single parameter only the last one: with 3
    // services, i starts at 2. With none, max keeps i at 0 and the loop doesn't run.
    for (int i = parameter.isCollection ? 0 : std::max(services.GetCount() - 1, 0); i < services.GetCount();
         ++i)
        _engine.GetServiceCallSite(services[i], chain);
    return !services.IsEmpty();
}

}
