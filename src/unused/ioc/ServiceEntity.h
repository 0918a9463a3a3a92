#pragma once

#include "unused/ioc/CallSite.h"
#include "unused/ioc/ServiceDescriptor.h"

namespace Modules::Trellis::Ioc {

/// A service that was added to a container.
struct ServiceEntity : ServiceDescriptor {
    explicit ServiceEntity(const ServiceDescriptor& descriptor) : ServiceDescriptor(descriptor) {}

    /// Null until the service is needed for the first time.
    std::unique_ptr<const ICallSite> CallSite;

    // If the service can't be requested by the type, the second function returns null, and the third throws.
    bool ContainsServiceAbstraction(std::type_index type) const { return TryGetServiceAbstraction(type); }
    const ServiceBinding* TryGetServiceAbstraction(std::type_index type) const;
    const ServiceBinding& GetServiceAbstraction(std::type_index type) const;

    bool EqualsTo(const ServiceDescriptor& descriptor) const;

    /// Throws if the descriptor contradicts itself. Containers don't call this function.
    void Validate() const;
};

/// All services that can be requested by the same type, in the order in which they were added.
class ServiceEntityCollection {
public:
    bool IsEmpty() const { return _serviceEntities.empty(); }
    int GetCount() const { return int(_serviceEntities.size()); }
    ServiceEntity& GetLast() const { return *_serviceEntities.back(); }
    ServiceEntity& operator[](int index) const { return *_serviceEntities.at(std::size_t(index)); }

    /// Throws if the type is already bound exclusively, or if an exclusive binding finds other services.
    void Check(const ServiceDescriptor& descriptor, const ServiceBinding& binding) const;
    /// Adds a service, unless it is already the last one in the list. Stores the options in both cases.
    void Add(ServiceEntity& entity, ServiceBindingOptions options);
    void Remove(const ServiceEntity& entity);

private:
    std::vector<ServiceEntity*> _serviceEntities;
    // Those of the binding that was added last.
    ServiceBindingOptions _serviceBindingOptions = ServiceBindingOptions::None;
};

}
