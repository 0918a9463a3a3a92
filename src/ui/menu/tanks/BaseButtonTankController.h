#pragma once

#include "engine/ui/Touchable.h"
#include "foundation/GameFlow.h"

namespace GameFlow {

/// The base class of buttons for a tank, in a list from which the player selects one. Each kind of list has
/// its own subclass.
class BaseButtonTankController : public Component, public Touchable {
    FIELDS(BaseButtonTankController, Component, buttonSelectTank, iconTank, lockBackground, selectBackground)

public:
    static constexpr float PressedScale = 0.97f;

    Event<> onClick;

    Ref<Button> buttonSelectTank;  ///< The button itself. If not set, the button of the same object is used.
    Ref<Sprite> iconTank;
    Ref<SceneObject> lockBackground;  ///< A background that is visible if the player does not have the tank.
    Ref<SceneObject> selectBackground;  ///< A background that is visible if the tank is selected.

    virtual void Initialize(const std::string& sprite, bool isOpenTank) = 0;

    void SetIconTank(const std::string& sprite) { iconTank->SetDrawing(sprite); }
    void SetStateLockBackground(bool isShown) { lockBackground->SetActive(isShown); }
    void SetStateSelectBackground(bool isShown) { selectBackground->SetActive(isShown); }

    void OnCreate() override;
    void OnPress(const Touch& touch) override;
    void OnRelease(const Touch& touch) override;
    void OnCancel() override { OnRelease({}); }

protected:
    void ShowTank(const std::string& sprite, bool isOpenTank);
};

}
