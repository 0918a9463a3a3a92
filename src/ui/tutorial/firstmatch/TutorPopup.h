#pragma once

#include "foundation/windows/views/BasePopup.h"

namespace GameFlow {

/// Shows with a moving picture how to aim, or how to drive.
class TutorPopup : public BasePopup {
    FIELDS(TutorPopup, BasePopup, shootAnimation, moveAnimation)

public:
    Ref<SceneObject> shootAnimation;
    Ref<SceneObject> moveAnimation;

    void ShowShootTutor() { ShowOnly(*shootAnimation); }
    void ShowMoveTutor() { ShowOnly(*moveAnimation); }

    void ClosePopup() override;

private:
    void ShowOnly(const SceneObject& hint) const;
};

}
