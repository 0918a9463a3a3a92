#pragma once

#include "engine/core/Wait.h"
#include "foundation/ioc/IEventSubscriber.h"

#include <functional>
#include <mutex>
#include <typeindex>
#include <vector>

namespace Modules::Trellis::Ioc {

/// Brings events to all who want their kind, on any thread. Game code uses EventDispatcher, which is the one
/// for the whole game.
class EventAggregator {
public:
    template<typename T>
    using Handler = std::function<engine::Task<>(const T&)>;

    // An object that subscribes twice is called once; functions are all different.
    template<typename T>
    SubscriptionToken AddSubscriber(IEventSubscriber<T>& subscriber) {
        return Add({nullptr, &subscriber, typeid(T)});
    }
    template<typename T>
    SubscriptionToken AddSubscriber(Handler<T> handler) {
        const auto subscriber = std::make_shared<FunctionSubscriber<T>>(std::move(handler));
        return Add({subscriber, subscriber.get(), typeid(T)});
    }
    /// Gets every kind of event for which it is an IEventSubscriber.
    SubscriptionToken AddSubscriber(IAnyEventSubscriber& subscriber) {
        return Add({nullptr, &subscriber, typeid(void)});
    }

    /// False if there is no such subscription any more.
    bool RemoveSubscriber(const SubscriptionToken& token);

    int GetSubscribersCount() const;

    /// Calls all who have subscribed by now. The task ends with the last of theirs, and the event lives as
    /// long.
    template<std::derived_from<IEvent> T>
    engine::Task<> PublishEventAsync(T event) {
        co_await engine::All(CallSubscribers(event));
    }

    /// Subscriptions that end together.
    class Scope {
    public:
        explicit Scope(EventAggregator& eventAggregator) : _eventAggregator(eventAggregator) {}
        Scope(const Scope&) = delete;
        ~Scope() { Dispose(); }

        template<typename Subscriber>
        SubscriptionToken AddSubscriber(Subscriber&& subscriber) {
            return _tokens.emplace_back(_eventAggregator.AddSubscriber(std::forward<Subscriber>(subscriber)));
        }
        bool RemoveSubscriber(const SubscriptionToken& token);
        int GetSubscribersCount() const { return int(_tokens.size()); }

        /// Ends them now. The scope can be used again.
        void Dispose();

    private:
        EventAggregator& _eventAggregator;
        std::vector<SubscriptionToken> _tokens;
    };

private:
    template<typename T>
    struct FunctionSubscriber : IEventSubscriber<T> {
        explicit FunctionSubscriber(Handler<T> handler) : handler(std::move(handler)) {}
        engine::Task<> OnHandleEventAsync(const T& event) override { return handler(event); }
        Handler<T> handler;
    };

    struct SubscriberDescriptor : ISubscriptionToken {
        SubscriberDescriptor(std::shared_ptr<IAnyEventSubscriber> owned, IAnyEventSubscriber* subscriber,
                             std::type_index event)
            : owned(std::move(owned)), subscriber(subscriber), event(event) {}
        bool operator==(const SubscriberDescriptor& other) const {
            return subscriber == other.subscriber && event == other.event;
        }
        std::shared_ptr<IAnyEventSubscriber> owned;
        IAnyEventSubscriber* subscriber;
        std::type_index event;  // void: all that the subscriber understands.
    };

    SubscriptionToken Add(SubscriberDescriptor descriptor);

    template<typename T>
    std::vector<engine::Task<>> CallSubscribers(const T& event) {
        std::vector<engine::Task<>> tasks;
        const std::lock_guard lock(_mutex);
        for (const auto& descriptor : std::vector(_subscribers))
            if (descriptor->event == typeid(T) || descriptor->event == typeid(void))
                if (auto* subscriber = dynamic_cast<IEventSubscriber<T>*>(descriptor->subscriber))
                    tasks.push_back(subscriber->OnHandleEventAsync(event));
        return tasks;
    }

    std::vector<std::shared_ptr<const SubscriberDescriptor>> _subscribers;
    mutable std::recursive_mutex _mutex;  // Subscribers may add and remove others while they are called.
};

}
