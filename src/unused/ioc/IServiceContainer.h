#pragma once

#include "unused/ioc/IServiceProvider.h"

namespace Modules::Trellis::Ioc {

struct ServiceDescriptor;
class IServiceContainer;

/// A scope of a container: it has its own instances of services with the lifetime Scoped. When the scope
/// ends, they are released in the reverse order of their creation.
class IServiceScope : public IServiceProvider {
public:
    virtual IServiceContainer& GetServiceContainer() const = 0;

    /// Ends the scope now, and releases its services. After that, all requests throw.
    virtual void Dispose() = 0;
};

class IServiceScopeFactory {
public:
    virtual ~IServiceScopeFactory() = default;
    virtual std::unique_ptr<IServiceScope> CreateScope() = 0;
};

/// The functions of a container. A service can request this interface, or one of its bases, to get the
/// container that created it. The service must not keep it longer than the container lives.
class IServiceContainer : public IServiceProvider, public IServiceScopeFactory {
public:
    /// The number of services, including the three interfaces of the container itself.
    virtual int GetCount() const = 0;

    /// Throws if the container already has a service of the same class.
    virtual void AddService(const ServiceDescriptor& descriptor) = 0;

    /// Returns false if there is no service with this descriptor.
    virtual bool RemoveService(const ServiceDescriptor& descriptor) = 0;

    /// Releases all services of the container. After that, all requests throw.
    virtual void Dispose() = 0;
};

}
