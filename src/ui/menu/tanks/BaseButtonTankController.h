#pragma once

#include "engine/ui/Touchable.h"
#include "foundation/GameFlow.h"

namespace GameFlow {

/// The base class of buttons with which the player selects a tank. Each kind of list has its own subclass.
class BaseButtonTankController : public Component, public Touchable {
    FIELDS(BaseButtonTankController, Component, buttonSelectTank, iconTank, lockBackground, selectBackground)

public:
    static constexpr float PressedScale = 0.97f;

    Event<> onClick;

    Ref<Button> buttonSelectTank;  ///< If not set, that of the same object is used.
    Ref<Sprite> iconTank;
    Ref<SceneObject> lockBackground;    ///< Visible if the player does not have the tank.
    Ref<SceneObject> selectBackground;  ///< Visible if the tank is selected.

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
