#pragma once

#include "foundation/GameFlow.h"
#include "gameflow/loading/IGameLoadingService.h"

namespace GameFlow {

class BaseLoadingStep;

/// Runs the steps of the start. First begins all steps that run in the background, then runs the others one
/// after another. Sorts the given list in this order.
class GameLoadingService : public IGameLoadingService {
public:
    explicit GameLoadingService(std::vector<Ref<BaseLoadingStep>>& steps);

    /// Runs all steps. Steps for which the game doesn't wait (Forgotten) don't count for the progress.
    Task<bool> LoadGame(const Subject<float>& loadingProgress) override;

    static void Log(const std::string& message);

private:
    void OnStepLoaded(const BaseLoadingStep& step, const Subject<float>& loadingProgress);

    std::vector<Ref<BaseLoadingStep>>& _steps;
    float _loadingWeight = 0;
    float _currentLoading = 0;
};

}
