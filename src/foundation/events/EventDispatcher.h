#pragma once

#include "foundation/events/EventAggregator.h"

namespace Modules::Trellis::Ioc {

/// Tells the whole game about things that modules find out which know nothing of the game:
///
///     _token = EventDispatcher::Subscribe<PrivacyPersonalDataDeletingDetected>([this](const auto&) { ... });
///     EventDispatcher::Dispatch(PrivacyPersonalDataDeletingDetected());
///     EventDispatcher::Unsubscribe(_token);
class EventDispatcher {
public:
    /// The function may return a Task that goes on after the call.
    template<std::derived_from<IEvent> T, std::invocable<const T&> Function>
    static SubscriptionToken Subscribe(Function function) {
        if constexpr (std::convertible_to<std::invoke_result_t<Function, const T&>, engine::Task<>>)
            return GetAggregator().AddSubscriber(EventHandler<T>(std::move(function)));
        else
            return GetAggregator().AddSubscriber(
                EventHandler<T>([function = std::move(function)](const T& event) -> engine::Task<> {
                    function(event);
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
