/*
 * Keeps signs attached to tanks and sets a pair of rank icons. In each frame TankPointerOld first
 * takes the owner of its tank's aim circle as its target, then lets the base class update, and
 * turns itself off once the tank is dead.
 */
#include "ui/legacy/widgets/result/TankOverlaysOld.h"

#include "battle/overlays/AimCircle.h"
#include "battle/tanks/Tank.h"
#include "battle/tanks/TankOverlays.h"
#include "progress/ContentManager.h"

namespace GameFlow {

COMPONENT(TankInfoOld)
COMPONENT(TargetInfoOld)
COMPONENT(TankPointerOld)
COMPONENT(WaitAnimationOld)
COMPONENT(TankIcon)

void TankPointerOld::OnEnable() {
    for (const auto& tween : arrowsTweens)
        tween->Play();
}

void TankPointerOld::OnAfterFrame() {
    if (Tank)
        Initialize(Tank->GetOverlays().GetAimCircle().GetOwner());
    WorldSpaceUiBase::OnAfterFrame();
    if (Tank && !Tank->IsAlive())
        GetOwner().SetActive(false);
}

void WaitAnimationOld::ShowWithDelay(float delay) {
    // The callback holds a Ref and tests it, because the marker may be destroyed before the delay
    // is over.
    engine::After(
        delay,
        [marker = Ref(*this)] {
            if (marker)
                marker->GetOwner().SetActive(true);
        });
}

void TankIcon::SetNewSpriteByGrade(int leftGrade, int rightGrade) {
    const ContentManager& content = ContentManager::Instance();
    leftIconSprite->SetDrawing(content.GetRankIconByLevel(leftGrade));
    rightIconSprite->SetDrawing(content.GetRankIconByLevel(rightGrade));
}

}
