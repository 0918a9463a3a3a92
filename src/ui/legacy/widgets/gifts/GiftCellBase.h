#pragma once

#include "foundation/GameFlow.h"
#include "progress/gifts/GiftInfo.h"

namespace GameFlow {

class SimpleButton;

/// What both windows with daily gifts show of a day: its number, the gift, and a button if it is today.
class GiftCellBase : public Component {
    FIELDS(GiftCellBase, Component, headerSprite, headerText, rewardSprite, rewardText, borderSprite,
           disableSprite, claimButton)

public:
    Ref<Sprite> headerSprite;
    Ref<Text> headerText;
    Ref<Sprite> rewardSprite;
    Ref<Text> rewardText;
    Ref<SceneObject> borderSprite;   ///< Around that of today.
    Ref<SceneObject> disableSprite;  ///< Over what was taken.
    Ref<SimpleButton> claimButton;

    const GiftInfo& GetGiftInfo() const { return _cellGiftInfo; }
    bool IsToday() const { return _isToday; }
    bool IsAvailable() const { return _isAvailable; }  ///< Not taken yet.

    void OnCreate() override;

protected:
    void ShowGift(const GiftInfo& info, int giftNumber, int currentDay);
    void SetTaken();

    /// Whether it is a chest that can be opened. Whoever has nothing to upgrade gets coins instead.
    static bool IsChest(const GiftInfo& info);

    /// Tells GiftManager by one of the events that it hears, and opens a chest. The action comes after its
    /// prize.
    static void Give(const GiftInfo& info, const Event<const GiftInfo&>& claimed,
                     const std::function<void()>& afterChest = {});

    virtual void ClaimButton_OnClick() = 0;

private:
    void Refresh();

    GiftInfo _cellGiftInfo;
    bool _isAvailable = false;
    bool _isToday = false;
};

}
