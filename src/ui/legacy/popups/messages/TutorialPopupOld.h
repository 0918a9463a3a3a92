#pragma once

#include "ui/legacy/popups/GUIPopup.h"

namespace GameFlow {

/// Shows how to drive or aim, and hides the controls. EnableMoveTutorial brings back those for aiming.
class TutorialPopupOld : public GUIPopup {
    FIELDS(TutorialPopupOld, GUIPopup, moveAnimation, shootAnimation)

public:
    static constexpr const char* MOVE_ANIMATION_NAME = "tutorial_power";
    static constexpr const char* SHOOT_ANIMATION_NAME = "tutorial_power";

    Ref<SkeletonAnimation> moveAnimation;
    Ref<SkeletonAnimation> shootAnimation;

    void EnableMoveTutorial();
    void EnableShootTutorial();

    using GUIPopup::Hide;
    using GUIPopup::Show;
    void Show() override;
    void Hide(Callback onFinished, bool immediately = false, float delay = 0,
              bool callInvokes = true) override;

private:
    void Play(SkeletonAnimation& hint, const char* animation) const;
};

}

/// Never used: a shorter name outside of the namespace GameFlow. Inside, TutorialPopup is a window of the
/// newer tutorial.
using TutorialPopup = GameFlow::TutorialPopupOld;
