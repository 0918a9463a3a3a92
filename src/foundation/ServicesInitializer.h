#pragma once

#include "foundation/GameFlow.h"
#include "foundation/IInitializable.h"

#include <memory>
#include <mutex>

namespace GameFlow {

class Scheduler;

/// Starts services from outside the game, such as advertising, and raises an event when all of them have
/// started or failed.
class ServicesInitializer : public Component {
    FIELDS(ServicesInitializer, Component)

public:
    using Service = std::shared_ptr<IInitializable>;

    /// Raised when all services have started or failed: with Failed if any service has failed so far,
    /// otherwise Success. Raised with None if the list of services was empty.
    Event<InitializationStatus> OnInitialized;

    /// Starts the services one after the other, except those that are starting already. If a service throws
    /// on the main thread, the exception ends this task, and the remaining services aren't started. If a
    /// service throws on a thread of its own, it counts as failed.
    Task<> Initialize(std::vector<Service> services, bool isConsentAvailable);

    /// Returns the services that have started.
    std::vector<Service> GetAvailableServices() const;

protected:
    // These functions are called just before and just after OnInitialized. If the list of services was empty,
    // only the first one is called.
    virtual void BeforeInitializationCallback(InitializationStatus) {}
    virtual void AfterInitializationCallback(InitializationStatus) {}

    /// Called with the services that have started, whenever their list has changed. Runs on the thread of the
    /// service that has just started or failed.
    virtual void AvailableServices_OnCollectionChanged(const std::vector<Service>&) {}

private:
    void InitializeService(const Service& service, bool isConsentAvailable);
    Task<> InitializeServiceAsync(Service service, bool isConsentAvailable);
    void Service_OnServiceInitialized(const Service& service, InitializationStatus status);
    void Fail(const Service& service, const std::exception& error);
    void Report(const std::string& problem);
    void CallOnMainThread(const std::function<void()>& action);

    // The scheduler that calls functions on the main thread. Set before other threads start.
    std::weak_ptr<Scheduler> _scheduler;

    mutable std::mutex _serviceInitializationLock;  // Guards the lists of services.
    std::vector<Service> _initializingServices;
    std::vector<Service> _availableServices;
    bool _isAnyServiceInitializationFailed = false;
};

}
