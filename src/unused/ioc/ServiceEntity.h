#pragma once

#include "unused/ioc/CallSite.h"
#include "unused/ioc/ServiceDescriptor.h"

namespace Modules::Trellis::Ioc {

/// A service that a container has.
struct ServiceEntity : ServiceDescriptor {
    explicit ServiceEntity(const ServiceDescriptor& descriptor) : ServiceDescriptor(descriptor) {}

    /// How it is made. Written down when somebody needs the service first.
    std::unique_ptr<const ICallSite> CallSite;

    // Whether and how it can be asked for by a type. Without such a binding TryGet gives null, and Get
    // throws.
    bool ContainsServiceAbstraction(std::type_index type) const { return TryGetServiceAbstraction(type); }
    const ServiceBinding* TryGetServiceAbstraction(std::type_index type) const;
    const ServiceBinding& GetServiceAbstraction(std::type_index type) const;

    bool EqualsTo(const ServiceDescriptor& descriptor) const;

    /// Throws if its description contradicts itself. A container takes it all the same.
    void Validate() const;
};

/// All that can be asked for by one type, in the order in which it was added.
class ServiceEntityCollection {
public:
    bool IsEmpty() const { return _serviceEntities.empty(); }
    int GetCount() const { return int(_serviceEntities.size()); }
    ServiceEntity& GetLast() const { return *_serviceEntities.back(); }
    ServiceEntity& operator[](int index) const { return *_serviceEntities.at(std::size_t(index)); }

    /// Throws if one of them wants the type for itself.
    void Check(const ServiceDescriptor& descriptor, const ServiceBinding& binding) const;
    void Add(ServiceEntity& entity, ServiceBindingOptions options);  ///< Twice is the same as once.
    void Remove(const ServiceEntity& entity);

private:
    std::vector<ServiceEntity*> _serviceEntities;
    ServiceBindingOptions _serviceBindingOptions = ServiceBindingOptions::None;  // Of the last one.
};

}
