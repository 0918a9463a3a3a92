#pragma once

#include "engine/core/Enum.h"
#include "ui/shop/ShopScrollItem.h"

namespace GameFlow {

DECLARE_ENUM(ChestScrollItemType)
class NotificationObject;

/// The biscuit tin, which costs nothing: another one comes a few minutes after the last was opened, as soon
/// as the player looks into the shop. New players see nothing else until they have opened their first.
class ShopFreeChestScrollItem : public ShopScrollItem {
    FIELDS(ShopFreeChestScrollItem, ShopScrollItem, chestIdleEffect, getNowPanel, timerLabel, timerPlate,
           countFreeChest, textChest, notificationObject, readyPlate, waitingPlate, rewardButton)

public:
    Ref<SceneObject> chestIdleEffect;  ///< There is one to open.
    Ref<SceneObject> getNowPanel;      ///< There is none yet.
    Ref<Text> timerLabel;
    Ref<Sprite> timerPlate;
    std::string readyPlate = "plate-green";
    std::string waitingPlate = "plate";
    Ref<Text> countFreeChest;
    Ref<Text> textChest;
    Ref<NotificationObject> notificationObject;
    Ref<ButtonWithText> rewardButton;  ///< Opens the tin after a film. The template keeps it hidden.

    void OnCreate() override;
    void OnStart() override;
    void OnAfterFrame() override;
    void OnDisable() override;

protected:
    void GetButton_OnClick() override;
    bool HasChest() const override;

private:
    void Refresh();
    void SetItemState(ChestScrollItemType state);
    void AddTimerChest();
    void RewardButtonClick();
    void OpenFreeChest(bool isByVideo);
    Task<> ShowWaitingSoon();
    void RestartTimer();
    void TryEnableTutor();
    void OnOpenFreeChest();

    bool _isOpenFreeChest = false;
};

}
