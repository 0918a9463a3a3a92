#pragma once

#include "unused/ioc/CallSite.h"

namespace Modules::Trellis::Ioc {

class ServiceProviderEngine;
struct ServiceEntity;

/// The services that are being examined, each of which needs the next. Finds circular dependencies.
class CallSiteChain {
public:
    /// Throws if the service is already in the chain, since it then depends on itself.
    void Add(const ServiceEntity& service);
    void Remove(const ServiceEntity& service);

private:
    std::vector<const ServiceEntity*> _services;
};

/// Finds out how to create the services of a container.
class CallSiteFactory {
public:
    explicit CallSiteFactory(ServiceProviderEngine& engine) : _engine(engine) {}

    /// Throws if the service can't be created.
    CallSitePointer CreateCallSite(const ServiceEntity& entity, CallSiteChain& chain) const;

private:
    static CallSitePointer ApplyLifetime(CallSitePointer callSite, const ServiceEntity& entity);
    CallSitePointer CreateConstructorCallSite(const ServiceEntity& entity, CallSiteChain& chain) const;
    const ServiceConstructor& ChooseConstructor(const ServiceEntity& entity, CallSiteChain& chain) const;
    bool HasServicesFor(const ServiceConstructor& constructor, CallSiteChain& chain) const;
    bool CheckCircularDependency(const ServiceConstructor::Parameter& parameter, CallSiteChain& chain) const;

    ServiceProviderEngine& _engine;
};

}
