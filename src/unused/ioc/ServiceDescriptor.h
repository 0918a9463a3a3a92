#pragma once

#include "unused/ioc/IServiceProvider.h"

#include <functional>
#include <string>

namespace Modules::Trellis::Ioc {

/// One instance for the whole container, one for each scope, or a new one for each request.
enum class ServiceLifetime { Singleton = 0, Scoped = 1, Transient = 2 };

/// Exclusive: no other service can be requested by the same type.
enum class ServiceBindingOptions { None = 0, Exclusive = 1, Default = 0 };

/// A type by which a service can be requested.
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

struct ServiceConstructor {
    struct Parameter {
        std::type_index type;
        bool isCollection;
        bool operator==(const Parameter&) const = default;
    };
    using Arguments = std::vector<std::vector<Service>>;  // For each parameter.

    std::vector<Parameter> parameters;
    std::string text;
    Service (*call)(const Arguments& arguments);
};

struct ServiceDescriptor {
    using Factory = std::function<Service(IServiceProvider&)>;

    ServiceDescriptor(std::type_index type, std::string name)
        : ImplementationType(type), Name(std::move(name)) {}

    std::type_index ImplementationType;
    std::string Name;
    ServiceLifetime Lifetime = ServiceLifetime::Singleton;
    std::vector<ServiceBinding> Bindings;

    // The ways to get the service. The first one that is set counts.
    Service ImplementationInstance;
    /// A pointer, so that copies of the descriptor can be compared.
    std::shared_ptr<const Factory> ImplementationFactory;
    std::vector<ServiceConstructor> Constructors;
};

using IServiceDescriptor = ServiceDescriptor;

/// An argument of a constructor: a std::shared_ptr gets the last service of its type, a vector gets all.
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
