#include "unused/extensions/AsyncOperationExtension.h"

namespace GameFlow {

Task<> AsyncOperationExtension::StartRoutine(std::function<bool()> routine,
                                             std::function<void()> finishCallback) {
    while (routine())
        co_await NextFrame();
    if (finishCallback)
        finishCallback();
}

Task<> AsyncOperationExtension::StartRoutine(Task<> operation, std::function<void()> finishCallback) {
    co_await std::move(operation);
    if (finishCallback)
        finishCallback();
}

}
