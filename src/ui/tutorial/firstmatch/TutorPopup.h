#pragma once

#include "foundation/windows/views/BasePopup.h"

namespace GameFlow {

/// An animation that explains how to aim or how to drive. Meanwhile the player can't use the controls.
class TutorPopup : public BasePopup {
    FIELDS(TutorPopup, BasePopup, shootAnimation, moveAnimation)

public:
    Ref<SceneObject> shootAnimation;
    Ref<SceneObject> moveAnimation;

    void ShowShootTutor() { ShowOnly(*shootAnimation); }
    void ShowMoveTutor();

    Task<> OnShow(std::string showReason) override;
    Task<> OnHide(std::string result) override;
    void ClosePopup() override;

private:
    void ShowOnly(const SceneObject& hint) const;
};

}
