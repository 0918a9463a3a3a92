#pragma once

#include "progress/gifts/GarageBoxInfo.h"
#include "ui/legacy/popups/GUIPopup.h"

#include <vector>

namespace GameFlow {

class ChestWeaponCard;
class PopupBox;
class TweenColor;

/// Shows a box of the garage. The player starts its timer, waits, and opens the box. Then cards fly out,
/// which the player doesn't get:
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
    /// Raised when the player has started the timer of a box, ended it for gems, or opened the box.
    inline static Event<> OnBoxAdded;

    static constexpr const char* SKIP_DIAMONDS_KEY = "ui.popup.box.skip.diamonds.label";
    static constexpr const char* SKIP_LABEL_KEY = "ui.popup.box.skip.ads.label";
    /// Opacity of the dark background until the box opens.
    static constexpr float DEFAULT_FADE_ALPHA = 0.8f;

    Template<ChestWeaponCard> cardTemplate;
    Template<PopupBox> popupBoxTemplate;
    Ref<SceneObject> popupBoxTransform;
    Ref<SceneObject> fxTransform;  ///< The object that contains the cards after they have left the box.

    // Controls for what the player can do with the box: start its timer, shorten the wait, or open the box.
    Ref<SceneObject> openRoot;
    Ref<SceneObject> skipRoot;
    Ref<SceneObject> tapToOpenRoot;
    Ref<SimpleButton> openButton;
    Ref<SimpleButton> skipDiamondsButton;
    Ref<SimpleButton> skipAdsButton;
    Ref<SimpleButton> claimRewardButton;
    /// A button that opens the box with two more cards. Neither this button nor skipAdsButton shows a video.
    Ref<SimpleButton> claimRewardForAdsButton;
    Ref<Text> skipDiamondsLabel;
    Ref<Text> skipAdsLabel;  ///< A text that says how much sooner the box opens after a video.
    Ref<Text> cardsCountLabel;
    std::vector<Ref<Text>> timerLabels;
    Ref<GUIControl> openScaleControl;  ///< The rays behind the box, which are visible while the box opens.
    Ref<TweenColor> fadeTween;         ///< Darkens the background.
    /// The tween that covers the screen for a moment, in which the cards disappear.
    Ref<TweenColor> additionalFadeScale;

    // The arrangement of the cards. Distances are in layout pixels.
    float cardsInterval = 150;
    float plusInterval = 40;  ///< Additional space before the two cards of claimRewardForAdsButton.
    float cardsRowOffset = 120;
    float cardsOffset = 100;  ///< The cards start this far below the rim of the box.
    int cardsInRow = 5;

    void ShowBox(const Box& box, int boxNumber);
    void SetButtons(GarageBoxState state);

    /// Creates seven cards of random weapons in `origin`, from which they fly out; nine if isAdditional.
    void InitializeCards(SceneObject& origin, bool isAdditional);
    void ChangeCardsParent();  ///< Takes the cards out of the box before they fly.
    void ResetScaleControl();  ///< Hides the rays after the box has opened.

    void OnCreate() override;
    void OnEnable() override;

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
