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

// A service outlives its report, so it must hold neither itself nor the initializer, which holds the service.
void ServicesInitializer::InitializeService(const Service& service, bool isConsentAvailable) {
    const std::weak_ptr<IInitializable> weakService = service;
    const std::weak_ptr<Object> weakSelf = weak_from_this();
    service->SetUserConsent(isConsentAvailable);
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
    Service_OnServiceInitialized(service, InitializationStatus::Failed);
}

void ServicesInitializer::Report(const std::string& problem) {
    CallOnMainThread([problem] { CustomDebug::LogError(problem); });
}

// If the game has closed meanwhile, nobody wants to know any more.
void ServicesInitializer::CallOnMainThread(const std::function<void()>& action) {
    if (const std::shared_ptr<Scheduler> scheduler = _scheduler.lock())
        scheduler->CallMethodWithDelay(this, action, 0);
}

// A service that hangs must not keep the game from ending, so nobody waits for its thread.
Task<> ServicesInitializer::InitializeServiceAsync(Service service, bool isConsentAvailable) {
    try {
        service->PreInitialize();
    } catch (const std::exception& error) {
        Fail(service, error);
        co_return;
    }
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
    // It has a name because GCC 12 destroys the captures of a lambda twice that is made while waiting.
    const std::function<bool()> hasEnded = [isDone] { return isDone->load(); };
    co_await Until(hasEnded);
}

// The last report leads back to the main thread.
void ServicesInitializer::Service_OnServiceInitialized(const Service& service, InitializationStatus status) {
    const std::lock_guard lock(_serviceInitializationLock);
    const bool wasAvailable = std::erase(_availableServices, service);
    if (status == InitializationStatus::Failed) {
        _isAnyServiceInitializationFailed = true;
        Report("Service " + service->GetServiceName() + " initialized with status Failed");
    } else {
        _availableServices.push_back(service);
    }
    if (wasAvailable || status != InitializationStatus::Failed)
        AvailableServices_OnCollectionChanged(_availableServices);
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
