/*
 * Takes the player from choosing stars to the reward. OnEnable puts the animations, lights and
 * texts into their first state, Star_OnClick stores the rate and lights up the choice, and
 * RateButton_OnClick gives the gems, reports the rate and shows the thanks. Leave closes the popup
 * after a delay, so that the thanks can be seen.
 */
#include "ui/legacy/popups/messages/RateUsPopupAndroidOld.h"

#include "battle/EffectManager.h"
#include "foundation/kinds/EffectType.h"
#include "foundation/tweens/TweenColor.h"
#include "foundation/windows/buttons/SimpleButton.h"
#include "foundation/windows/UiManager.h"
#include "gameflow/GUIManager.h"
#include "progress/ProgressManager.h"
#include "ui/menu/MainMenuWindow.h"
#include "ui/menu/prompts/RateUsPopup.h"

namespace GameFlow {

COMPONENT(RateUsPopupAndroidOld)

void RateUsPopupAndroidOld::OnCreate() {
    RateUsPopupOld::OnCreate();
    rewardValue->SetText(std::to_string(gemsCount));
    // Each lambda copies i, so every button keeps its own index after the loop has moved on.
    for (int i = 0; i < std::ssize(stars); ++i)
        stars[i]->onClick.Add(this, [this, i] { Star_OnClick(i); });
}

std::vector<Tweener*> RateUsPopupAndroidOld::GetButtonTweens() const {
    return rateButton->GetOwner().FindAllInChildren<Tweener>();
}

TweenColor& RateUsPopupAndroidOld::GetLight(std::size_t star) const {
    // The result is dereferenced without a test, so each star needs a TweenColor among its
    // children.
    return *stars[star]->GetOwner().FindInChildren<TweenColor>();
}

void RateUsPopupAndroidOld::OnEnable() {
    tanks->GetSkeleton().Play("tanks_in");
    tanks->GetSkeleton().Queue("tanks_idle");
    okSprite->SetActive(false);
    description->SetText("ui.popup.rateus.description.android");
    for (std::size_t i = 0; i < stars.size(); ++i)
        GetLight(i).SetBeginStateImmediately();
    // The tweens run in opposite directions: a star is lit in the end state, but the rate button
    // in the begin state. This therefore leaves both unlit.
    for (Tweener* tween : GetButtonTweens())
        tween->SetEndStateImmediately();
    if (Tweener* tween = rewardValue->GetOwner().Find<Tweener>())
        tween->Restart();
}

// Lights the stars up to the chosen one, and the button that sends the answer.
void RateUsPopupAndroidOld::Star_OnClick(int index) {
    // A click on index 2, the third star, gives a rate of 3 and lights the indexes 0 to 2.
    _rate = index + 1;
    for (Tweener* tween : GetButtonTweens())
        tween->SetBeginStateImmediately();
    for (int i = 0; i < std::ssize(stars); ++i)
        i <= index ? GetLight(i).SetEndState() : GetLight(i).SetBeginState();
}

// Gives the gems before the store opens, because that may end the game.
void RateUsPopupAndroidOld::RateButton_OnClick() {
    constexpr int StarsForStore = 4;
    ProgressManager::Instance().AddGems(gemsCount, "rate_us", "rateus_popup");
    if (_rate >= StarsForStore)
        RateUsPopup::OpenStore();
    RateUsPopup::SendRateUsPopupEvent(_rate);
    description->SetText("ui.popup.rateus.thank.you");
    // Another click during the delay would add the gems again, so input is disabled until Leave
    // enables it with the same button.
    GUIManager::InputDisable(*rateButton);
    okSprite->SetActive(true);
    for (Tweener* tween : GetButtonTweens())
        tween->SetEndState();
    EffectManager::Instance().PlayEffectWith(EffectType::RouletteWinGems, *gemsCell, {}, 2);
    After(1, [this] { Leave(); });
}

void RateUsPopupAndroidOld::Leave() {
    // The popup may be destroyed during the delay, and then there is no button to enable and
    // nothing to hide.
    if (IsDestroyed())
        return;
    GUIManager::InputEnable(*rateButton);
    if (const auto* menu = UiManager::Instance().IsWidgetCreated<MainMenuWindow>())
        EffectManager::Instance().PlayEffectWith(EffectType::RouletteWinGems, menu->GetOwner(), {}, 2);
    Hide();
}

}
