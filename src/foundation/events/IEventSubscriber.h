#pragma once

#include "engine/core/Task.h"

#include <concepts>
#include <memory>

namespace Modules::Trellis::Ioc {

/// Base of all events for EventDispatcher and EventAggregator. An event can name a more general one with
/// "using BaseEvent = MilkIsOut;". Then it also reaches an IAnyEventSubscriber that only handles MilkIsOut.
struct IEvent {};

/// A token that stands for a subscription. Needed to end the subscription.
class ISubscriptionToken {
public:
    virtual ~ISubscriptionToken() = default;
};
using SubscriptionToken = std::shared_ptr<const ISubscriptionToken>;

/// Base of all subscribers. To get several types of events, a class derives from several IEventSubscriber<T>.
class IAnyEventSubscriber {
public:
    virtual ~IAnyEventSubscriber() = default;
};

template<std::derived_from<IEvent> T>
class IEventSubscriber : public virtual IAnyEventSubscriber {
public:
    virtual engine::Task<> OnHandleEventAsync(const T& event) = 0;
};

}
