#pragma once

#include "gameflow/loading/BaseLoadingStep.h"

namespace GameFlow {

class AppMetricaServiceImplementor;
class GameManager;

/// Creates all managers and opens the main menu, while the splash still covers it.
class ManagersLoadingStep : public BaseLoadingStep {
    FIELDS(ManagersLoadingStep, BaseLoadingStep)

protected:
    Task<> LoadStepInternal() override;

private:
    void Construct(AppMetricaServiceImplementor& appMetrica, GameManager& gameManager);

    AppMetricaServiceImplementor* _appMetrica = nullptr;
    GameManager* _gameManager = nullptr;
};

}
