#pragma once

#include "engine/render/DrawingName.h"
#include "foundation/windows/buttons/ButtonWithText.h"
#include "progress/gifts/GiftInfo.h"

namespace engine {
class CanvasGroup;
class ParticleEffect;
class Rectangle;
}

namespace GameFlow {

/// The gift of one day in DailyRewardWindow. Today's gift is larger than the others, lies above them, and is
/// the only one that can be pressed.
class DailyRewardButton : public ButtonWithText {
    FIELDS(DailyRewardButton, ButtonWithText, root, rewardIconRoot, frame, coinsState, gemsState, chestState,
           chestImage, animatedChest, rewardSprite, rewardText, claimButtonImage, headerBackground,
           padHeaderBlue, padHeaderOrange, padHeaderViolet, backgroundSprite, arrow, fade, fadeAlpha,
           claimedObject, gopher, rewardSize, activeRewardScale, activeRewardBottomIndent, getCoinsVfx,
           getGemsVfx)

public:
    Ref<SceneObject> root;
    Ref<SceneObject> frame;

    // The picture and the amount of the gift.
    Ref<Rectangle> rewardIconRoot;
    Vec2 rewardSize;
    /// Height taken from rewardIconRoot for the button, if there is one.
    float activeRewardBottomIndent = 0;
    float activeRewardScale = 1;  ///< Scale of today's gift.
    Ref<SceneObject> coinsState;
    Ref<SceneObject> gemsState;
    Ref<SceneObject> chestState;
    Ref<SceneObject> chestImage;
    Ref<SceneObject> animatedChest;         ///< The chest of today's gift, in place of chestImage.
    std::vector<Ref<Sprite>> rewardSprite;  ///< Pictures of a small or large amount of coins or gems.
    Ref<Text> rewardText;
    Ref<SceneObject> claimButtonImage;

    Ref<Sprite> headerBackground;
    DrawingName padHeaderBlue;
    DrawingName padHeaderOrange;
    DrawingName padHeaderViolet;  ///< Drawing of the header of gifts that were taken.
    Ref<Sprite> backgroundSprite;
    Ref<SceneObject> arrow;  ///< An arrow that points to the next day.

    // A gift that was taken has a tick (claimedObject) or the gopher, and the rest fades to fadeAlpha.
    Ref<CanvasGroup> fade;
    float fadeAlpha = 0.5;
    Ref<SceneObject> claimedObject;
    Ref<SceneObject> gopher;  ///< Eats a biscuit.

    Ref<ParticleEffect> getCoinsVfx;
    Ref<ParticleEffect> getGemsVfx;

    void InitWithOptions(int giftNumber, int currentDay, bool isLastColumn);

    void ShowGopher();  ///< In place of the picture of a gift that was taken. This is only a joke.

    void OnCreate() override;

private:
    void ShowHeader();
    void ShowGift();
    void ClaimButton_OnClick();
    void GiftCell_GiftClaimed(const GiftInfo& info);

    int _giftIndex = 0;
    GiftInfo _currentInfo;
    bool _isActive = false;     // Whether this is the gift that the player gets next.
    bool _isPressable = false;  // Whether the gift can be taken now.
    bool _isAvailable = false;  // Whether the gift was not taken yet.
    bool _isLastColumn = false;
};

}
