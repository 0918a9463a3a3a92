#pragma once

#include "gameflow/loading/BaseLoadingStep.h"

namespace GameFlow {

class AppMetricaServiceImplementor;

/// Makes all managers and opens the main menu behind the splash.
class ManagersLoadingStep : public BaseLoadingStep {
    FIELDS(ManagersLoadingStep, BaseLoadingStep)

protected:
    Task<> LoadStepInternal() override;

private:
    void Construct(AppMetricaServiceImplementor& appMetrica) { _appMetrica = &appMetrica; }

    AppMetricaServiceImplementor* _appMetrica = nullptr;
};

}
