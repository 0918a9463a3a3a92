#pragma once

#include "engine/core/Wait.h"
#include "foundation/events/ISubscribersCollection.h"

#include <mutex>
#include <vector>

namespace Modules::Trellis::Ioc {

/// Passes events to their subscribers. Can be used from any thread. Game code uses EventDispatcher.
class EventAggregator : public ISubscribersCollection {
public:
    using ISubscribersCollection::RemoveSubscriber;
    bool RemoveSubscriber(const SubscriptionToken& token) override;
    int GetSubscribersCount() const override;

    /// If a subscriber throws, the rest aren't called, and the caller gets the exception. The returned task
    /// ends when the tasks of all subscribers have ended.
    template<std::derived_from<IEvent> T>
    engine::Task<> PublishEventAsync(T event) {
        return engine::All(CallSubscribers(std::make_shared<const T>(std::move(event))));
    }

    /// A group of subscriptions that end together, with Dispose or with the scope. After Dispose the scope
    /// can be used again.
    class Scope : public ISubscribersCollection {
    public:
        explicit Scope(EventAggregator& eventAggregator) : _eventAggregator(eventAggregator) {}
        Scope(const Scope&) = delete;
        ~Scope() override { Dispose(); }

        using ISubscribersCollection::RemoveSubscriber;
        bool RemoveSubscriber(const SubscriptionToken& token) override;
        int GetSubscribersCount() const override;
        void Dispose();

    private:
        SubscriptionToken AddSubscriberImplementation(
            std::shared_ptr<const ISubscriberDescriptor> subscriber) override;

        EventAggregator& _eventAggregator;
        std::vector<SubscriptionToken> _tokens;
        mutable std::recursive_mutex _mutex;
    };
    std::unique_ptr<Scope> CreateScope() { return std::make_unique<Scope>(*this); }

private:
    SubscriptionToken AddSubscriberImplementation(
        std::shared_ptr<const ISubscriberDescriptor> subscriber) override;

    template<typename T>
    std::vector<engine::Task<>> CallSubscribers(const std::shared_ptr<const T>& event) {
        std::vector<engine::Task<>> tasks;
        const std::lock_guard lock(_mutex);
        for (const auto& subscriber : std::vector(_subscribers)) {
            if (!subscriber->HandlesEvent(typeid(T)))
                continue;
            if (const auto* complex = dynamic_cast<const ComplexSubscriberDescriptor*>(subscriber.get())) {
                if (const auto task = complex->OfferEventAsync(*event))
                    tasks.push_back(KeepEvent(*task, event));
            } else {
                const auto& single = dynamic_cast<const ISingleEventSubscriberDescriptor<T>&>(*subscriber);
                tasks.push_back(KeepEvent(single.PublishEventAsync(*event), event));
            }
        }
        return tasks;
    }

    // Waits for the task of a subscriber, and keeps the event in memory until then.
    static engine::Task<> KeepEvent(engine::Task<> task, std::shared_ptr<const IEvent> event);

    std::vector<std::shared_ptr<const ISubscriberDescriptor>> _subscribers;
    // Recursive, because subscribers may add and remove subscriptions while they are called.
    mutable std::recursive_mutex _mutex;
};

}
