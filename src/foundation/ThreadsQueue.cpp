#include "foundation/ThreadsQueue.h"

#include <thread>
#include <utility>

namespace GameFlow {

COMPONENT(ThreadsQueue)

void ThreadsQueue::QueueOnMainThread(std::function<void()> action) {
    const std::lock_guard lock(_mutex);
    _actions.push_back(std::move(action));
}

void ThreadsQueue::RunAsync(std::function<void()> action) {
    std::thread(std::move(action)).detach();
}

// Without the lock, so that an action may add others for the next frame.
void ThreadsQueue::OnFrame() {
    std::vector<std::function<void()>> actions;
    {
        const std::lock_guard lock(_mutex);
        actions.swap(_actions);
    }
    for (const auto& action : actions)
        action();
}

}
