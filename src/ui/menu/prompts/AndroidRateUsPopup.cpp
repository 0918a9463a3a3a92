/*
 * Collects a number of stars, and at the first press of the rate button reports it, pays the gems
 * and opens the store for five stars. Star clicks only change the choice and the look of the
 * stars. After the payment a coroutine shows the thanks and hides the popup.
 */
#include "ui/menu/prompts/AndroidRateUsPopup.h"

#include "engine/render/ParticleEffect.h"
#include "foundation/audio/SoundManager.h"
#include "foundation/tweens/Tweener.h"
#include "foundation/windows/buttons/SimpleButton.h"
#include "foundation/windows/views/UIManager.h"
#include "progress/ProgressManager.h"
#include "services/analytics/AnalyticsKeys.h"

namespace GameFlow {

COMPONENT(AndroidRateUsPopup)

void AndroidRateUsPopup::OnCreate() {
    rateButton->onClick.Add(this, &AndroidRateUsPopup::RateButton_OnClick);
    for (int i = 0; i < int(starsButtons.size()); ++i)
        starsButtons[i].button->onClick.Add(this, [this, i] { Star_OnClick(i); });
    rewardValue->SetText(std::to_string(gemsCount));
    // The queued animations follow the first one, and the last of them loops.
    tanks->GetSkeleton().Play("tanks_in");
    tanks->GetSkeleton().Queue("tanks_idle");
    tanks->GetSkeleton().Queue("animation3", {.loop = true});
}

void AndroidRateUsPopup::Star_OnClick(int index) {
    // Indices start at 0: a click on index 2 gives a rate of 3, and stars 0 to 2 become active.
    _rate = index + 1;
    for (int i = 0; i < int(starsButtons.size()); ++i) {
        StarButtonRefs& star = starsButtons[i];
        if (std::exchange(star.IsActive, i <= index) == star.IsActive)
            continue;
        (star.IsActive ? star.hideAnimation : star.showAnimation)->Stop();
        (star.IsActive ? star.showAnimation : star.hideAnimation)->PlayAnimationAsync();
    }
    okSprite->SetActive(true);
}

void AndroidRateUsPopup::RateButton_OnClick() {
    // The flag is set by the first press and isn't reset, so a second press during the thanks
    // can't pay the gems again.
    if (std::exchange(_isRate, true))
        return;
    if (_rate >= 5)
        OpenStore();
    SendRateUsPopupEvent(_rate);
    ProgressManager::Instance().AddGems(gemsCount, AnalyticsKeys::ParametersKeys::ActivityType::RATE_US,
                                        "rateus_popup");
    Run(SayThankYou());
}

Task<> AndroidRateUsPopup::SayThankYou() {
    description->SetText("ui.popup.rateus.thank.you");
    tanks->GetSkeleton().Play("animation2");
    for (Tweener* tween : rateButton->GetOwner().FindAllInChildren<Tweener>())
        tween->SetEndState();
    gemsVfx->GetOwner().SetActive(true);
    SoundManager::Instance().PlayAudioWithKey("coinCounter");
    // Leaves the thanks and the gem effect on screen for a second before the popup goes.
    co_await Seconds(1);
    UIManager::Instance().HideView<AndroidRateUsPopup>(AnalyticsKeys::PopupResultHideClickAccept);
}

}
