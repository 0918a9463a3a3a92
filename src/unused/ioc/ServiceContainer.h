#pragma once

#include "unused/ioc/ServiceFluentDescriptor.h"

namespace Modules::Trellis::Ioc {

class ServiceProviderEngine;
template<typename T>
class ResourceFluentDescriptor;

/// Which threads can request services. So far, all threads can at the same time.
enum class ServiceContainerMode { RuntimeMultiThread = 0 };

struct ServiceContainerOptions {
    ServiceContainerMode Mode = ServiceContainerMode::RuntimeMultiThread;
    /// If true, a scope also keeps services that are created anew for each request.
    bool CaptureDisposableTransientServices = false;
    /// If true, services can be created even if services for some of their parameters are missing. These
    /// parameters are then null or empty.
    bool AllowToInjectDefaults = false;
};

/// Creates services when they are requested for the first time, together with all services that they need:
///
///     ServiceContainer container;
///     container.CreateService<Kettle>().BindTo<IBoiler>().AsSingleton();
///     container.CreateService<TeaRoom>()
///         .BindTo<TeaRoom>()
///         .WithConstructor<std::shared_ptr<IBoiler>>()
///         .AsScoped();
///     const auto room = container.GetRequiredService<TeaRoom>();
///
/// Can be used from any thread.
class ServiceContainer : public IServiceContainer {
public:
    explicit ServiceContainer(const ServiceContainerOptions& options = {});
    ServiceContainer(const ServiceContainer&) = delete;
    ~ServiceContainer() override;

    /// The last call of the builder adds the service.
    template<typename T = void>
    ServiceFluentDescriptor<T> CreateService() {
        return ServiceFluentDescriptor<T>(*this);
    }

    template<typename T>
    ServiceFluentDescriptor<T> CreateService(std::shared_ptr<T> instance) {
        return CreateService().SetImplementationInstance(std::move(instance));
    }

    /// For a service that is a component of a template. Needs the header ResourceFluentDescriptor.h.
    template<typename T>
    ResourceFluentDescriptor<T> CreateResourceService() {
        return ResourceFluentDescriptor<T>(*this);
    }

    using IServiceProvider::GetService;
    using IServiceProvider::GetServices;
    Service GetService(std::type_index type) override;
    std::vector<Service> GetServices(std::type_index type) override;
    std::unique_ptr<IServiceScope> CreateScope() override;
    int GetCount() const override;
    void AddService(const ServiceDescriptor& descriptor) override;
    bool RemoveService(const ServiceDescriptor& descriptor) override;
    void Dispose() override;

private:
    std::shared_ptr<ServiceProviderEngine> _engine;
};

}
