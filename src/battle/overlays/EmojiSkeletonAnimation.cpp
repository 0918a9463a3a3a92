/*
 * Shows one emoji at a time for a tank. EmojiButtonPressed places the object, starts the animation
 * and asks the Scheduler to call Hide once the animation's length has passed. Until then
 * _isEmojiShowing turns further requests away.
 */
#include "battle/overlays/EmojiSkeletonAnimation.h"

#include "battle/BattleWindow.h"
#include "battle/camera/CameraController.h"
#include "battle/overlays/WorldSpaceUiBase.h"
#include "battle/tanks/Tank.h"
#include "engine/ui/Rectangle.h"
#include "foundation/kinds/EmojiAnimationType.h"
#include "foundation/Scheduler.h"
#include "foundation/tweens/TweenScale.h"
#include "progress/ContentManager.h"
#include "progress/GUITank.h"

namespace GameFlow {

COMPONENT(EmojiSkeletonAnimation)

namespace {

constexpr float HeightOverTank = 1000;  // Distance from the tank to the emoji, in units of the battle.

}

void EmojiSkeletonAnimation::OnEnable() {
    skeletonGraphic->GetOwner().SetActive(false);
}

void EmojiSkeletonAnimation::OnDestroy() {
    // The delayed call holds a pointer to this component, so it must not outlive it. The scheduler
    // may already be gone at this point, hence the check.
    if (Scheduler* scheduler = Scheduler::InstanceIfExist())
        scheduler->UnscheduleAllMethodForTarget(this);
}

void EmojiSkeletonAnimation::EmojiButtonPressed(EmojiAnimationType animationType, const std::string&) {
    if (_isEmojiShowing)
        return;
    // Switching off and on runs OnEnable, which hides the graphic. This has to come before
    // StartAnimation, which shows it again.
    GetOwner().SetActive(false);
    GetOwner().SetActive(true);
    Place();
    const float length = StartAnimation(animationType);
    tweenScale->Restart();
    _isEmojiShowing = true;
    Scheduler::Instance().CallMethodWithDelay(
        this, [this] { Hide(); }, length);
}

void EmojiSkeletonAnimation::Place() {
    BattleWindow& window = *BattleWindow::Find();
    const CameraController& camera = CameraController::Instance();
    const Vec2 tank = Tank->GetTransform().GetWorldPosition().GetFlat();
    const bool isVisible = camera.IsVisibleObject(Tank->GetCenterPoint());
    // A tank out of view gets one of the window's emoji places, chosen by whether the tank is left
    // of the camera, with no offset from it.
    GetOwner().SetParent(isVisible ? window.GetParentForTankUI()
                                   : window.GetPositionForEmoji(tank.x < camera.GetPosition().x));
    GetOwner().Get<Rectangle>().SetOffset(isVisible ? WorldSpaceUiBase::CalculatePositionFromGameToGUI(
                                                          GetOwner(), tank + Vec2{0, HeightOverTank})
                                                    : Vec2{});
}

float EmojiSkeletonAnimation::StartAnimation(EmojiAnimationType type) {
    _currentAnimationType = type;
    // A type other than GG, Sad or Angry falls through to the fun emoji.
    const auto [skeleton, animation] =
        type == EmojiAnimationType::GG      ? std::pair(happyDataAsset, GG_ANIMATION_NAME)
        : type == EmojiAnimationType::Sad   ? std::pair(sadDataAsset, SAD_ANIMATION_NAME)
        : type == EmojiAnimationType::Angry ? std::pair(angryDataAsset, ANGRY_ANIMATION_NAME)
                                            : std::pair(funDataAsset, FUN_ANIMATION_NAME);
    const std::string& face = ContentManager::Instance().GetTankByType(Tank->tankType)->drawing;
    // The name joins figure and face with a colon, so the default figure gives "emoji:" followed
    // by the tank's drawing.
    skeletonGraphic->SetSkeleton(skeleton + ":" + face);
    skeletonGraphic->GetOwner().SetActive(true);
    skeletonGraphic->GetSkeleton().Play(animation);
    // Track 0 holds the animation just started, so its duration can be read only after Play.
    return skeletonGraphic->GetSkeleton().GetTrack(0).GetAnimation()->duration;
}

void EmojiSkeletonAnimation::Hide() {
    // Lets the next request through. The graphic stays active; only the scale goes back to its
    // start.
    _isEmojiShowing = false;
    tweenScale->SetBeginState();
}

}
