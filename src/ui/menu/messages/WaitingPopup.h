#pragma once

#include "foundation/windows/Popup.h"

namespace GameFlow {

/// Shows that something takes a moment.
class WaitingPopup : public Popup {
    FIELDS(WaitingPopup, Popup, loadingIndicator, targetRotationLoad, speedRotationLoad)

public:
    Ref<SceneObject> loadingIndicator;
    float targetRotationLoad = -360;  ///< Degrees that it turns again and again,
    float speedRotationLoad = 1.5;    ///< each time in so many seconds.

    using Popup::Hide;
    using Popup::Show;
    void Show() override;
    void Hide() override;

private:
    void SetStateLoadAnimation(SceneObject& target, bool isActive) const;
};

}
