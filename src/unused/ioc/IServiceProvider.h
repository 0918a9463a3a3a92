#pragma once

#include "foundation/events/TypeNameHelper.h"

#include <memory>
#include <stdexcept>
#include <typeindex>
#include <vector>

namespace Modules::Trellis::Ioc {

/// An object of a type that only the two sides know which share it.
using Service = std::shared_ptr<void>;

/// Gives services to whoever knows what they can do, but not what they are.
class IServiceProvider {
public:
    virtual ~IServiceProvider() = default;

    /// The one that was registered last for that type, or null.
    virtual Service GetService(std::type_index type) = 0;

    /// All of them, in the order in which they were registered.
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

    // These throw if there is none.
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
