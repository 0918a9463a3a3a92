#pragma once

#include "engine/core/TypeName.h"
#include "foundation/events/IEventSubscriber.h"

#include <functional>
#include <optional>
#include <typeindex>

namespace Modules::Trellis::Ioc {

/// A subscriber, together with the events that it gets. Descriptors of the same subscriber are equal, so a
/// subscription can be found by making a new descriptor.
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

/// A function that gets a single type of event. Two plain functions can be compared; lambdas and other
/// function objects are never equal.
template<typename T>
class DelegateSubscriberDescriptor : public ISingleEventSubscriberDescriptor<T> {
public:
    using Handler = std::function<engine::Task<>(const T&)>;
    explicit DelegateSubscriberDescriptor(Handler subscriber) : _subscriber(std::move(subscriber)) {}

    engine::Task<> PublishEventAsync(const T& event) const override { return _subscriber(event); }
    bool Equals(const ISubscriberDescriptor& other) const override {
        using Function = engine::Task<> (*)(const T&);
        const auto same = dynamic_cast<const DelegateSubscriberDescriptor*>(&other);
        const Function* const function = _subscriber.template target<Function>();
        const Function* const otherFunction = same ? same->_subscriber.template target<Function>() : nullptr;
        return same == this || (function && otherFunction && *function == *otherFunction);
    }

private:
    Handler _subscriber;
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

    /// Passes the event to the subscriber. If the subscriber doesn't handle this type of event, tries its
    /// BaseEvent. Returns nothing if it handles neither.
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
