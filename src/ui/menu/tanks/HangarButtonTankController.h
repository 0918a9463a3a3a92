#pragma once

#include "ui/menu/tanks/BaseButtonTankController.h"

namespace GameFlow {

/// A tank in the list of the hangar.
class HangarButtonTankController : public BaseButtonTankController {
    FIELDS(HangarButtonTankController, BaseButtonTankController, notificationObject, upgradeObject,
           selectObject)

public:
    Ref<SceneObject> notificationObject;  ///< Shown if the tank can be bought.
    Ref<SceneObject> upgradeObject;       ///< Shown if the player has the tank and can upgrade it.
    Ref<SceneObject> selectObject;        ///< Shown if the tank is selected and the player has it.

    void Initialize(const std::string& sprite, bool isOpenTank) override { ShowTank(sprite, isOpenTank); }
    void SetStateNotificationObject(bool isShown);
    void SetStateSelectObject(bool isShown) { selectObject->SetActive(isShown); }
};

}
