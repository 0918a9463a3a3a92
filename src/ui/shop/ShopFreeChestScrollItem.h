#pragma once

#include "engine/core/Enum.h"
#include "ui/shop/ShopScrollItem.h"

namespace GameFlow {

DECLARE_ENUM(ChestScrollItemType)
class NotificationObject;

/// The item of the shop for the free chest. A few minutes after it was opened, the player gets another one on
/// a visit to the shop. Until new players have opened their first one, everything around it is dark.
class ShopFreeChestScrollItem : public ShopScrollItem {
    FIELDS(ShopFreeChestScrollItem, ShopScrollItem, chestIdleEffect, getNowPanel, timerLabel, timerPlate,
           countFreeChest, textChest, notificationObject, readyPlate, waitingPlate, rewardButton)

public:
    Ref<SceneObject> chestIdleEffect;  ///< Plays if there is a free chest to open.
    Ref<SceneObject> getNowPanel;      ///< A note that there is no free chest yet.
    Ref<Text> timerLabel;
    Ref<Sprite> timerPlate;
    std::string readyPlate = "plate-green";
    std::string waitingPlate = "plate";
    Ref<Text> countFreeChest;
    Ref<Text> textChest;
    Ref<NotificationObject> notificationObject;
    Ref<ButtonWithText> rewardButton;  ///< Opens the chest after a video. Never visible in the game.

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
