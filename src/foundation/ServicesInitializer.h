#pragma once

#include "foundation/GameFlow.h"
#include "foundation/IInitializable.h"

#include <memory>
#include <mutex>

namespace GameFlow {

class Scheduler;

/// Starts outside services without holding up the game, and tells when all of them have reported.
class ServicesInitializer : public Component {
    FIELDS(ServicesInitializer, Component)

public:
    using Service = std::shared_ptr<IInitializable>;

    /// Failed if any service has failed so far; None if there was nothing to start.
    Event<InitializationStatus> OnInitialized;

    /// Starts one service after another. What is starting already is left alone. An error of a service that
    /// starts on the main thread ends this; one that starts on its own thread has failed then.
    Task<> Initialize(std::vector<Service> services, bool isConsentAvailable);

    /// Those that have started.
    std::vector<Service> GetAvailableServices() const;

protected:
    // Just before and after OnInitialized; only before it if there was nothing to start.
    virtual void BeforeInitializationCallback(InitializationStatus) {}
    virtual void AfterInitializationCallback(InitializationStatus) {}

    /// On the thread of the service that has just reported, with those that are available now.
    virtual void AvailableServices_OnCollectionChanged(const std::vector<Service>&) {}

private:
    void InitializeService(const Service& service, bool isConsentAvailable);
    Task<> InitializeServiceAsync(Service service, bool isConsentAvailable);
    void Service_OnServiceInitialized(const Service& service, InitializationStatus status);
    void Fail(const Service& service, const std::exception& error);
    void Report(const std::string& problem);
    void CallOnMainThread(const std::function<void()>& action);

    std::weak_ptr<Scheduler> _scheduler;  // Leads back to the main thread. Set before other threads begin.

    mutable std::mutex _serviceInitializationLock;  // Guards everything below.
    std::vector<Service> _initializingServices;
    std::vector<Service> _availableServices;
    bool _isAnyServiceInitializationFailed = false;
};

}
