/*
 * Starts services in turn and collects their results, which may arrive on other threads.
 * Initialize first lists the services as starting, then runs each one here or on a thread of its
 * own. Reports and caught exceptions end up in Service_OnServiceInitialized, which moves the
 * service between the lists under the lock. When the last one has left the starting list, the
 * result goes through the Scheduler to the main thread.
 */
#include "foundation/ServicesInitializer.h"

#include "foundation/CustomDebug.h"
#include "foundation/Scheduler.h"

#include <algorithm>
#include <atomic>
#include <thread>

namespace GameFlow {

COMPONENT(ServicesInitializer)

Task<> ServicesInitializer::Initialize(std::vector<Service> services, bool isConsentAvailable) {
    if (services.empty()) {
        BeforeInitializationCallback(InitializationStatus::None);
        OnInitialized(InitializationStatus::None);
        co_return;
    }
    if (_scheduler.expired())
        _scheduler = std::static_pointer_cast<Scheduler>(Scheduler::Instance().shared_from_this());
    {
        // The services are all listed before the first one starts. Otherwise a quick first service
        // would empty the list and raise OnInitialized too early. A service given twice is started
        // once: of A, A, B, the second A is found in the list and dropped.
        const std::lock_guard lock(_serviceInitializationLock);
        std::erase_if(services, [&](const Service& service) {
            const bool isStarting = std::ranges::count(_initializingServices, service) > 0;
            if (!isStarting)
                _initializingServices.push_back(service);
            return isStarting;
        });
    }
    for (const Service& service : services)
        if (service->IsAsyncInitializationEnabled())
            co_await InitializeServiceAsync(service, isConsentAvailable);
        else
            InitializeService(service, isConsentAvailable);
}

std::vector<ServicesInitializer::Service> ServicesInitializer::GetAvailableServices() const {
    const std::lock_guard lock(_serviceInitializationLock);
    return _availableServices;
}

// Weak pointers, because the service and this object would otherwise keep each other in memory for ever.
void ServicesInitializer::InitializeService(const Service& service, bool isConsentAvailable) {
    const std::weak_ptr<IInitializable> weakService = service;
    const std::weak_ptr<Object> weakSelf = weak_from_this();
    service->SetUserConsent(isConsentAvailable);
    // Drops the handler of an earlier start, so that one report isn't handled twice. The new
    // handler must be added before Initialize, because a service may report from within that call.
    service->OnServiceInitialized.RemoveAll(this);
    service->OnServiceInitialized.Add(
        this, [weakSelf, weakService](IInitializable&, InitializationStatus status) {
            if (const auto self = std::static_pointer_cast<ServicesInitializer>(weakSelf.lock()))
                self->Service_OnServiceInitialized(weakService.lock(), status);
        });
    service->Initialize();
}

void ServicesInitializer::Fail(const Service& service, const std::exception& error) {
    Report("Task " + service->GetServiceName() + " Exception Message " + error.what() + "with StackTrace ");
    // Takes the same path as a reported failure, so the service leaves the starting list and can't
    // hold up the final result. The lock must be free here.
    Service_OnServiceInitialized(service, InitializationStatus::Failed);
}

void ServicesInitializer::Report(const std::string& problem) {
    CallOnMainThread([problem] { CustomDebug::LogError(problem); });
}

// Calls a function in the next frame on the main thread. Does nothing if the game has closed meanwhile.
void ServicesInitializer::CallOnMainThread(const std::function<void()>& action) {
    // The task keeps this object in memory until the call is made, so actions may use "this".
    if (const std::shared_ptr<Scheduler> scheduler = _scheduler.lock())
        scheduler->CallMethodWithDelay(this, action, 0);
}

// The thread is detached, so that a service that hangs can't keep the game from closing.
Task<> ServicesInitializer::InitializeServiceAsync(Service service, bool isConsentAvailable) {
    try {
        service->PreInitialize();
    } catch (const std::exception& error) {
        Fail(service, error);
        co_return;
    }
    // The thread holds this object and the flag by shared pointers, because it may outlive the
    // waiting task.
    const auto self = std::static_pointer_cast<ServicesInitializer>(shared_from_this());
    const auto isDone = std::make_shared<std::atomic<bool>>(false);
    std::thread([self, service, isConsentAvailable, isDone] {
        try {
            self->InitializeService(service, isConsentAvailable);
        } catch (const std::exception& error) {
            self->Fail(service, error);
        }
        *isDone = true;
    }).detach();
    // GCC 12 destroys the captures of a lambda twice if it is created inside the co_await.
    const std::function<bool()> hasEnded = [isDone] { return isDone->load(); };
    co_await Until(hasEnded);
}

// Called on the thread of the service. After the last service, raises OnInitialized on the main thread.
void ServicesInitializer::Service_OnServiceInitialized(const Service& service, InitializationStatus status) {
    // Stays locked to the end, so an override of AvailableServices_OnCollectionChanged must not
    // call GetAvailableServices: the mutex can't be locked twice by one thread.
    const std::lock_guard lock(_serviceInitializationLock);
    // Erasing first keeps a service that reports success again from being listed twice.
    const bool wasAvailable = std::erase(_availableServices, service);
    if (status == InitializationStatus::Failed) {
        _isAnyServiceInitializationFailed = true;
        Report("Service " + service->GetServiceName() + " initialized with status Failed");
    } else {
        _availableServices.push_back(service);
    }
    if (wasAvailable || status != InitializationStatus::Failed)
        AvailableServices_OnCollectionChanged(_availableServices);
    // With A and B starting, the report of A leaves B in the list and ends here, and that of B
    // goes on. A further report from A finds nothing to erase and ends here too.
    if (!std::erase(_initializingServices, service) || !_initializingServices.empty())
        return;
    const auto result =
        _isAnyServiceInitializationFailed ? InitializationStatus::Failed : InitializationStatus::Success;
    CallOnMainThread([this, result] {
        BeforeInitializationCallback(result);
        OnInitialized(result);
        AfterInitializationCallback(result);
    });
}

}
