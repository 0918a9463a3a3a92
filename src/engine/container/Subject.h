#pragma once

#include "engine/core/Event.h"

namespace engine {

/// A stream of values to subscribe to. Subscriptions of destroyed components end by themselves.
template<typename T>
class Observable {
public:
    Observable() = default;
    Observable(const Observable&) = delete;

    template<typename Target, typename Action>
    void Subscribe(Target* target, Action action) {
        if (!_isDisposed)
            _event.Add(target, std::move(action));
    }
    template<typename Target>
    void Unsubscribe(Target* target) {
        _event.RemoveAll(target);
    }

protected:
    Event<const T&> _event;
    bool _isDisposed = false;
};

/// A stream of values for its owner, who can publish. Pass it to others as an Observable.
template<typename T>
class Subject : public Observable<T> {
public:
    void Publish(const T& value) const {
        if (!this->_isDisposed)
            this->_event(value);
    }

    /// Removes all subscriptions. No values are published after that.
    void Dispose() {
        this->_isDisposed = true;
        this->_event.Clear();
    }
};

}
