#pragma once

#include "foundation/GameFlow.h"

namespace GameFlow {

class HangarPopup;

/// The base class of tutorials in the hangar. A tutorial marks something that the player can do, until the
/// player has done it once. Before that it waits until other tutorials have been completed.
class NotSequencedTutorial : public Component {
    FIELDS(NotSequencedTutorial, Component, stepsForCheckCompleted)

public:
    Event<> TutorialStateChanged;  ///< Raised when the player has completed this tutorial.

    std::vector<Ref<NotSequencedTutorial>> stepsForCheckCompleted;  ///< Completed before this one starts.

    virtual void Initialize(HangarPopup& popup);
    virtual void Show() = 0;
    virtual void Hide() = 0;
    virtual bool IsStepCompleted() const = 0;

protected:
    bool TryShowStep() const;  ///< Whether stepsForCheckCompleted are completed.
    bool CanShow() const { return TryShowStep() && !IsStepCompleted(); }
    void CallStateChangedAction() { TutorialStateChanged(); }

    /// Called when the player has done what is marked. Hides all marks, and lets the next tutorial begin.
    void Complete();

    Ref<HangarPopup> _hangarPopup;
};

}
