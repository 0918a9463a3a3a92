#pragma once

#include "engine/core/Event.h"
#include "engine/core/Ref.h"
#include "engine/core/Task.h"

#include <exception>
#include <functional>
#include <optional>

namespace engine {

/// Holds an event's value for the waiting task. Destroying this object also ends the event's handler.
template<typename T>
class Caught : public Object {
public:
    std::string GetDescription() const override { return "A wait for an event"; }

    std::optional<T> value;
    std::exception_ptr error;

private:
    void DestroyNow() override {}
};

/// The type in which the value of an event is kept: a Ref for engine objects, or else a copy.
template<typename T, typename Value = std::remove_cvref_t<T>>
using Kept = std::conditional_t<std::derived_from<Value, Object>, Ref<Value>, Value>;

/// Waits until the event is raised, and returns its value. isWanted can skip values:
///
///     const auto signal = co_await Next(signalBus.Of<WeaponChangedSignal>());
///
/// The waiting task continues while the event is still being raised, so it can't miss the next one.
template<typename T>
Task<Kept<T>> Next(Event<T>& event, std::function<bool(const std::remove_cvref_t<T>&)> isWanted = {}) {
    Caught<Kept<T>> caught;
    // Owned by the handler: if the event is destroyed, so is the list, which stops the task.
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

/// Waits for an event without a value.
Task<> Next(Event<>& event);

}
