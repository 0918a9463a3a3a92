#pragma once

#include "gameflow/loading/BaseLoadingStep.h"

namespace GameFlow {

class UIManager;

/// Shows the splash.
class PreLoadingStep : public BaseLoadingStep {
    FIELDS(PreLoadingStep, BaseLoadingStep)

protected:
    Task<> LoadStepInternal() override;

private:
    void Construct(UIManager& uiManager) { _uiManager = &uiManager; }

    UIManager* _uiManager = nullptr;
};

}
