#include "gameflow/loading/BaseLoadingStep.h"

#include "engine/core/Log.h"
#include "foundation/CustomDebug.h"

#include <chrono>

namespace GameFlow {

COMPONENT(BaseLoadingStep)

Task<> BaseLoadingStep::LoadStep(std::function<void(const BaseLoadingStep&)> onLoaded) {
    using Clock = std::chrono::steady_clock;
    const auto start = Clock::now();
    const std::string name(GetType().GetName());
    try {
        co_await LoadStepInternal();
    } catch (...) {
        Log::CurrentException("The game starts without " + name);
    }
    const auto time = std::chrono::duration_cast<std::chrono::milliseconds>(Clock::now() - start);
    CustomDebug::Log(name + " loading time: " + std::to_string(time.count()) + " ms");
    onLoaded(*this);
}

}
