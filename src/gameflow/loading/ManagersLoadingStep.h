#pragma once

#include "gameflow/loading/BaseLoadingStep.h"

namespace GameFlow {

class AppMetricaServiceImplementor;
class GameManager;

/// Makes all managers and opens the main menu behind the splash.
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
