/*
 * Waits for the task to end and only then calls the callback, if there is one.
 */
#include "foundation/extensions/AsyncOperationExtension.h"

namespace GameFlow {

Task<> AsyncOperationExtension::StartRoutine(Task<> routine, std::function<void()> finishCallback) {
    co_await std::move(routine);
    if (finishCallback)
        finishCallback();
}

}
