#pragma once

#include "foundation/Signals.h"
#include "tutorial/TutorialControllerBase.h"

namespace GameFlow {

/// Plays the parts of the tutorial match one after the other. The parts are child objects of the match in its
/// template.
class FirstMatchTutorialController
    : public TutorialControllerBase<FirstMatchTutorialPart, FirstMatchTutorialPartCompletedSignal> {
    FIELDS(FirstMatchTutorialController, Component, tutorialParts, additionalLoopTutorialParts, shortTutorial,
           longTutorialAdditionalParts)

public:
    bool shortTutorial = false;                     ///< If true, longTutorialAdditionalParts are left out.
    std::vector<Part> longTutorialAdditionalParts;  ///< Parts that only the long tutorial has.

    void OnStart() override;

private:
    Task<> TryRunTutorial();
};

}
