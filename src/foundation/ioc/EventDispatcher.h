#pragma once

#include "foundation/ioc/EventAggregator.h"

namespace Modules::Trellis::Ioc {

/// Tells the whole game about things that modules find out which know nothing of the game:
///
///     _token = EventDispatcher::Subscribe<PrivacyPersonalDataDeletingDetected>([this](const auto&) { ... });
///     EventDispatcher::Dispatch(PrivacyPersonalDataDeletingDetected());
///     EventDispatcher::Unsubscribe(_token);
class EventDispatcher {
public:
    template<std::derived_from<IEvent> T>
    static SubscriptionToken Subscribe(std::function<void(const T&)> callback) {
        return GetAggregator().AddSubscriber(
            EventAggregator::Handler<T>([callback = std::move(callback)](const T& event) -> engine::Task<> {
                callback(event);
                return engine::All({});
            }));
    }
    static void Unsubscribe(const SubscriptionToken& token) { GetAggregator().RemoveSubscriber(token); }

    template<std::derived_from<IEvent> T>
    static void Dispatch(const T& event) {
        GetAggregator().PublishEventAsync(event);
    }

private:
    static EventAggregator& GetAggregator();
};

/// Somebody has asked a service outside of the game to forget the player.
struct PrivacyPersonalDataDeletingDetected : IEvent {};

/// The window in which new players agree to our papers could open now.
struct PrivacyFirstGdprPopupReadyToShow : IEvent {};

}

namespace GameFlow {
using Modules::Trellis::Ioc::EventDispatcher;
using Modules::Trellis::Ioc::PrivacyPersonalDataDeletingDetected;
}
