#pragma once

#include "foundation/events/EventAggregator.h"

namespace Modules::Trellis::Ioc {

/// Passes events to the whole game. Used by modules that know nothing of the game, such as consent:
///
///     _token = EventDispatcher::Subscribe<PrivacyPersonalDataDeletingDetected>([this](const auto&) { ... });
///     EventDispatcher::Dispatch(PrivacyPersonalDataDeletingDetected());
///     EventDispatcher::Unsubscribe(_token);
class EventDispatcher {
public:
    /// The function may return a Task. Dispatch doesn't wait for its end.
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

/// The player has asked a service outside the game to delete all personal data. Never raised.
struct PrivacyPersonalDataDeletingDetected : IEvent {};

/// The window in which new players accept the terms and the privacy policy can be opened. Never raised.
struct PrivacyFirstGdprPopupReadyToShow : IEvent {};

}

namespace GameFlow {
using Modules::Trellis::Ioc::EventDispatcher;
using Modules::Trellis::Ioc::PrivacyPersonalDataDeletingDetected;
}
