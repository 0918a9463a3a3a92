#include "unused/ioc/ServiceProviderEngine.h"

namespace Modules::Trellis::Ioc {

Service ServiceProviderEngineScope::GetService(std::type_index type) {
    ThrowIfDisposed();
    return _engine.GetService(type, *this);
}

std::vector<Service> ServiceProviderEngineScope::GetServices(std::type_index type) {
    ThrowIfDisposed();
    return _engine.GetServices(type, *this);
}

IServiceContainer& ServiceProviderEngineScope::GetServiceContainer() const {
    return _engine;
}

void ServiceProviderEngineScope::Dispose() {
    const std::lock_guard lock(_engine.GetMutex());
    _isDisposed = true;
    ResolvedServices.clear();
    while (!_disposables.empty())
        _disposables.pop_back();
}

void ServiceProviderEngineScope::ThrowIfDisposed() const {
    if (_isDisposed)
        throw std::logic_error("IServiceProvider was disposed");
}

ServiceProviderEngine::ServiceProviderEngine(const ServiceContainerOptions& options) : _options(options) {
    AddItself<IServiceProvider>();
    AddItself<IServiceContainer>();
    AddItself<IServiceScopeFactory>();
}

// The pointer has no owner: the container would otherwise keep itself in memory for ever.
template<typename T>
void ServiceProviderEngine::AddItself() {
    const std::shared_ptr<T> self(std::shared_ptr<void>(), this);
    ServiceFluentDescriptor<T>(*this).template BindTo<T>().SetImplementationInstance(self).AsSingleton();
}

std::unique_ptr<IServiceScope> ServiceProviderEngine::CreateScope() {
    ThrowIfDisposed();
    return std::make_unique<ServiceProviderEngineScope>(shared_from_this());
}

int ServiceProviderEngine::GetCount() const {
    const std::lock_guard lock(_mutex);
    return int(_implementations.size());
}

// Checks everything first, so that a service that can't be added leaves the container unchanged.
void ServiceProviderEngine::AddService(const ServiceDescriptor& descriptor) {
    const std::lock_guard lock(_mutex);
    ThrowIfDisposed();
    if (_implementations.contains(descriptor.ImplementationType))
        throw std::logic_error("Unable to add a new service of type '" + descriptor.Name +
                               "'. The service container already contains a service with the same type.");
    for (const ServiceBinding& binding : descriptor.Bindings)
        _bindings[binding.Type].Check(descriptor, binding);
    ServiceEntity& entity =
        *(_implementations[descriptor.ImplementationType] = std::make_unique<ServiceEntity>(descriptor));
    for (const ServiceBinding& binding : descriptor.Bindings)
        _bindings[binding.Type].Add(entity, binding.Options);
}

bool ServiceProviderEngine::RemoveService(const ServiceDescriptor& descriptor) {
    const std::lock_guard lock(_mutex);
    ThrowIfDisposed();
    const auto found = _implementations.find(descriptor.ImplementationType);
    if (found == _implementations.end() || !found->second->EqualsTo(descriptor))
        return false;
    for (const ServiceBinding& binding : found->second->Bindings)
        _bindings[binding.Type].Remove(*found->second);
    _implementations.erase(found);
    return true;
}

void ServiceProviderEngine::Dispose() {
    const std::lock_guard lock(_mutex);
    _isDisposed = true;
    _rootScope.Dispose();
}

Service ServiceProviderEngine::GetService(std::type_index type, ServiceProviderEngineScope& scope) {
    const std::lock_guard lock(_mutex);
    ThrowIfDisposed();
    const ServiceEntityCollection& services = GetServiceEntityCollection(type);
    return services.IsEmpty() ? nullptr : ResolveServiceImplementation(services.GetLast(), type, scope);
}

std::vector<Service> ServiceProviderEngine::GetServices(std::type_index type,
                                                        ServiceProviderEngineScope& scope) {
    const std::lock_guard lock(_mutex);
    ThrowIfDisposed();
    const ServiceEntityCollection& collection = GetServiceEntityCollection(type);
    std::vector<Service> services;
    for (int i = 0; i < collection.GetCount(); ++i)
        services.push_back(ResolveServiceImplementation(collection[i], type, scope));
    return services;
}

Service ServiceProviderEngine::ResolveServiceImplementation(ServiceEntity& entity, std::type_index type,
                                                            ServiceProviderEngineScope& scope) {
    CallSiteChain chain;
    const Service service = GetServiceCallSite(entity, chain).Accept(_callSiteResolver, scope);
    return entity.GetServiceAbstraction(type).Cast(service);
}

const ICallSite& ServiceProviderEngine::GetServiceCallSite(ServiceEntity& entity, CallSiteChain& chain) {
    if (!entity.CallSite)
        entity.CallSite = _callSiteFactory.CreateCallSite(entity, chain);
    return *entity.CallSite;
}

void ServiceProviderEngine::ThrowIfDisposed() const {
    if (_isDisposed)
        throw std::logic_error("IServiceContainer was disposed");
}

}
