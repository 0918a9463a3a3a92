#include "ads/controllers/AdvertisingController.h"

#include "ads/services/EventAdsImplementor.h"
#include "ads/services/IAdvertisingService.h"
#include "foundation/CustomDebug.h"
#include "foundation/ServicesInitializer.h"
#include "services/analytics/CommonEvents.h"

#include <utility>

namespace GameFlow {

namespace {

EventAdsImplementor* FindModule(const IAdvertisingService& service, AdModule kind) {
    for (EventAdsImplementor* module : service.GetSupportedAdsModules())
        if (module->GetAdModule() == kind)
            return module;
    return nullptr;
}

void Log(const std::string& service, const char* what, const AdReport& report) {
    CustomDebug::LogFormat("On {0} {1}: AdType = {2}; AdId = {3}; Result = {4}; Error: {5}; Delay = {6}",
                           {service, what, std::string(NameOf(report.module)), report.adIdentifier,
                            std::string(NameOf(report.result)), report.error, std::to_string(report.delay)});
}

}

void AdvertisingController::Initialize(const std::vector<std::shared_ptr<IAdvertisingService>>& services,
                                       CommonEvents* reports) {
    _reports = reports;
    for (const auto& service : services)
        if (EventAdsImplementor* module = FindModule(*service, _module))
            SubscribeOnServiceEvents(*module, service->GetServiceName());
}

void AdvertisingController::SubscribeOnServiceEvents(EventAdsImplementor& service, const std::string& name) {
    const auto relay = [&](auto& from, const char* what, auto handle) {
        from.Add(
            this,
            [this, name, what, handle](const AdReport& report) {
                const AdReport full = AddPlacement(report);
                Log(name, what, full);
                handle(full);
            });
    };
    relay(
        service.OnAdRespond, "AdRespond", [this](const AdReport& report) { OnAdRespond(report); });
    relay(
        service.OnAdStarted, "AdStarted", [this](const AdReport& report) { OnAdStarted(report); });
    relay(
        service.OnAdShow, "AdShow", [this](const AdReport& report) { AdvertisingService_OnAdShow(report); });
    relay(
        service.OnAdHide, "AdHide", [this](const AdReport& report) { AdvertisingService_OnAdHide(report); });
    relay(service.OnAdClick, "AdClick", [this](const AdReport& report) { OnAdClick(report); });
    service.OnAdRevenuePaidEvent.Add(this, &AdvertisingController::AdvertisingService_OnAdRevenuePaid);
}

AdReport AdvertisingController::AddPlacement(AdReport report) const {
    report.module = _module;
    report.placement = _advertisingPlacement;
    return report;
}

EventAdsImplementor* AdvertisingController::FindAvailable() const {
    for (const auto& started : _startedServices.GetAvailableServices()) {
        const auto* service = dynamic_cast<const IAdvertisingService*>(started.get());
        EventAdsImplementor* module = service ? FindModule(*service, _module) : nullptr;
        if (module && module->IsAvailable())
            return module;
    }
    return nullptr;
}

void AdvertisingController::Answer(AdActionResultType result) {
    if (const Callback callback = std::exchange(_advertisingHideCallback, nullptr))
        callback(result);
}

void AdvertisingController::AdvertisingService_OnAdShow(const AdReport& report) {
    if (report.result == AdActionResultType::Error) {
        _isShowing = false;
        Answer(AdActionResultType::Error);
    }
    OnAdShow(report);
}

void AdvertisingController::AdvertisingService_OnAdHide(const AdReport& report) {
    _isShowing = false;
    OnAdHide(report);
    Answer(report.result);
}

void AdvertisingController::AdvertisingService_OnAdRevenuePaid(const AdRevenue& revenue) const {
    if (_reports)
        _reports->SendAdRevenue(revenue);
}

}
