#pragma once

#include "unused/ioc/IServiceProvider.h"

namespace Modules::Trellis::Ioc {

struct ServiceDescriptor;
class IServiceContainer;

/// Has services of its own where their lifetime says so. They end with it, the last one first.
class IServiceScope : public IServiceProvider {
public:
    virtual IServiceContainer& GetServiceContainer() const = 0;

    /// Lets go of them now. From now on every question throws.
    virtual void Dispose() = 0;
};

class IServiceScopeFactory {
public:
    virtual ~IServiceScopeFactory() = default;
    virtual std::unique_ptr<IServiceScope> CreateScope() = 0;
};

/// What can be done with a container. A service may ask for this interface, or for one of its bases, to get
/// the container that made it; it should not keep it for longer than the container lives.
class IServiceContainer : public IServiceProvider, public IServiceScopeFactory {
public:
    virtual int GetCount() const = 0;  ///< The three interfaces count too.

    /// Throws if the container has a service of that type already.
    virtual void AddService(const ServiceDescriptor& descriptor) = 0;

    /// Takes the description with which the service was added. False if there is none like it.
    virtual bool RemoveService(const ServiceDescriptor& descriptor) = 0;

    /// From now on every question throws.
    virtual void Dispose() = 0;
};

}
