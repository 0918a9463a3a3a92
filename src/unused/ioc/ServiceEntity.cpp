#include "unused/ioc/ServiceEntity.h"

#include <algorithm>

namespace Modules::Trellis::Ioc {

const ServiceBinding* ServiceEntity::TryGetServiceAbstraction(std::type_index type) const {
    const auto found = std::ranges::find(Bindings.rbegin(), Bindings.rend(), type, &ServiceBinding::Type);
    return found == Bindings.rend() ? nullptr : &*found;
}

const ServiceBinding& ServiceEntity::GetServiceAbstraction(std::type_index type) const {
    if (const ServiceBinding* binding = TryGetServiceAbstraction(type))
        return *binding;
    throw std::logic_error("A service of type '" + Name + "' cannot be resolved by type '" +
                           TypeNameHelper::GetTypeDisplayName(type) + "'. Ensure the service of type '" +
                           Name + "' inherits all required abstractions.");
}

bool ServiceEntity::EqualsTo(const ServiceDescriptor& descriptor) const {
    return Lifetime == descriptor.Lifetime && ImplementationType == descriptor.ImplementationType &&
           ImplementationInstance == descriptor.ImplementationInstance &&
           ImplementationFactory == descriptor.ImplementationFactory && Bindings == descriptor.Bindings;
}

void ServiceEntity::Validate() const {
    if (Bindings.empty())
        throw std::invalid_argument("Bindings is null or empty.");
    if (ImplementationInstance && ImplementationFactory)
        throw std::logic_error("Ambiguous between ImplementationInstance and ImplementationFactory.");
    if (ImplementationInstance && Lifetime != ServiceLifetime::Singleton)
        throw std::logic_error(
            "A service implementation defined by ImplementationInstance can only be a singleton.");
    if (!ImplementationInstance && !ImplementationFactory && Constructors.empty())
        throw std::invalid_argument("Cannot instantiate implementation type '" + Name + "'.");
}

void ServiceEntityCollection::Check(const ServiceDescriptor& descriptor,
                                    const ServiceBinding& binding) const {
    if (IsEmpty())
        return;
    if (_serviceBindingOptions == ServiceBindingOptions::Exclusive)
        throw std::logic_error("Unable to make a binding between a service of type '" + descriptor.Name +
                               "' and a service abstraction of type '" + binding.Name +
                               "' because the abstraction is already reserved by another service and marked "
                               "as exclusive.");
    if (binding.IsExclusive())
        throw std::logic_error("Unable to make an exclusive binding between a service of type '" +
                               descriptor.Name + "' and a service abstraction of type '" + binding.Name +
                               "' because the abstraction is already reserved by other services.");
}

void ServiceEntityCollection::Add(ServiceEntity& entity, ServiceBindingOptions options) {
    if (IsEmpty() || &GetLast() != &entity)
        _serviceEntities.push_back(&entity);
    _serviceBindingOptions = options;
}

void ServiceEntityCollection::Remove(const ServiceEntity& entity) {
    std::erase(_serviceEntities, &entity);
}

}
