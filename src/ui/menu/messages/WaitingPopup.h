#pragma once

#include "foundation/windows/Popup.h"

namespace GameFlow {

/// A popup with a turning indicator, shown while the player has to wait for something.
class WaitingPopup : public Popup {
    FIELDS(WaitingPopup, Popup, loadingIndicator, targetRotationLoad, speedRotationLoad)

public:
    Ref<SceneObject> loadingIndicator;
    float targetRotationLoad = -360;  ///< Degrees of one turn. The indicator turns again and again.
    float speedRotationLoad = 1.5;    ///< Seconds for one turn.

    using Popup::Hide;
    using Popup::Show;
    void Show() override;
    void Hide() override;

private:
    void SetStateLoadAnimation(SceneObject& target, bool isActive) const;
};

}
