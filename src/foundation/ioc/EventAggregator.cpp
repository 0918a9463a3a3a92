/*
 * Keeps the list of subscriptions behind a mutex. A token is the shared descriptor itself, so
 * removing compares pointers, and a Scope only has to remember its tokens to end them together.
 */
#include "foundation/ioc/EventAggregator.h"

#include <algorithm>
#include <utility>

namespace Modules::Trellis::Ioc {

SubscriptionToken EventAggregator::Add(SubscriberDescriptor descriptor) {
    const std::lock_guard lock(_mutex);
    for (const auto& known : _subscribers)
        if (*known == descriptor)
            return known;
    return _subscribers.emplace_back(std::make_shared<SubscriberDescriptor>(std::move(descriptor)));
}

bool EventAggregator::RemoveSubscriber(const SubscriptionToken& token) {
    const std::lock_guard lock(_mutex);
    return std::erase_if(_subscribers, [&](const auto& subscriber) { return subscriber == token; }) > 0;
}

int EventAggregator::GetSubscribersCount() const {
    const std::lock_guard lock(_mutex);
    return int(_subscribers.size());
}

bool EventAggregator::Scope::RemoveSubscriber(const SubscriptionToken& token) {
    std::erase(_tokens, token);
    return _eventAggregator.RemoveSubscriber(token);
}

void EventAggregator::Scope::Dispose() {
    // Empties the list before the loop, which leaves the scope ready for new subscriptions.
    for (const SubscriptionToken& token : std::exchange(_tokens, {}))
        _eventAggregator.RemoveSubscriber(token);
}

}
