#pragma once

#include <concepts>
#include <functional>

namespace GameFlow {

/// An action that can be found again: two selectors of the same method of the same object are equal.
///
///     scheduler.ScheduleMethod(this, {this, &Banner::Hide}, 2);
///     scheduler.PauseMethod(this, {this, &Banner::Hide});
class Selector {
public:
    template<typename Target, std::derived_from<Target> Self>
    Selector(Self* target, void (Target::*method)()) : Selector(Bound<Target>{target, method}) {}

    /// A lambda is equal to nothing.
    template<std::invocable Action>
    requires(!std::same_as<Action, Selector>) Selector(Action action) : _action(std::move(action)) {
        if constexpr (std::equality_comparable<Action>)
            _equals = [](const std::function<void()>& a, const std::function<void()>& b) {
                const Action* first = a.target<Action>();
                const Action* second = b.target<Action>();
                return first && second && *first == *second;
            };
    }
    Selector(std::nullptr_t) {}

    explicit operator bool() const { return bool(_action); }
    void operator()() const { _action(); }
    bool operator==(const Selector& other) const { return _equals && _equals(_action, other._action); }

private:
    template<typename Target>
    struct Bound {
        Target* target;
        void (Target::*method)();
        void operator()() const { (target->*method)(); }
        bool operator==(const Bound&) const = default;
    };

    std::function<void()> _action;
    bool (*_equals)(const std::function<void()>&, const std::function<void()>&) = nullptr;
};

}
