#pragma once

#include "engine/core/Event.h"

namespace engine {

/// A stream of values that others may only listen to. A component that listens is skipped once it is
/// destroyed; whoever wants only some of the values looks at them.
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

/// A stream of values as its owner sees it. Give others an Observable of it.
template<typename T>
class Subject : public Observable<T> {
public:
    void Publish(const T& value) const {
        if (!this->_isDisposed)
            this->_event(value);
    }

    /// Lets go of all who listen. Nothing is published after that.
    void Dispose() {
        this->_isDisposed = true;
        this->_event.Clear();
    }
};

}
