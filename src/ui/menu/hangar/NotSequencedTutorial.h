#pragma once

#include "foundation/GameFlow.h"

namespace GameFlow {

class HangarPopup;

/// Points once in the player's life at something that can be done in the hangar. It waits until certain other
/// things have been done.
class NotSequencedTutorial : public Component {
    FIELDS(NotSequencedTutorial, Component, stepsForCheckCompleted)

public:
    Event<> TutorialStateChanged;  ///< The player has done it.

    std::vector<Ref<NotSequencedTutorial>> stepsForCheckCompleted;

    virtual void Initialize(HangarPopup& popup);
    virtual void Show() = 0;
    virtual void Hide() = 0;
    virtual bool IsStepCompleted() const = 0;

protected:
    /// Whether it is its turn.
    bool TryShowStep() const;
    bool CanShow() const { return TryShowStep() && !IsStepCompleted(); }
    void CallStateChangedAction() { TutorialStateChanged(); }

    /// The player has done it: takes all signs away and lets the next one begin.
    void Complete();

    Ref<HangarPopup> _hangarPopup;
};

}
