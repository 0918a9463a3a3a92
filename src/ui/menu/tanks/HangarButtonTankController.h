#pragma once

#include "ui/menu/tanks/BaseButtonTankController.h"

namespace GameFlow {

/// A button for a tank in the list of the hangar.
class HangarButtonTankController : public BaseButtonTankController {
    FIELDS(HangarButtonTankController, BaseButtonTankController, notificationObject, upgradeObject,
           selectObject)

public:
    Ref<SceneObject> notificationObject;  ///< A mark that shows that the tank can be bought.
    Ref<SceneObject> upgradeObject;       ///< A mark: this tank or one of its weapons can be upgraded.
    Ref<SceneObject> selectObject;        ///< A mark for the selected tank, if the player has it.

    void Initialize(const std::string& sprite, bool isOpenTank) override { ShowTank(sprite, isOpenTank); }
    void SetStateNotificationObject(bool isShown);
    void SetStateSelectObject(bool isShown) { selectObject->SetActive(isShown); }
};

}
