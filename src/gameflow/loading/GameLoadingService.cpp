#include "gameflow/loading/GameLoadingService.h"

#include "gameflow/loading/BaseLoadingStep.h"

#include <algorithm>

namespace GameFlow {

GameLoadingService::GameLoadingService(std::vector<Ref<BaseLoadingStep>>& steps) : _steps(steps) {
    for (const auto& step : _steps)
        if (step->loadingPolicy != LoadingPolicy::Forgotten)
            _loadingWeight += float(step->stepWeight);
}

Task<> GameLoadingService::LoadGame() {
    std::ranges::stable_sort(_steps, {}, [](const auto& step) { return step->loadingPolicy; });
    for (const auto& step : _steps) {
        const Task<> loading =
            step->LoadStep([this](const BaseLoadingStep& loaded) { OnStepLoaded(loaded); });
        if (step->loadingPolicy == LoadingPolicy::Sync)
            co_await loading;
    }
    co_await Until([this] { return _currentLoading >= _loadingWeight; });
}

void GameLoadingService::OnStepLoaded(const BaseLoadingStep& step) {
    if (step.loadingPolicy == LoadingPolicy::Forgotten)
        return;
    _currentLoading += float(step.stepWeight);
    OnLoadingProgress(_currentLoading / _loadingWeight);
}

}
