#include "unused/helpers/ThreadsQueue.h"

#include <algorithm>
#include <iterator>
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

// The functions are called without the lock, so that they may add others for the next frame.
void ThreadsQueue::OnFrame() {
    Actions currentActions;
    {
        const std::lock_guard lock(_mutex);
        currentActions.swap(_actions);
    }
    for (const auto& action : currentActions)
        action();
}

}
