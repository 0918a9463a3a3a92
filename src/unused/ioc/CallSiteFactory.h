#pragma once

#include "unused/ioc/CallSite.h"

namespace Modules::Trellis::Ioc {

class ServiceProviderEngine;
struct ServiceEntity;

/// The services whose constructors are being looked at, each because the one before needs it.
class CallSiteChain {
public:
    /// Throws if it is there already: then it needs itself.
    void Add(const ServiceEntity& service);
    void Remove(const ServiceEntity& service);

private:
    std::vector<const ServiceEntity*> _services;
};

/// Finds out how a service of a container is to be made.
class CallSiteFactory {
public:
    explicit CallSiteFactory(ServiceProviderEngine& engine) : _engine(engine) {}

    /// Throws if there is no way.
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
