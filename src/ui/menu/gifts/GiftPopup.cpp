/*
 * Shows a gift in a looping animation until the player touches it, then plays its opening and
 * hands over to the chest of RouletteManager. While the gift waits, completed passes of the
 * animation cause a click and a vibration. OnGetGift ends the waiting and starts
 * ActivateOpenAnimation, which closes the popup at its end.
 */
#include "ui/menu/gifts/GiftPopup.h"

#include "engine/animation/Tween.h"
#include "foundation/audio/SoundManager.h"
#include "foundation/LocalizationManager.h"
#include "foundation/windows/buttons/NormalButton.h"
#include "foundation/windows/buttons/SimpleButton.h"
#include "foundation/windows/UiManager.h"
#include "progress/GlobalMapConfigurations.h"
#include "progress/ProgressManager.h"
#include "progress/RouletteManager.h"
#include "progress/VibrationManager.h"
#include "ui/chests/BackgroundWidget.h"

#include <array>

namespace GameFlow {

COMPONENT(GiftPopup)

namespace {

constexpr std::array GiftClicks = {"GIFT_UP", "GIFT_DOWN"};

RouletteChestType GetChest() {
    return GlobalMapConfigurations::Instance().GetChestTypeByLevelNumber(
        ProgressManager::Instance().MapLevel);
}

}

void GiftPopup::OnCreate() {
    buttonGetGift->OnClickButton.Add(this, &GiftPopup::OnGetGift);
    touchAnywhere->onClick.Add(this, &GiftPopup::OnGetGift);
    animationGift->OnNotice.Add(this, [this](const Notice& notice) {
        if (notice.kind == Notice::Completed)
            GiftAnimation_State_End();
    });
}

Task<> GiftPopup::OnShow(std::string showReason) {
    // The label names the level before MapLevel: with MapLevel at 6 it shows 5.
    const int level = ProgressManager::Instance().MapLevel - 1;
    levelLabel->SetText(
        LocalizationManager::LocalizedFormat("ui.popup.story.gift.level", {std::to_string(level)}));
    animationGift->GetSkeleton().Play(StartAnimation, {.loop = true});
    // Called by hand for the start of the animation, as the first Completed notice comes later.
    GiftAnimation_State_End();
    co_await BasePopup::OnShow(std::move(showReason));
}

void GiftPopup::GiftAnimation_State_End() {
    VibrationManager::Instance().PlayVibration(Haptic::Selection);
    // The index grows with each call, and the remainder alternates the sounds: 0 gives GIFT_UP, 1
    // gives GIFT_DOWN, 2 gives GIFT_UP again.
    SoundManager::Instance().PlayAudioWithKey(GiftClicks[_indexAudio++ % GiftClicks.size()]);
}

void GiftPopup::OnGetGift() {
    // The button and the touch area both lead here, and a second touch must not open a second
    // chest. Nothing here clears the flag again.
    if (std::exchange(_isOpening, true))
        return;
    VibrationManager::Instance().PlayVibration(Haptic::HeavyImpact);
    SoundManager::Instance().PlayAudioWithKey("GIFT_GET");
    UiManager::Instance().Get<BackgroundWidget>().Show();
    Run(ActivateOpenAnimation());
}

Task<> GiftPopup::ActivateOpenAnimation() {
    backgroundPopup->SetActive(false);
    panelObject->SetActive(false);
    Tween(*gift).Scale(gift->transform.GetScale().GetFlat() * 1.5f, 0.2s).Ease(OutBack);
    animationGift->GetSkeleton().Play(OpenAnimation);
    // Leaves time for the opening animation before the chest takes over.
    co_await Seconds(1.7);
    RouletteManager::Instance().OpenChest(GetChest(), false);
    ClosePopup();
}

}
