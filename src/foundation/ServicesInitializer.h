#pragma once

#include "foundation/GameFlow.h"
#include "foundation/IInitializable.h"

#include <memory>
#include <mutex>

namespace GameFlow {

class Scheduler;

/// Starts services from outside the game, such as advertising.
class ServicesInitializer : public Component {
    FIELDS(ServicesInitializer, Component)

public:
    using Service = std::shared_ptr<IInitializable>;

    /// Raised when all services have started or failed: with Failed if any service has failed so far,
    /// otherwise Success. Raised with None if the list of services was empty.
    Event<InitializationStatus> OnInitialized;

    /// Starts the services one after the other, except those that are starting already. A service that throws
    /// counts as failed if it starts in the background. Otherwise the exception ends this task, and the
    /// remaining services aren't started.
    Task<> Initialize(std::vector<Service> services, bool isConsentAvailable);

    std::vector<Service> GetAvailableServices() const;  ///< Those that have started.

protected:
    // Called just before and after OnInitialized. AfterInitializationCallback isn't called without services.
    virtual void BeforeInitializationCallback(InitializationStatus) {}
    virtual void AfterInitializationCallback(InitializationStatus) {}

    /// Called with the new list of started services, on the thread of the service that has changed it.
    virtual void AvailableServices_OnCollectionChanged(const std::vector<Service>&) {}

private:
    void InitializeService(const Service& service, bool isConsentAvailable);
    Task<> InitializeServiceAsync(Service service, bool isConsentAvailable);
    void Service_OnServiceInitialized(const Service& service, InitializationStatus status);
    void Fail(const Service& service, const std::exception& error);
    void Report(const std::string& problem);
    void CallOnMainThread(const std::function<void()>& action);

    // Calls functions on the main thread. Set before other threads start.
    std::weak_ptr<Scheduler> _scheduler;

    mutable std::mutex _serviceInitializationLock;  // Guards the lists of services.
    std::vector<Service> _initializingServices;
    std::vector<Service> _availableServices;
    bool _isAnyServiceInitializationFailed = false;
};

}
