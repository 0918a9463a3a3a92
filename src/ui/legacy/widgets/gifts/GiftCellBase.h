#pragma once

#include "foundation/GameFlow.h"
#include "progress/gifts/GiftInfo.h"

namespace GameFlow {

class SimpleButton;

/// A cell of the two windows with daily gifts: the day, the gift, and for today's gift a button.
class GiftCellBase : public Component {
    FIELDS(GiftCellBase, Component, headerSprite, headerText, rewardSprite, rewardText, borderSprite,
           disableSprite, claimButton)

public:
    Ref<Sprite> headerSprite;
    Ref<Text> headerText;
    Ref<Sprite> rewardSprite;
    Ref<Text> rewardText;
    Ref<SceneObject> borderSprite;   ///< The border around today's gift.
    Ref<SceneObject> disableSprite;  ///< The cover over a claimed gift.
    Ref<SimpleButton> claimButton;

    const GiftInfo& GetGiftInfo() const { return _cellGiftInfo; }
    bool IsToday() const { return _isToday; }
    bool IsAvailable() const { return _isAvailable; }  ///< Whether the player can still claim the gift.

    void OnCreate() override;

protected:
    void ShowGift(const GiftInfo& info, int giftNumber, int currentDay);
    void SetTaken();

    /// Whether the gift is a chest. If the player has nothing to upgrade, coins replace the chest.
    static bool IsChest(const GiftInfo& info);

    /// Raises the event through which GiftManager gives the gift. Opens chests, and then calls afterChest.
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
