#pragma once

#include <concepts>
#include <functional>

namespace GameFlow {

/// A std::function that can be compared. Selector is the short name for functions without arguments.
template<typename... Arguments>
class SelectorOf {
    using Function = std::function<void(Arguments...)>;

public:
    template<typename Target, std::derived_from<Target> Self>
    SelectorOf(Self* target, void (Target::*method)(Arguments...))
        : SelectorOf(Bound<Target>{target, method}) {}

    /// A lambda that captures variables isn't equal to any selector, not even to a copy of itself.
    template<std::invocable<Arguments...> Action>
    requires(!std::same_as<Action, SelectorOf>) SelectorOf(Action action) : _action(std::move(action)) {
        if constexpr (std::equality_comparable<Action>)
            _equals = [](const Function& a, const Function& b) {
                const Action* first = a.template target<Action>();
                const Action* second = b.template target<Action>();
                return first && second && *first == *second;
            };
    }
    SelectorOf(std::nullptr_t) {}

    explicit operator bool() const { return bool(_action); }
    void operator()(Arguments... arguments) const { _action(arguments...); }
    bool operator==(const SelectorOf& other) const { return _equals && _equals(_action, other._action); }

private:
    template<typename Target>
    struct Bound {
        Target* target;
        void (Target::*method)(Arguments...);
        void operator()(Arguments... arguments) const { (target->*method)(arguments...); }
        bool operator==(const Bound&) const = default;
    };

    Function _action;
    bool (*_equals)(const Function&, const Function&) = nullptr;
};

/// Two selectors of the same method of the same object are equal:
///
///     scheduler.ScheduleMethod(this, {this, &Banner::Hide}, 2);
///     scheduler.PauseMethod(this, {this, &Banner::Hide});
using Selector = SelectorOf<>;

}
