/*
 * Describes the creation of services as small trees. A description for a lifetime (transient,
 * scoped or singleton) owns an inner one, which tells where the service comes from: a constructor
 * or a function. A constant needs no lifetime around it. The descriptions hold data only, and an
 * ICallSiteVisitor does the work: Accept calls the visitor's method for the type in question, and
 * that method may call Accept on the inner description.
 */
#pragma once

#include "unused/ioc/ServiceDescriptor.h"

namespace Modules::Trellis::Ioc {

// Declared ahead because Accept takes a visitor, while the visitor's methods take the types below.
// References need no more than this.
class ICallSiteVisitor;
class ServiceProviderEngineScope;

enum class CallSiteKind {
    Transient = 0,
    Scope = 1,
    Singleton = 2,
    Activator = 3,
    Constructor = 4,
    Constant = 5,
    Factory = 6
};

/// Describes how the container creates a service. Some classes only decide how long the service lives, and
/// leave its creation to another description.
class ICallSite {
public:
    // Virtual because descriptions are deleted through CallSitePointer, a pointer to this base.
    virtual ~ICallSite() = default;
    virtual CallSiteKind GetKind() const = 0;
    // The description is const here, so what a visitor creates has to be stored elsewhere, such as
    // in the scope.
    virtual Service Accept(const ICallSiteVisitor& visitor, ServiceProviderEngineScope& scope) const = 0;
};
using CallSitePointer = std::unique_ptr<const ICallSite>;

/// The service is created anew for each request.
struct TransientCallSite : ICallSite {
    // Takes over the inner description and deletes it together with itself.
    explicit TransientCallSite(CallSitePointer callSite) : CallSite(std::move(callSite)) {}
    CallSiteKind GetKind() const override { return CallSiteKind::Transient; }
    Service Accept(const ICallSiteVisitor& visitor, ServiceProviderEngineScope& scope) const override;
    CallSitePointer CallSite;
};

/// The service is created once for each scope, which stores it under CacheKey.
struct ScopedCallSite : ICallSite {
    ScopedCallSite(CallSitePointer callSite, std::type_index cacheKey)
        : CallSite(std::move(callSite)), CacheKey(cacheKey) {}
    CallSiteKind GetKind() const override { return CallSiteKind::Scope; }
    Service Accept(const ICallSiteVisitor& visitor, ServiceProviderEngineScope& scope) const override;
    CallSitePointer CallSite;
    // The key for looking up the finished service in a scope. Two descriptions with equal keys
    // share one instance within a scope.
    std::type_index CacheKey;
};

/// The service is created once for the whole container.
struct SingletonCallSite : ScopedCallSite {
    using ScopedCallSite::ScopedCallSite;
    // Kind and Accept are both overridden, since the base class would otherwise present this as a
    // scoped service. The key is used in the same way, but in the root scope.
    CallSiteKind GetKind() const override { return CallSiteKind::Singleton; }
    Service Accept(const ICallSiteVisitor& visitor, ServiceProviderEngineScope& scope) const override;
};

/// The service has only one constructor, without parameters.
struct ActivatorCallSite : ICallSite {
    explicit ActivatorCallSite(const ServiceConstructor& constructor) : constructorInfo(constructor) {}
    CallSiteKind GetKind() const override { return CallSiteKind::Activator; }
    Service Accept(const ICallSiteVisitor& visitor, ServiceProviderEngineScope& scope) const override;
    // A copy, so the description doesn't depend on the list from which the constructor was taken.
    ServiceConstructor constructorInfo;
};

/// The arguments of the service's constructor are other services.
struct ConstructorCallSite : ICallSite {
    explicit ConstructorCallSite(const ServiceConstructor& constructor) : constructorInfo(constructor) {}
    CallSiteKind GetKind() const override { return CallSiteKind::Constructor; }
    Service Accept(const ICallSiteVisitor& visitor, ServiceProviderEngineScope& scope) const override;
    // The parameters tell which services to fetch, but not how to create them. They are looked up
    // by type when the service is created.
    ServiceConstructor constructorInfo;
};

/// The service exists already.
struct ConstantCallSite : ICallSite {
    explicit ConstantCallSite(Service instance) : implementationInstance(std::move(instance)) {}
    CallSiteKind GetKind() const override { return CallSiteKind::Constant; }
    Service Accept(const ICallSiteVisitor& visitor, ServiceProviderEngineScope& scope) const override;
    // Held from the start, so that a visitor can return it without creating anything.
    Service implementationInstance;
};

/// A function creates the service.
struct FactoryCallSite : ICallSite {
    explicit FactoryCallSite(std::shared_ptr<const ServiceDescriptor::Factory> factory)
        : implementationFactory(std::move(factory)) {}
    CallSiteKind GetKind() const override { return CallSiteKind::Factory; }
    Service Accept(const ICallSiteVisitor& visitor, ServiceProviderEngineScope& scope) const override;
    // Must not be null, since CallSiteResolver calls it without a check. CallSiteFactory only
    // makes this description if there is a function.
    std::shared_ptr<const ServiceDescriptor::Factory> implementationFactory;
};

// One method for each concrete description. A new kind of description needs a method here, and
// every visitor must then implement it. The methods are const, so results belong in the scope and
// not in the visitor.
class ICallSiteVisitor {
public:
    virtual ~ICallSiteVisitor() = default;
    using Scope = ServiceProviderEngineScope;
    virtual Service VisitTransientCallSite(const TransientCallSite& callSite, Scope& scope) const = 0;
    virtual Service VisitScopedCallSite(const ScopedCallSite& callSite, Scope& scope) const = 0;
    virtual Service VisitSingletonCallSite(const SingletonCallSite& callSite, Scope& scope) const = 0;
    virtual Service VisitActivatorCallSite(const ActivatorCallSite& callSite, Scope& scope) const = 0;
    virtual Service VisitConstructorCallSite(const ConstructorCallSite& callSite, Scope& scope) const = 0;
    virtual Service VisitConstantCallSite(const ConstantCallSite& callSite, Scope& scope) const = 0;
    virtual Service VisitFactoryCallSite(const FactoryCallSite& callSite, Scope& scope) const = 0;
};

}
