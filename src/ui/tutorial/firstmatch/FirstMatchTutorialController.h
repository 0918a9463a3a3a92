#pragma once

#include "foundation/Signals.h"
#include "tutorial/TutorialControllerBase.h"

namespace GameFlow {

/// What happens in the first match, and in which order. Its parts lie below the match's template.
class FirstMatchTutorialController
    : public TutorialControllerBase<FirstMatchTutorialPart, FirstMatchTutorialPartCompletedSignal> {
    FIELDS(FirstMatchTutorialController, Component, tutorialParts, additionalLoopTutorialParts, shortTutorial,
           longTutorialAdditionalParts)

public:
    bool shortTutorial = false;                     ///< For those in a hurry,
    std::vector<Part> longTutorialAdditionalParts;  ///< without these parts.

    void OnStart() override;

private:
    Task<> TryRunTutorial();
};

}
