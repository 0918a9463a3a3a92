#pragma once

#include "unused/ioc/FluentDescriptorBase.h"

namespace Modules::Trellis::Ioc {

/// Describes a service that is created by a constructor or a function, or that exists already. Without T, the
/// first call has to set the type of the service.
template<typename T = void>
class ServiceFluentDescriptor : public FluentDescriptorBase<ServiceFluentDescriptor<T>, T> {
    using Base = FluentDescriptorBase<ServiceFluentDescriptor<T>, T>;

public:
    using Base::Base;
    friend class ServiceFluentDescriptor<void>;

    ServiceFluentDescriptor& SetImplementationFactory(
        std::function<std::shared_ptr<T>(IServiceProvider&)> factory) {
        this->SetFactory(std::move(factory));
        return *this;
    }

    /// The container takes the constructor with the most parameters for which it has services.
    template<typename... Arguments>
    ServiceFluentDescriptor& WithConstructor() {
        const auto call = []([[maybe_unused]] const ServiceConstructor::Arguments& services) -> Service {
            return [&]<std::size_t... Index>(std::index_sequence<Index...>)->Service {
                return std::make_shared<T>(ServiceArgument<Arguments>::Get(services[Index])...);
            }
            (std::index_sequence_for<Arguments...>());
        };
        std::string types;
        ((types += (types.empty() ? "" : ",") + TypeNameHelper::GetTypeDisplayName<Arguments>()), ...);
        this->_descriptor.Constructors.push_back({{{typeid(typename ServiceArgument<Arguments>::Type),
                                                    ServiceArgument<Arguments>::IsCollection}...},
                                                  this->_descriptor.Name + "(" + types + ")",
                                                  call});
        return *this;
    }

    const ServiceDescriptor& Build() {
        if constexpr (std::default_initializable<T>)
            if (this->_descriptor.Constructors.empty())
                this->_descriptor.Constructors.push_back(
                    {{}, this->_descriptor.Name + "()", [](const ServiceConstructor::Arguments&) -> Service {
                         return std::make_shared<T>();
                     }});
        return Base::Build();
    }
};

template<>
class ServiceFluentDescriptor<void> {
public:
    explicit ServiceFluentDescriptor(IServiceContainer& container) : _container(container) {}

    template<typename T>
    ServiceFluentDescriptor<T> SetImplementationType() const {
        return ServiceFluentDescriptor<T>(_container);
    }

    /// Sets an existing object as the service. Its actual class becomes the type of the service.
    template<typename T>
    ServiceFluentDescriptor<T> SetImplementationInstance(std::shared_ptr<T> instance) const {
        auto service = SetImplementationType<T>();
        const T& object = *instance;
        service._descriptor.ImplementationType = typeid(object);
        service._descriptor.Name = TypeNameHelper::GetTypeDisplayName(std::type_index(typeid(object)));
        return service.SetImplementationInstance(std::move(instance));
    }

    /// Sets a function that creates the service. It must return a std::shared_ptr.
    template<std::invocable<IServiceProvider&> Factory>
    auto SetImplementationFactory(Factory factory) const {
        using T = typename std::invoke_result_t<Factory, IServiceProvider&>::element_type;
        return ServiceFluentDescriptor<T>(SetImplementationType<T>().SetImplementationFactory(factory));
    }

private:
    IServiceContainer& _container;
};

}
