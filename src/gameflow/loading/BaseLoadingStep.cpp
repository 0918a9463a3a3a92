/*
 * Wraps the work of a step so that its time is measured, an exception ends in the log, and the
 * callback runs in either case.
 */
#include "gameflow/loading/BaseLoadingStep.h"

#include "engine/core/Log.h"
#include "gameflow/loading/GameLoadingService.h"

#include <chrono>

namespace GameFlow {

COMPONENT(BaseLoadingStep)

Task<> BaseLoadingStep::LoadStep(std::function<void(const BaseLoadingStep&)> onLoaded) {
    using Clock = std::chrono::steady_clock;
    const auto start = Clock::now();
    const std::string name(GetType().GetName());
    try {
        co_await LoadStepInternal();
        GameLoadingService::Log(name + " successfully loaded");
    } catch (...) {
        Log::CurrentException("The game starts without " + name);
    }
    const auto time = std::chrono::duration_cast<std::chrono::milliseconds>(Clock::now() - start);
    GameLoadingService::Log(name + " Step loading time : " + std::to_string(time.count()));
    // Failed steps get here too: GameLoadingService adds their weight in this callback, and its
    // final wait couldn't end without it.
    onLoaded(*this);
}

}
