#pragma once

#include "progress/gifts/GarageBoxInfo.h"
#include "ui/legacy/popups/GUIPopup.h"

#include <vector>

namespace GameFlow {

class ChestWeaponCard;
class PopupBox;
class TweenColor;

/// A box of the garage: it waits, its clock runs, and then it opens and the cards fly out:
///
///     popup.ShowBox(GarageBoxManager::Instance().InitializeBoxWithNumber(2), 2);
///     popup.Show();
class BoxPopup : public GUIPopup {
    FIELDS(BoxPopup, GUIPopup, cardTemplate, popupBoxTemplate, popupBoxTransform, fxTransform, openRoot,
           skipRoot, tapToOpenRoot, openButton, skipDiamondsButton, skipAdsButton, claimRewardButton,
           claimRewardForAdsButton, skipDiamondsLabel, skipAdsLabel, cardsCountLabel, timerLabels,
           openScaleControl, fadeTween, additionalFadeScale, cardsInterval, plusInterval, cardsRowOffset,
           cardsOffset, cardsInRow)

public:
    inline static Event<> OnBoxAdded;  ///< One of the boxes has changed.

    static constexpr const char* SKIP_DIAMONDS_KEY = "ui.popup.box.skip.diamonds.label";
    static constexpr const char* SKIP_LABEL_KEY = "ui.popup.box.skip.ads.label";
    static constexpr float DEFAULT_FADE_ALPHA = 0.8f;  ///< How dark the room is, until the box opens.

    Template<ChestWeaponCard> cardTemplate;
    Template<PopupBox> popupBoxTemplate;
    Ref<SceneObject> popupBoxTransform;
    Ref<SceneObject> fxTransform;  ///< Where the cards lie.

    // What can be done with it: start the clock, skip it, open the box.
    Ref<SceneObject> openRoot;
    Ref<SceneObject> skipRoot;
    Ref<SceneObject> tapToOpenRoot;
    Ref<SimpleButton> openButton;
    Ref<SimpleButton> skipDiamondsButton;
    Ref<SimpleButton> skipAdsButton;
    Ref<SimpleButton> claimRewardButton;
    Ref<SimpleButton> claimRewardForAdsButton;  ///< With two cards more.
    Ref<Text> skipDiamondsLabel;
    Ref<Text> skipAdsLabel;  ///< How much sooner it opens after a video.
    Ref<Text> cardsCountLabel;
    std::vector<Ref<Text>> timerLabels;
    Ref<GUIControl> openScaleControl;     ///< Is there while it opens.
    Ref<TweenColor> fadeTween;            ///< Of the room behind it.
    Ref<TweenColor> additionalFadeScale;  ///< A curtain, behind which the cards leave.

    // In the units of the older screen.
    float cardsInterval = 150;
    float plusInterval = 40;  ///< Between the cards and those for the video.
    float cardsRowOffset = 120;
    float cardsOffset = 100;  ///< So far below the rim of the box they come from.
    int cardsInRow = 5;

    void ShowBox(const Box& box, int boxNumber);
    void SetButtons(GarageBoxState state);

    // For the box.
    void InitializeCards(SceneObject& origin, bool isAdditional);
    void ChangeCardsParent();  ///< Takes the cards out of the box, before they fly.
    void ResetScaleControl();

    void OnCreate() override;
    void OnEnable() override;
    void OnDisable() override;

protected:
    void CloseButton_OnClick() override;

private:
    void Timer_OnTimerChanged(int seconds);
    void UpdateTimerLabel(int seconds);
    void ChangeState(GarageBoxState state);
    void Claim(bool isAdditional);
    void Skip(SimpleButton& button, bool isForGems);
    void Fade(float from, float to) const;
    void LeaveBehindCurtain();
    bool IsEveryCardOpened() const;
    Vec3 GetCardPosition(int card, int count) const;

    Box _currentBox;
    int _currentBoxNumber = 0;
    Ref<PopupBox> _popupBox;
    Ref<SceneObject> _fxBack;
    std::vector<Ref<ChestWeaponCard>> _cards;
};

}
