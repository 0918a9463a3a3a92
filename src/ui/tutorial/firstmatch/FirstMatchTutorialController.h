#pragma once

#include "foundation/Signals.h"
#include "tutorial/TutorialControllerBase.h"

namespace GameFlow {

/// Plays the parts of the tutorial match, which are child objects of the match in its template.
class FirstMatchTutorialController
    : public TutorialControllerBase<FirstMatchTutorialPart, FirstMatchTutorialPartCompletedSignal> {
    FIELDS(FirstMatchTutorialController, Component, tutorialParts, additionalLoopTutorialParts, shortTutorial,
           longTutorialAdditionalParts)

public:
    bool shortTutorial = false;  ///< If true, longTutorialAdditionalParts are left out.
    std::vector<Part> longTutorialAdditionalParts;

    void OnStart() override;

private:
    Task<> TryRunTutorial();
};

}
