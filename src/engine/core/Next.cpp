#include "engine/core/Next.h"

namespace engine {

Task<> Next(Event<>& event) {
    const Caught<bool> caught;  // The handler ends when this is destroyed with the task.
    auto list = std::make_shared<WaitList>();
    WaitList& waiting = *list;
    event.Add(&caught, [list = std::move(list)] { list->ResumeAll(); });
    co_await FrameAwaiter(waiting);
}

}
