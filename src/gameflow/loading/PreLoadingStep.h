/*
 * Declares a loading step that takes its weight and policy from BaseLoadingStep and overrides only
 * the work.
 */
#pragma once

#include "gameflow/loading/BaseLoadingStep.h"

namespace GameFlow {

/// Shows the splash.
class PreLoadingStep : public BaseLoadingStep {
    FIELDS(PreLoadingStep, BaseLoadingStep)

protected:
    Task<> LoadStepInternal() override;
};

}
