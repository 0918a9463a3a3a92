#pragma once

#include "engine/core/TypeName.h"
#include "foundation/events/IEventSubscriber.h"

#include <functional>
#include <memory>
#include <optional>
#include <typeindex>

namespace Modules::Trellis::Ioc {

/// A subscriber and its events. All descriptors of a subscriber are equal, so RemoveSubscriber can find a
/// subscription with a new one.
class ISubscriberDescriptor : public ISubscriptionToken {
public:
    virtual bool HandlesEvent(std::type_index event) const = 0;
    virtual bool Equals(const ISubscriberDescriptor& other) const = 0;
};

/// Describes a subscriber to a single type of event.
template<typename T>
class ISingleEventSubscriberDescriptor : public ISubscriberDescriptor {
public:
    virtual engine::Task<> PublishEventAsync(const T& event) const = 0;
    bool HandlesEvent(std::type_index event) const override { return event == typeid(T); }
};

/// A function that gets a single type of event. A handler is equal to its copies. Handlers that are made from
/// the same plain function are equal too, but not those that are made from the same lambda.
template<typename T>
class EventHandler {
public:
    using Function = std::function<engine::Task<>(const T&)>;
    template<typename Callable = Function>
    requires(!std::same_as<Callable, EventHandler> && std::constructible_from<Function, Callable>)
        EventHandler(Callable function = {})
        : _function(std::make_shared<Function>(std::move(function))) {}

    explicit operator bool() const { return bool(*_function); }
    engine::Task<> operator()(const T& event) const { return (*_function)(event); }
    bool operator==(const EventHandler& other) const {
        using Plain = engine::Task<> (*)(const T&);
        const Plain* const plain = _function->template target<Plain>();
        const Plain* const otherPlain = other._function->template target<Plain>();
        return _function == other._function || (plain && otherPlain && *plain == *otherPlain);
    }

private:
    std::shared_ptr<Function> _function;
};

template<typename T>
class DelegateSubscriberDescriptor : public ISingleEventSubscriberDescriptor<T> {
public:
    explicit DelegateSubscriberDescriptor(EventHandler<T> subscriber) : _subscriber(std::move(subscriber)) {}

    engine::Task<> PublishEventAsync(const T& event) const override { return _subscriber(event); }
    bool Equals(const ISubscriberDescriptor& other) const override {
        const auto same = dynamic_cast<const DelegateSubscriberDescriptor*>(&other);
        return same && same->_subscriber == _subscriber;
    }

private:
    EventHandler<T> _subscriber;
};

template<typename T>
class SimpleSubscriberDescriptor : public ISingleEventSubscriberDescriptor<T> {
public:
    explicit SimpleSubscriberDescriptor(IEventSubscriber<T>& subscriber) : _subscriber(subscriber) {}

    engine::Task<> PublishEventAsync(const T& event) const override {
        return _subscriber.OnHandleEventAsync(event);
    }
    bool Equals(const ISubscriberDescriptor& other) const override {
        const auto same = dynamic_cast<const SimpleSubscriberDescriptor*>(&other);
        return same && &same->_subscriber == &_subscriber;
    }

private:
    IEventSubscriber<T>& _subscriber;
};

/// Describes a subscriber that gets all events for which it is an IEventSubscriber.
class ComplexSubscriberDescriptor : public ISubscriberDescriptor {
public:
    explicit ComplexSubscriberDescriptor(IAnyEventSubscriber& subscriber) : _subscriber(subscriber) {}

    /// Calls the subscriber with the event or else its BaseEvent. Empty if the subscriber handles neither.
    template<typename T>
    std::optional<engine::Task<>> OfferEventAsync(const T& event) const {
        if (auto* const subscriber = dynamic_cast<IEventSubscriber<T>*>(&_subscriber))
            return subscriber->OnHandleEventAsync(event);
        if constexpr (requires { typename T::BaseEvent; })
            return OfferEventAsync<typename T::BaseEvent>(event);
        else
            return {};
    }

    /// Like OfferEventAsync, but logs a message if the subscriber doesn't handle the event.
    template<typename T>
    std::optional<engine::Task<>> PublishEventAsync(const T& event) const {
        std::optional<engine::Task<>> task = OfferEventAsync(event);
        if (!task)
            WarnOfRefusal(engine::FullNameOf<T>());
        return task;
    }

    // Always true: only OfferEventAsync finds out which events the subscriber handles.
    bool HandlesEvent(std::type_index) const override { return true; }
    bool Equals(const ISubscriberDescriptor& other) const override {
        const auto same = dynamic_cast<const ComplexSubscriberDescriptor*>(&other);
        return same && &same->_subscriber == &_subscriber;
    }

private:
    void WarnOfRefusal(std::string_view event) const;

    IAnyEventSubscriber& _subscriber;
};

}
