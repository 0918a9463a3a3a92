#pragma once

#include "engine/ui/Touchable.h"
#include "foundation/GameFlow.h"

namespace GameFlow {

/// A tank in a row of tanks, wherever the player chooses one. Each kind of row has buttons of its own.
class BaseButtonTankController : public Component, public Touchable {
    FIELDS(BaseButtonTankController, Component, buttonSelectTank, iconTank, lockBackground, selectBackground)

public:
    static constexpr float PressedScale = 0.97f;

    Event<> onClick;

    Ref<Button> buttonSelectTank;  ///< Unless set, that of its own object.
    Ref<Sprite> iconTank;
    Ref<SceneObject> lockBackground;    ///< For a tank that the player does not have.
    Ref<SceneObject> selectBackground;  ///< For the one that is being looked at.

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
