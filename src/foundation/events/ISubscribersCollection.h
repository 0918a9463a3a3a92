#pragma once

#include "foundation/events/SubscriberDescriptor.h"

namespace Modules::Trellis::Ioc {

/// Base of a collection of subscriptions to events of any type. If the same subscriber is added twice, it is
/// called once. To end a subscription, pass its token or its subscriber.
class ISubscribersCollection {
public:
    virtual ~ISubscribersCollection() = default;

    template<typename T>
    SubscriptionToken AddSubscriber(IEventSubscriber<T>& subscriber) {
        return AddSubscriberImplementation(std::make_shared<SimpleSubscriberDescriptor<T>>(subscriber));
    }
    template<typename T>
    SubscriptionToken AddSubscriber(EventHandler<T> subscriber) {
        if (!subscriber)
            return nullptr;
        return AddSubscriberImplementation(
            std::make_shared<DelegateSubscriberDescriptor<T>>(std::move(subscriber)));
    }
    SubscriptionToken AddSubscriber(IAnyEventSubscriber& subscriber) {
        return AddSubscriberImplementation(std::make_shared<ComplexSubscriberDescriptor>(subscriber));
    }

    // Return false if there is no such subscription.
    virtual bool RemoveSubscriber(const SubscriptionToken& token) = 0;
    template<typename T>
    bool RemoveSubscriber(IEventSubscriber<T>& subscriber) {
        return RemoveSubscriber(std::make_shared<SimpleSubscriberDescriptor<T>>(subscriber));
    }
    template<typename T>
    bool RemoveSubscriber(EventHandler<T> subscriber) {
        return RemoveSubscriber(std::make_shared<DelegateSubscriberDescriptor<T>>(std::move(subscriber)));
    }
    bool RemoveSubscriber(IAnyEventSubscriber& subscriber) {
        return RemoveSubscriber(std::make_shared<ComplexSubscriberDescriptor>(subscriber));
    }

    virtual int GetSubscribersCount() const = 0;

protected:
    virtual SubscriptionToken AddSubscriberImplementation(
        std::shared_ptr<const ISubscriberDescriptor> subscriber) = 0;
};

}
