#pragma once

#include "unused/ioc/ServiceFluentDescriptor.h"

namespace Modules::Trellis::Ioc {

/// Adds a service in one line. The second type is the one by which the service is requested:
///
///     ServiceDescriptorExtensions::AddSingletonService<Kettle, IBoiler>(container);
class ServiceDescriptorExtensions {
public:
    template<typename T>
    using Factory = std::function<std::shared_ptr<T>(IServiceProvider&)>;

    template<typename T, typename Abstraction>
    static void AddTransientService(IServiceContainer& container, Factory<T> factory = {},
                                    ServiceBindingOptions bindingOptions = ServiceBindingOptions::None) {
        Describe<T, Abstraction>(container, std::move(factory), bindingOptions).AsTransient();
    }
    template<typename T, typename Abstraction>
    static void AddScopedService(IServiceContainer& container, Factory<T> factory = {},
                                 ServiceBindingOptions bindingOptions = ServiceBindingOptions::None) {
        Describe<T, Abstraction>(container, std::move(factory), bindingOptions).AsScoped();
    }
    template<typename T, typename Abstraction>
    static void AddSingletonService(IServiceContainer& container, Factory<T> factory = {},
                                    ServiceBindingOptions bindingOptions = ServiceBindingOptions::None) {
        Describe<T, Abstraction>(container, std::move(factory), bindingOptions).AsSingleton();
    }

    template<typename T, typename Abstraction>
    static void AddSingletonService(IServiceContainer& container, std::shared_ptr<T> instance,
                                    ServiceBindingOptions bindingOptions = ServiceBindingOptions::None) {
        Describe<T, Abstraction>(container, {}, bindingOptions)
            .SetImplementationInstance(std::move(instance))
            .AsSingleton();
    }

private:
    template<typename T, typename Abstraction>
    static ServiceFluentDescriptor<T> Describe(IServiceContainer& container, Factory<T> factory,
                                               ServiceBindingOptions bindingOptions) {
        ServiceFluentDescriptor<T> service(container);
        service.template BindTo<Abstraction>(bindingOptions);
        if (factory)
            service.SetImplementationFactory(std::move(factory));
        return service;
    }
};

}
