/*
 * Gives a service one function per event to call, and passes the report on to the listeners of the
 * matching event in IEventAds. Reports pass through the private Invoke, which adds the kind, so a
 * service needn't fill it in.
 */
#pragma once

#include "ads/services/IEventAds.h"

namespace GameFlow {

/// Raises the events of one kind of advertisement. The advertising service calls the Invoke functions.
class EventAdsImplementor : public IEventAds {
public:
    EventAdsImplementor(AdModule module, const IAdvertisingService& service)
        : _module(module), _advertisingService(service) {}

    AdModule GetAdModule() const override { return _module; }
    const IAdvertisingService& GetAdvertisingService() const { return _advertisingService; }

    // Reports are taken by value, as Invoke changes its own copy before the listeners see it.
    void Invoke_OnAdRespond(AdReport report) { Invoke(OnAdRespond, std::move(report)); }
    void Invoke_OnAdStarted(AdReport report) { Invoke(OnAdStarted, std::move(report)); }
    void Invoke_OnAdShow(AdReport report) { Invoke(OnAdShow, std::move(report)); }
    void Invoke_OnAdHide(AdReport report) { Invoke(OnAdHide, std::move(report)); }
    void Invoke_OnAdClick(AdReport report) { Invoke(OnAdClick, std::move(report)); }
    // Revenue skips Invoke, since it isn't an AdReport and gets no kind added.
    void Invoke_OnAdRevenuePaidEvent(const AdRevenue& revenue) { OnAdRevenuePaidEvent(revenue); }
    void Invoke_OnImpressionDataReceive(const std::string& impression, const std::string& adIdentifier,
                                        float revenue) {
        OnImpressionDataReceive(_advertisingService, _module, impression, adIdentifier, revenue);
    }

private:
    void Invoke(const engine::Event<const AdReport&>& event, AdReport report) const {
        // Overwrites whatever kind the caller has set; the placement stays as it was.
        report.module = _module;
        event(report);
    }

    const AdModule _module;
    // Only a reference, so the service has to outlive this object.
    const IAdvertisingService& _advertisingService;
};

}
