/*
 * Collects in a ServiceDescriptor how an object of type T is made, either by a factory or by
 * listed constructors. Each constructor is stored as parameter types, a readable text and a
 * function that calls it. Build comes last, because it adds the default constructor only if no
 * other was listed.
 */
#pragma once

#include "foundation/ioc/FluentDescriptorBase.h"

namespace Modules::Trellis::Ioc {

/// Describes a service that is a plain object: made by a constructor or a function, or there already.
template<typename T>
class ServiceFluentDescriptor : public FluentDescriptorBase<ServiceFluentDescriptor<T>, T> {
    using Base = FluentDescriptorBase<ServiceFluentDescriptor<T>, T>;

public:
    using Base::Base;

    ServiceFluentDescriptor& SetImplementationFactory(
        std::function<std::shared_ptr<T>(IServiceProvider&)> factory) {
        this->SetFactory(std::move(factory));
        return *this;
    }

    /// Of several constructors that one is used which takes most of what there is.
    template<typename... Arguments>
    ServiceFluentDescriptor& WithConstructor() {
        const auto call = [](const ServiceConstructor::Arguments& services) -> Service {
            return [&]<std::size_t... Index>(std::index_sequence<Index...>)->Service {
                // Argument number Index is read from the list at the same position, so the
                // parameter types stored below must keep the template's order.
                return std::make_shared<T>(ServiceArgument<Arguments>::Get(services[Index])...);
            }
            (std::index_sequence_for<Arguments...>());
        };
        // Needs at least one argument type, as a fold over + has no value for none. For two types
        // the text reads like Name(A,B,).
        this->_descriptor.Constructors.push_back(
            {{{typeid(typename ServiceArgument<Arguments>::Type),
               ServiceArgument<Arguments>::IsCollection}...},
             this->_descriptor.Name + "(" + (... + (TypeNameHelper::GetTypeDisplayName<Arguments>() + ",")) +
                 ")",
             call});
        return *this;
    }

    const ServiceDescriptor& Build() {
        // A type without a default constructor skips this at compile time, since make_shared
        // without arguments would not compile for it.
        if constexpr (std::default_initializable<T>)
            if (this->_descriptor.Constructors.empty())
                this->_descriptor.Constructors.push_back(
                    {{}, this->_descriptor.Name + "()", [](const ServiceConstructor::Arguments&) -> Service {
                         return std::make_shared<T>();
                     }});
        return Base::Build();
    }
};

}
