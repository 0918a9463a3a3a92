#pragma once

#include "ui/menu/tanks/BaseButtonTankController.h"

namespace GameFlow {

/// A tank in the row of the hangar.
class HangarButtonTankController : public BaseButtonTankController {
    FIELDS(HangarButtonTankController, BaseButtonTankController, notificationObject, upgradeObject,
           selectObject)

public:
    Ref<SceneObject> notificationObject;  ///< It can be bought.
    Ref<SceneObject> upgradeObject;       ///< It is the player's and can become stronger: a quieter sign.
    Ref<SceneObject> selectObject;        ///< The player drives it.

    void Initialize(const std::string& sprite, bool isOpenTank) override { ShowTank(sprite, isOpenTank); }
    void SetStateNotificationObject(bool isShown);
    void SetStateSelectObject(bool isShown) { selectObject->SetActive(isShown); }
};

}
