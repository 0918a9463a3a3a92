#include "ui/battle/versus/MatrixWeaponCell.h"

#include "battle/overlays/WorldSpaceUiBase.h"
#include "battle/tanks/Tank.h"
#include "engine/device/Device.h"
#include "engine/ui/Canvas.h"
#include "foundation/audio/SoundManager.h"
#include "foundation/CustomDebug.h"
#include "progress/VibrationManager.h"
#include "ui/battle/WeaponSlot.h"

namespace GameFlow {

COMPONENT(MatrixWeaponCell)

namespace {

/// A place on the canvas that stays where something in the battle is seen.
SceneObject& Mark(const SceneObject& card, const SceneObject& target, Vec2 offset) {
    SceneObject& mark = card.FindInParents<engine::Canvas>()->GetOwner().AddChild("Mark");
    mark.Add<Rectangle>().SetSize({});
    auto& follower = mark.Add<WorldSpaceUiBase>();
    follower.offset = offset;
    follower.Initialize(target);
    follower.OnAfterFrame();
    return mark;
}

}

void MatrixWeaponCell::Initialize(const std::string& spriteName, WeaponType weaponType,
                                  const std::string& weaponName) {
    weaponNameLabel->SetText(weaponName);
    iconSprite->SetDrawing(spriteName);
    if (weaponType == WeaponType::None)
        CustomDebug::Log("NONE weapon type");
    else
        normalSprite->SetDrawing(WeaponSlot::GetTile(weaponType));
    tweenMainScale->SetBeginStateImmediately();
}

void MatrixWeaponCell::Move(SceneObject& target, float scale) {
    tweenSelectTransform->animationCurve = showTransformCurve;
    tweenSelectTransform->useCurve = true;
    tweenSelectTransform->duration = tweenTransformDurationIn;
    tweenSelectTransform->beginTransform = GetOwner();
    tweenSelectTransform->endTransform = target;
    tweenSelectTransform->ResetTween();
    tweenSelectTransform->SetEndState();

    tweenSelectScale->animationCurve = showScaleCurve;
    tweenSelectScale->useCurve = true;
    tweenSelectScale->duration = tweenTransformDurationIn;
    tweenSelectScale->beginScale = {};
    tweenSelectScale->endScale = {scale, scale};
    tweenSelectScale->ResetTween();
    tweenSelectScale->SetEndState();
}

void MatrixWeaponCell::PlayFinalBounce() {
    tweenFinalBounce->SetBeginStateImmediately();
    tweenFinalBounce->SetEndState();
}

void MatrixWeaponCell::FinalFade() {
    tweenFlyScale->SetBeginStateImmediately();
    tweenFlyScale->SetEndState();

    constexpr float Beyond = 1.3f;  // The card has a size too.
    const SceneObject& screen = GetOwner().FindInParents<engine::Canvas>()->GetOutermost().GetOwner();
    tweenWavePosition->beginPosition = {};
    tweenWavePosition->endPosition = {0, screen.Find<Rectangle>()->GetSize().y * Beyond};
    tweenWavePosition->animationCurve = tweenPositionFadeCurve;
    tweenWavePosition->useCurve = true;
    tweenWavePosition->duration = tweenPositionDuration;
    tweenWavePosition->SetBeginStateImmediately();
    tweenWavePosition->SetEndState();
}

void MatrixWeaponCell::TransformToTank(Tank& tank, SceneObject& startTransform) {
    constexpr Vec2 Above = {0, 120};
    tweenFlyScale->SetBeginStateImmediately();
    tweenWavePosition->SetBeginStateImmediately();

    tweenSelectTransform->useCurve = false;
    tweenSelectTransform->duration = 0.3f;
    tweenSelectTransform->beginTransform = startTransform;
    tweenSelectTransform->endTransform = Mark(GetOwner(), tank.GetOwner(), Above);
    tweenSelectTransform->SetBeginStateImmediately();
    tweenSelectTransform->SetEndState();

    tweenSelectScale->useCurve = false;
    tweenSelectScale->duration = 0.25f;
    tweenSelectScale->beginScale = {1.2f, 1.2f};
    tweenSelectScale->SetEndStateImmediately();
    tweenSelectScale->SetBeginState(0, [this, target = Ref(tank)](ITweener&) { DropInto(target); });
}

// It shrinks to nothing on its way, and the tank feels it.
void MatrixWeaponCell::DropInto(Ref<Tank> tank) {
    if (!tank)
        return;
    constexpr float Seconds = 0.2f;
    tweenSelectTransform->duration = Seconds;
    tweenSelectTransform->beginTransform = GetOwner();
    tweenSelectTransform->endTransform = Mark(GetOwner(), tank->GetOwner(), {});
    tweenSelectTransform->ResetTween();
    tweenSelectTransform->SetEndState();

    tweenSelectScale->duration = Seconds;
    tweenSelectScale->beginScale = {};
    tweenSelectScale->endScale = tweenSelectScale->GetCurrentScale();
    tweenSelectScale->SetEndStateImmediately();
    tweenSelectScale->SetBeginState();

    After(Seconds / 2, [tank] {
        if (tank)
            tank->BounceTank();
        SoundManager::Instance().PlayAudioWithKey("WEAPON_FLY_IN_TANK");
        VibrationManager::Instance().PlayVibration(Haptic::MediumImpact);
    });
}

}
