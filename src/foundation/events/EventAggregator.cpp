/*
 * Keeps one list of subscriptions, in which a descriptor serves as its own token. Adding an equal
 * subscriber returns the token that is already there. A scope passes its calls on to the
 * aggregator and records the tokens it gets back, so that Dispose can end them together.
 */
#include "foundation/events/EventAggregator.h"

#include <algorithm>
#include <utility>

namespace Modules::Trellis::Ioc {

namespace {

/// Finds the token's subscription. Pointers don't suffice, since two tokens may stand for one subscription.
auto IsEqualTo(const SubscriptionToken& token) {
    // A null token casts to null and matches nothing, so its removal returns false. The predicate
    // holds a raw pointer, so the token has to outlive it.
    return [descriptor = dynamic_cast<const ISubscriberDescriptor*>(token.get())](const auto& other) {
        return descriptor && descriptor->Equals(dynamic_cast<const ISubscriberDescriptor&>(*other));
    };
}

}

SubscriptionToken EventAggregator::AddSubscriberImplementation(
    std::shared_ptr<const ISubscriberDescriptor> subscriber) {
    const std::lock_guard lock(_mutex);
    const auto known = std::ranges::find_if(_subscribers, IsEqualTo(subscriber));
    return known == _subscribers.end() ? _subscribers.emplace_back(std::move(subscriber)) : *known;
}

bool EventAggregator::RemoveSubscriber(const SubscriptionToken& token) {
    const std::lock_guard lock(_mutex);
    return std::erase_if(_subscribers, IsEqualTo(token)) > 0;
}

int EventAggregator::GetSubscribersCount() const {
    const std::lock_guard lock(_mutex);
    return int(_subscribers.size());
}

// The unnamed parameter lives in the coroutine's frame. That keeps the event alive while a
// suspended subscriber still refers to it.
engine::Task<> EventAggregator::KeepEvent(engine::Task<> task, std::shared_ptr<const IEvent>) {
    co_await task;
}

SubscriptionToken EventAggregator::Scope::AddSubscriberImplementation(
    std::shared_ptr<const ISubscriberDescriptor> subscriber) {
    const std::lock_guard lock(_mutex);
    const SubscriptionToken token = _eventAggregator.AddSubscriberImplementation(std::move(subscriber));
    // An equal subscriber gets the known token back, so comparing pointers is enough to record it
    // once.
    if (std::ranges::find(_tokens, token) == _tokens.end())
        _tokens.push_back(token);
    return token;
}

bool EventAggregator::Scope::RemoveSubscriber(const SubscriptionToken& token) {
    const std::lock_guard lock(_mutex);
    std::erase_if(_tokens, IsEqualTo(token));
    // The result is the aggregator's, so it can be true for a token this scope never recorded.
    return _eventAggregator.RemoveSubscriber(token);
}

int EventAggregator::Scope::GetSubscribersCount() const {
    const std::lock_guard lock(_mutex);
    return int(_tokens.size());
}

void EventAggregator::Scope::Dispose() {
    const std::lock_guard lock(_mutex);
    // The list is emptied first, so a second Dispose finds nothing to remove.
    for (const SubscriptionToken& token : std::exchange(_tokens, {}))
        _eventAggregator.RemoveSubscriber(token);
}

}
