#pragma once

#include "unused/ioc/IServiceContainer.h"
#include "unused/ioc/ServiceDescriptor.h"

namespace Modules::Trellis::Ioc {

/// Describes a service step by step. Each step returns the builder, and the last one adds the service.
template<typename Builder, typename T>
class FluentDescriptorBase {
public:
    explicit FluentDescriptorBase(IServiceContainer& container) : _container(container) {}

    Builder& SetLifetime(ServiceLifetime lifetime) {
        _descriptor.Lifetime = lifetime;
        return GetSelf();
    }

    /// Adds a type by which the service can be requested. Without any, it can't be requested.
    template<typename Abstraction>
    Builder& BindTo(ServiceBindingOptions options = ServiceBindingOptions::Default) {
        const auto cast = [](const Service& service) -> Service {
            return std::shared_ptr<Abstraction>(std::static_pointer_cast<T>(service));
        };
        _descriptor.Bindings.push_back(
            {typeid(Abstraction), TypeNameHelper::GetTypeDisplayName<Abstraction>(), options, cast});
        return GetSelf();
    }

    Builder& SetImplementationInstance(std::shared_ptr<T> instance) {
        _descriptor.ImplementationInstance = std::move(instance);
        return GetSelf();
    }

    void AsTransient() { SetLifetime(ServiceLifetime::Transient).Apply(); }
    void AsScoped() { SetLifetime(ServiceLifetime::Scoped).Apply(); }
    void AsSingleton() { SetLifetime(ServiceLifetime::Singleton).Apply(); }
    void Apply() { _container.AddService(GetSelf().Build()); }

    /// RemoveService needs the finished descriptor.
    const ServiceDescriptor& Build() { return _descriptor; }

protected:
    Builder& GetSelf() { return static_cast<Builder&>(*this); }
    void SetFactory(ServiceDescriptor::Factory factory) {
        _descriptor.ImplementationFactory =
            std::make_shared<const ServiceDescriptor::Factory>(std::move(factory));
    }

    IServiceContainer& _container;
    ServiceDescriptor _descriptor{typeid(T), TypeNameHelper::GetTypeDisplayName<T>()};
};

}
