#pragma once

#include "unused/ioc/IServiceProvider.h"

#include <functional>
#include <string>

namespace Modules::Trellis::Ioc {

/// How many objects there are of a service: one in all, one in each scope, or a new one for each question.
enum class ServiceLifetime { Singleton = 0, Scoped = 1, Transient = 2 };

/// Exclusive: nobody else may be asked for by that type.
enum class ServiceBindingOptions { None = 0, Exclusive = 1, Default = 0 };

/// A type by which a service can be asked for.
struct ServiceBinding {
    std::type_index Type;
    std::string Name;
    ServiceBindingOptions Options;
    Service (*Cast)(const Service& implementation);

    bool IsExclusive() const { return Options == ServiceBindingOptions::Exclusive; }
    bool operator==(const ServiceBinding& other) const {
        return Type == other.Type && Options == other.Options;
    }
};

/// One way to make a service, and what it takes.
struct ServiceConstructor {
    struct Parameter {
        std::type_index type;
        bool isCollection;
        bool operator==(const Parameter&) const = default;
    };
    using Arguments = std::vector<std::vector<Service>>;  // What there is for each parameter.

    std::vector<Parameter> parameters;
    std::string text;
    Service (*call)(const Arguments& arguments);
};

/// Everything a container has to know about a service.
struct ServiceDescriptor {
    using Factory = std::function<Service(IServiceProvider&)>;

    ServiceDescriptor(std::type_index type, std::string name)
        : ImplementationType(type), Name(std::move(name)) {}

    std::type_index ImplementationType;
    std::string Name;
    ServiceLifetime Lifetime = ServiceLifetime::Singleton;
    std::vector<ServiceBinding> Bindings;

    // The first of these that there is says where it comes from.
    Service ImplementationInstance;
    std::shared_ptr<const Factory> ImplementationFactory;  ///< Shared, so that copies are equal.
    std::vector<ServiceConstructor> Constructors;
};

/// What a container asks for and every builder gives.
using IServiceDescriptor = ServiceDescriptor;

/// Reads an argument of a constructor: a service as std::shared_ptr, or all of a type as a vector of these.
template<typename T>
struct ServiceArgument;

template<typename T>
struct ServiceArgument<std::shared_ptr<T>> {
    static constexpr bool IsCollection = false;
    using Type = T;
    static std::shared_ptr<T> Get(const std::vector<Service>& services) {
        return services.empty() ? nullptr : std::static_pointer_cast<T>(services.back());
    }
};

template<typename T>
struct ServiceArgument<std::vector<std::shared_ptr<T>>> {
    static constexpr bool IsCollection = true;
    using Type = T;
    static std::vector<std::shared_ptr<T>> Get(const std::vector<Service>& services) {
        std::vector<std::shared_ptr<T>> typed;
        for (const Service& service : services)
            typed.push_back(std::static_pointer_cast<T>(service));
        return typed;
    }
};

}
