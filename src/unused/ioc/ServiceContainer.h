#pragma once

#include "unused/ioc/ServiceFluentDescriptor.h"

namespace Modules::Trellis::Ioc {

class ServiceProviderEngine;
template<typename T>
class ResourceFluentDescriptor;

/// Whether all may ask at the same time. There is only this one kind so far.
enum class ServiceContainerMode { RuntimeMultiThread = 0 };

struct ServiceContainerOptions {
    ServiceContainerMode Mode = ServiceContainerMode::RuntimeMultiThread;
    bool CaptureDisposableTransientServices =
        false;                           ///< A scope keeps also those that it makes for one question.
    bool AllowToInjectDefaults = false;  ///< Services may be made without some that they ask for.
};

/// Makes services when somebody asks for them first, together with all that they need themselves:
///
///     ServiceContainer container;
///     container.CreateService<Kettle>().BindTo<IBoiler>().AsSingleton();
///     container.CreateService<TeaRoom>()
///         .BindTo<TeaRoom>()
///         .WithConstructor<std::shared_ptr<IBoiler>>()
///         .AsScoped();
///     const auto room = container.GetRequiredService<TeaRoom>();
///
/// Modules use it that know nothing of the engine; the game itself has engine::Container. Any thread may ask.
class ServiceContainer : public IServiceContainer {
public:
    explicit ServiceContainer(const ServiceContainerOptions& options = {});
    ServiceContainer(const ServiceContainer&) = delete;
    ~ServiceContainer() override;

    /// A builder, whose last call adds the service.
    template<typename T = void>
    ServiceFluentDescriptor<T> CreateService() {
        return ServiceFluentDescriptor<T>(*this);
    }

    /// The same for an object that is there already.
    template<typename T>
    ServiceFluentDescriptor<T> CreateService(std::shared_ptr<T> instance) {
        return CreateService().SetImplementationInstance(std::move(instance));
    }

    /// The same for a component of a template. Its builder has a header of its own.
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
