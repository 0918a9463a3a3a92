#pragma once

#include "engine/core/Task.h"

#include <concepts>
#include <memory>

namespace Modules::Trellis::Ioc {

/// Marks a class whose objects can be sent over the event bus. One that is a special case of another says so
/// with "using BaseEvent = MilkIsOut;": then objects that subscribe as a whole and know only that one get it
/// too.
struct IEvent {};

/// Stands for one subscription, to end it.
class ISubscriptionToken {
public:
    virtual ~ISubscriptionToken() = default;
};
using SubscriptionToken = std::shared_ptr<const ISubscriptionToken>;

/// What all subscribers have in common. Whoever wants several kinds of events derives from several of those
/// below.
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
