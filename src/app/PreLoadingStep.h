#pragma once

#include "gameflow/loading/BaseLoadingStep.h"

namespace GameFlow {

class UIManager;

/// The first step of loading the game: shows the splash.
class PreLoadingStep : public BaseLoadingStep {
    FIELDS(PreLoadingStep, BaseLoadingStep)

protected:
    Task<> LoadStepInternal() override;

private:
    void Construct(UIManager& uiManager) { _uiManager = &uiManager; }

    UIManager* _uiManager = nullptr;
};

}
