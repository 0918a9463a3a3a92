#pragma once

#include "foundation/events/TypeNameHelper.h"

#include <memory>
#include <stdexcept>
#include <typeindex>
#include <vector>

namespace Modules::Trellis::Ioc {

/// A service without its type. The code that requests it must know the type.
using Service = std::shared_ptr<void>;

class IServiceProvider {
public:
    virtual ~IServiceProvider() = default;

    /// Returns the service that was registered last for the type, or null.
    virtual Service GetService(std::type_index type) = 0;

    /// Returns all services for the type, in the order in which they were registered.
    virtual std::vector<Service> GetServices(std::type_index type) = 0;

    template<typename T>
    std::shared_ptr<T> GetService() {
        return std::static_pointer_cast<T>(GetService(typeid(T)));
    }
    template<typename T>
    std::vector<std::shared_ptr<T>> GetServices() {
        std::vector<std::shared_ptr<T>> services;
        for (const Service& service : GetServices(typeid(T)))
            services.push_back(std::static_pointer_cast<T>(service));
        return services;
    }

    // Throw if there is no service of this type.
    template<typename T>
    std::shared_ptr<T> GetRequiredService() {
        const std::shared_ptr<T> service = GetService<T>();
        if (!service)
            ThrowMissing<T>();
        return service;
    }
    template<typename T>
    std::vector<std::shared_ptr<T>> GetRequiredServices() {
        const std::vector<std::shared_ptr<T>> services = GetServices<T>();
        if (services.empty())
            ThrowMissing<T>();
        return services;
    }

private:
    template<typename T>
    [[noreturn]] static void ThrowMissing() {
        throw std::logic_error("There is no service of type '" + TypeNameHelper::GetTypeDisplayName<T>() +
                               "'.");
    }
};

}
