/*
 * Declares a service container and its scopes, which present the same request interface. A request
 * without a scope goes from the engine to its root scope, while the overloads with a scope
 * parameter name the scope that the request is made for. Each scope has its own map of resolved
 * services and its own list of services to keep. The order in which both classes declare their
 * members matters, for construction as well as destruction.
 */
#pragma once

#include "unused/ioc/CallSiteFactory.h"
#include "unused/ioc/CallSiteResolver.h"
#include "unused/ioc/ServiceContainer.h"
#include "unused/ioc/ServiceEntity.h"

#include <map>
#include <mutex>

namespace Modules::Trellis::Ioc {

/// A scope of a container. Each container also has a root scope for itself.
class ServiceProviderEngineScope : public IServiceScope {
public:
    // Leaves _owner empty. The root scope is made this way because it is a member of the engine: a
    // shared pointer back to the engine would keep it alive forever.
    explicit ServiceProviderEngineScope(ServiceProviderEngine& engine) : _engine(engine) {}
    /// Keeps the engine in memory: if the scope outlives its container, requests throw instead of crashing.
    explicit ServiceProviderEngineScope(std::shared_ptr<ServiceProviderEngine> engine)
        : _engine(*engine), _owner(std::move(engine)) {}
    // A copy would hold the same captured services, and the destructors of both would run Dispose.
    ServiceProviderEngineScope(const ServiceProviderEngineScope&) = delete;
    ~ServiceProviderEngineScope() override { Dispose(); }

    using IServiceProvider::GetService;
    using IServiceProvider::GetServices;
    Service GetService(std::type_index type) override;
    std::vector<Service> GetServices(std::type_index type) override;
    IServiceContainer& GetServiceContainer() const override;
    void Dispose() override;

    ServiceProviderEngine& GetEngine() const { return _engine; }

    std::map<std::type_index, Service> ResolvedServices;

    /// Keeps a service until the scope ends.
    void CaptureDisposable(const Service& service) { _disposables.push_back(service); }

private:
    void ThrowIfDisposed() const;

    // Must stay declared before _owner. Members are initialized in this order, and the owning
    // constructor has to read *engine before it moves the pointer away.
    ServiceProviderEngine& _engine;
    std::shared_ptr<ServiceProviderEngine> _owner;
    // Destroyed before _owner, so services still held here are released while the engine exists.
    std::vector<Service> _disposables;
    bool _isDisposed = false;
};

/// The implementation of ServiceContainer.
class ServiceProviderEngine : public IServiceContainer,
                              public std::enable_shared_from_this<ServiceProviderEngine> {
public:
    explicit ServiceProviderEngine(const ServiceContainerOptions& options);

    using IServiceProvider::GetService;
    using IServiceProvider::GetServices;
    Service GetService(std::type_index type) override { return _rootScope.GetService(type); }
    std::vector<Service> GetServices(std::type_index type) override { return _rootScope.GetServices(type); }
    std::unique_ptr<IServiceScope> CreateScope() override;
    int GetCount() const override;
    void AddService(const ServiceDescriptor& descriptor) override;
    bool RemoveService(const ServiceDescriptor& descriptor) override;
    void Dispose() override;

    Service GetService(std::type_index type, ServiceProviderEngineScope& scope);
    std::vector<Service> GetServices(std::type_index type, ServiceProviderEngineScope& scope);

    // Asking for an unknown type adds an empty collection for it, which is why this function isn't
    // const.
    const ServiceEntityCollection& GetServiceEntityCollection(std::type_index type) {
        return _bindings[type];
    }
    const ICallSite& GetServiceCallSite(ServiceEntity& entity, CallSiteChain& chain);

    const ServiceContainerOptions& GetOptions() const { return _options; }
    ServiceProviderEngineScope& GetRootScope() { return _rootScope; }
    std::recursive_mutex& GetMutex() const { return _mutex; }

private:
    template<typename T>
    void AddItself();
    Service ResolveServiceImplementation(ServiceEntity& entity, std::type_index type,
                                         ServiceProviderEngineScope& scope);
    void ThrowIfDisposed() const;

    ServiceContainerOptions _options;
    // Gets the engine while later members, such as _bindings, aren't constructed yet, so its
    // constructor mustn't use them.
    CallSiteFactory _callSiteFactory{*this};
    CallSiteResolver _callSiteResolver;
    std::map<std::type_index, std::unique_ptr<ServiceEntity>> _implementations;
    std::map<std::type_index, ServiceEntityCollection> _bindings;
    bool _isDisposed = false;
    mutable std::recursive_mutex _mutex;  // Recursive, because creating a service may request others.
    // Declared last so that it is destroyed first: its destructor calls Dispose while the mutex
    // and the maps still exist.
    ServiceProviderEngineScope _rootScope{*this};
};

}
