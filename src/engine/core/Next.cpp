#include "engine/core/Next.h"

namespace engine {

Task<> Next(Event<>& event) {
    const Caught<bool> caught;  // Ends the event's handler when the task is destroyed.
    auto list = std::make_shared<WaitList>();
    WaitList& waiting = *list;
    event.Add(&caught, [list = std::move(list)] { list->ResumeAll(); });
    co_await FrameAwaiter(waiting);
}

}
