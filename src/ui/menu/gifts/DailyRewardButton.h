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

/// One day in the window of gifts. That of today is larger than the others, lies above them, and is the only
/// one that can be pressed.
class DailyRewardButton : public ButtonWithText {
    FIELDS(DailyRewardButton, ButtonWithText, root, rewardIconRoot, frame, coinsState, gemsState, chestState,
           chestImage, animatedChest, rewardSprite, rewardText, claimButtonImage, headerBackground,
           padHeaderBlue, padHeaderOrange, padHeaderViolet, backgroundSprite, arrow, fade, fadeAlpha,
           claimedObject, gopher, rewardSize, activeRewardScale, activeRewardBottomIndent, getCoinsVfx,
           getGemsVfx)

public:
    Ref<SceneObject> root;
    Ref<SceneObject> frame;

    // The gift. Today it makes room for the button below it.
    Ref<Rectangle> rewardIconRoot;
    Vec2 rewardSize;
    float activeRewardBottomIndent = 0;
    float activeRewardScale = 1;  ///< Of all of today.
    Ref<SceneObject> coinsState;
    Ref<SceneObject> gemsState;
    Ref<SceneObject> chestState;
    Ref<SceneObject> chestImage;
    Ref<SceneObject> animatedChest;         ///< Today it is alive.
    std::vector<Ref<Sprite>> rewardSprite;  ///< Coins or gems, as many as they are.
    Ref<Text> rewardText;
    Ref<SceneObject> claimButtonImage;

    Ref<Sprite> headerBackground;
    DrawingName padHeaderBlue;
    DrawingName padHeaderOrange;
    DrawingName padHeaderViolet;  ///< It was taken.
    Ref<Sprite> backgroundSprite;
    Ref<SceneObject> arrow;  ///< Points to the next day.

    // What was taken.
    Ref<CanvasGroup> fade;
    float fadeAlpha = 0.5;
    Ref<SceneObject> claimedObject;
    Ref<SceneObject> gopher;  ///< Has moved in.

    Ref<ParticleEffect> getCoinsVfx;
    Ref<ParticleEffect> getGemsVfx;

    void InitWithOptions(int giftNumber, int currentDay, bool isLastColumn);

    /// Somebody sits where the gift was.
    void LetGopherIn();

    void OnCreate() override;

private:
    void ShowHeader();
    void ShowGift();
    void ClaimButton_OnClick();
    void GiftCell_GiftClaimed(const GiftInfo& info);

    int _giftIndex = 0;
    GiftInfo _currentInfo;
    bool _isActive = false;     // Today's.
    bool _isPressable = false;  // From the hour when it is ready until it is pressed.
    bool _isAvailable = false;  // Not yet taken.
    bool _isLastColumn = false;
};

}
