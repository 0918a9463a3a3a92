/*
 * Sorts the steps by policy, starts them in that order, and turns the weight of the finished ones
 * into progress.
 */
#include "gameflow/loading/GameLoadingService.h"

#include "foundation/CustomDebug.h"
#include "gameflow/loading/BaseLoadingStep.h"

#include <algorithm>

namespace GameFlow {

GameLoadingService::GameLoadingService(std::vector<Ref<BaseLoadingStep>>& steps) : _steps(steps) {
    for (const auto& step : _steps)
        if (step->loadingPolicy != LoadingPolicy::Forgotten)
            _loadingWeight += float(step->stepWeight);
}

Task<bool> GameLoadingService::LoadGame(const Subject<float>& loadingProgress) {
    // The enum values give the order: Async (0), Forgotten (1), Sync (2). Background steps thus
    // start before the first Sync step makes the loop wait. The stable sort keeps the list order
    // within a policy.
    std::ranges::stable_sort(_steps, {}, [](const auto& step) { return step->loadingPolicy; });
    for (const auto& step : _steps) {
        const Task<> loading =
            step->LoadStep([&](const BaseLoadingStep& loaded) { OnStepLoaded(loaded, loadingProgress); });
        if (step->loadingPolicy == LoadingPolicy::Sync)
            co_await loading;
    }
    // Async steps may still be running after the loop.
    co_await Until([this] { return _currentLoading >= _loadingWeight; });
    co_return true;
}

void GameLoadingService::OnStepLoaded(const BaseLoadingStep& step, const Subject<float>& loadingProgress) {
    if (step.loadingPolicy == LoadingPolicy::Forgotten)
        return;
    _currentLoading += float(step.stepWeight);
    // With counted weights 1, 1 and 2, the progress after the first step is 1 / 4 = 0.25.
    const float progress = _currentLoading / _loadingWeight;
    loadingProgress.Publish(progress);
    Log("Game loading progress : " + std::to_string(progress));
}

void GameLoadingService::Log(const std::string& message) {
    CustomDebug::Log("<b><color=green>" + message + "</color></b>");
}

}
