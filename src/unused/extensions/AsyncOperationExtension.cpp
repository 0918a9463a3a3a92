/*
 * Keeps started tasks in the shared list _routines, by which StopRoutine recognises them. A
 * per-frame function is first turned into a task by RunUntilFalse; RunAndCall then wraps the
 * operation to add the callback.
 */
#include "unused/extensions/AsyncOperationExtension.h"

namespace GameFlow {

namespace {

Task<> RunUntilFalse(std::function<bool()> routine) {
    while (routine())
        co_await NextFrame();
}

// The parameters are taken by value because the coroutine outlives the call that starts it, and
// references could dangle after co_await.
Task<> RunAndCall(Task<> operation, std::function<void()> finishCallback) {
    co_await std::move(operation);
    if (finishCallback)
        finishCallback();
}

}

Task<> AsyncOperationExtension::StartRoutine(std::function<bool()> routine,
                                             std::function<void()> finishCallback) {
    return StartRoutine(RunUntilFalse(std::move(routine)), std::move(finishCallback));
}

Task<> AsyncOperationExtension::StartRoutine(Task<> operation, std::function<void()> finishCallback) {
    // Finished tasks are swept out only here, so some may stay in the list until the next start.
    std::erase_if(_routines, [](const Task<>& routine) { return routine.IsFinished(); });
    return _routines.emplace_back(RunAndCall(std::move(operation), std::move(finishCallback)));
}

void AsyncOperationExtension::StopRoutine(const Task<>& routine) {
    if (std::erase(_routines, routine) > 0)
        routine.Stop();
}

}
