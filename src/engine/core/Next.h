#pragma once

#include "engine/core/Event.h"
#include "engine/core/Task.h"

#include <exception>
#include <functional>
#include <optional>

namespace engine {

/// What an event has told one waiting task. With the task ends its interest in the event.
template<typename T>
class Caught : public Object {
public:
    std::string GetDescription() const override { return "A wait for an event"; }

    std::optional<T> value;
    std::exception_ptr error;

private:
    void DestroyNow() override {}
};

/// The value of an event that can be kept: a Ref to a component, a copy of anything else.
template<typename T, typename Value = std::remove_cvref_t<T>>
using Kept = std::conditional_t<std::derived_from<Value, Object>, Ref<Value>, Value>;

/// Waits until the event happens, or happens with a value that is wanted, and gives that value:
///
///     const auto signal = co_await Next(signalBus.Of<WeaponChangedSignal>());
///
/// The waiting task goes on inside of the event, so it never misses the next one.
template<typename T>
Task<Kept<T>> Next(Event<T>& event, std::function<bool(const std::remove_cvref_t<T>&)> isWanted = {}) {
    Caught<Kept<T>> caught;
    // The event owns the list: a wait for an event that is gone ends.
    auto list = std::make_shared<WaitList>();
    WaitList& waiting = *list;
    event.Add(&caught, [&caught, list = std::move(list), isWanted = std::move(isWanted)](T value) {
        try {
            if (isWanted && !isWanted(value))
                return;
            caught.value = value;
        } catch (...) {
            caught.error = std::current_exception();
        }
        list->ResumeAll();
    });
    co_await FrameAwaiter(waiting);
    if (caught.error)
        std::rethrow_exception(caught.error);
    co_return *caught.value;
}

/// The same for an event without a value.
Task<> Next(Event<>& event);

}
