/*
 * Plays the flights of a weapon card by setting up its tweens and starting them. Initialize fills
 * the card and puts the main tweens at their hidden start, from where ShowCell or Show takes them
 * to the end. Move brings the card to a slot, FinalFade sends it off the screen, and
 * TransformToTank brings it back and hands it to DropInto. These steps share tweens and overwrite
 * their settings, so a change to one step can alter the next.
 */
#include "ui/battle/versus/MatrixWeaponCell.h"

#include "battle/overlays/AimCircle.h"
#include "battle/overlays/WorldSpaceUiBase.h"
#include "battle/tanks/Tank.h"
#include "battle/tanks/TankOverlays.h"
#include "engine/core/Random.h"
#include "engine/ui/Canvas.h"
#include "foundation/audio/SoundManager.h"
#include "foundation/CustomDebug.h"
#include "foundation/kinds/WeaponType.h"
#include "progress/GUIWeapon.h"
#include "progress/VibrationManager.h"
#include "ui/battle/WeaponSlot.h"

#include <cmath>

namespace GameFlow {

COMPONENT(MatrixWeaponCell)

namespace {

constexpr float INITIAL_ROTATION = 30;  // A card in the grid is first tilted by up to this many degrees.

// Cards fly inwards to their places in the grid. The farther a card's place is from the middle, the farther
// out the card starts. The second number adds to the first only towards the corners of the grid.
constexpr float INITIAL_POSITION_FIRST_COEFFICIENT = 20;
constexpr float INITIAL_POSITION_SECOND_COEFFICIENT = 10;

// Seconds until the card in the middle lights up, and how much later each further column or row does.
constexpr float ADDITIVE_INITIAL_COEFFICIENT = 0.1f;
constexpr float ADDITIVE_DELAY_COEFFICIENT = 0.05f;

// When a card lands in the grid, its neighbours grow by up to this share for a moment.
constexpr float WAVE_SCALE_COEFFICIENT = 0.5f;

/// Creates an invisible object on the canvas, where the player sees the target. Cards can fly there.
SceneObject& Mark(const SceneObject& card, const SceneObject& target) {
    // The mark belongs to the canvas and not to the card, so it doesn't move along with the card
    // that flies to it.
    SceneObject& mark = card.GetInParents<engine::Canvas>().GetOwner().AddChild("Mark");
    mark.Add<Rectangle>().SetSize({});
    auto& follower = mark.Add<WorldSpaceUiBase>();
    follower.Initialize(target);
    // Updates the follower once by hand, so that the mark has its position before a tween uses it.
    follower.OnAfterFrame();
    return mark;
}

}

void MatrixWeaponCell::Initialize(const GUIWeapon& weapon, bool isAvailable, const Place& place) {
    _place = place;
    weaponNameLabel->SetText(weapon.GetWeaponNameLocalization());
    iconSprite->SetDrawing(weapon.GetWeaponIconName());
    // Without a weapon type, the card keeps its former type and background.
    if (weapon.type == WeaponType::None) {
        CustomDebug::Log("NONE weapon type");
    } else {
        _currentWeaponType = weapon.type;
        normalSprite->SetDrawing("button-" + WeaponSlot::GetLook(weapon.type) + "-normal");
    }
    normalSprite->isGrey = iconSprite->isGrey = !isAvailable;
    // Only the colour changes, while the frame keeps its own transparency. The channel goes up to
    // 255 but WithAlpha takes a share, so 51 becomes 0.2.
    if (frameSprite)
        frameSprite->color =
            (isAvailable ? Color() : disableColor).WithAlpha(float(frameSprite->color.alpha) / 255);
    PrepareMainTweens();
}

std::vector<Tweener*> MatrixWeaponCell::GetMainTweens() const {
    std::vector<Tweener*> tweens = {tweenMainPosition.Get(), tweenMainRotation.Get(), tweenMainScale.Get(),
                                    tweenMainColor.Get()};
    // Drops the tweens that this card lacks, so that callers can use the list without checks.
    std::erase(tweens, nullptr);
    return tweens;
}

void MatrixWeaponCell::PrepareMainTweens() {
    // Rows count downwards but positions grow upwards, so the vertical difference is reversed.
    const Vec2 outwards{float(_place.indexX - _place.indexCentralX),
                        float(_place.indexCentralY - _place.indexY)};
    const auto getDistance = [](float other) {
        return INITIAL_POSITION_FIRST_COEFFICIENT + 1 + std::abs(INITIAL_POSITION_SECOND_COEFFICIENT * other);
    };
    // Each axis is stretched by the distance on the other one. With the middle at (1, 1), the card
    // at (2, 1) starts at (21, 0), and the corner card at (2, 0) starts at (31, 31). The card in
    // the middle starts at its place.
    if (tweenMainPosition)
        tweenMainPosition->beginPosition =
            Vec3::From(outwards * Vec2{getDistance(outwards.y), getDistance(outwards.x)});
    if (tweenMainRotation)
        tweenMainRotation->beginRotation = Random::Range(-INITIAL_ROTATION, INITIAL_ROTATION);
    // Must come last, because it applies the start values that were set above.
    HideImmediately();
}

void MatrixWeaponCell::ShowCell() {
    for (Tweener* tween : GetMainTweens())
        tween->SetEndStateImmediately();
}

void MatrixWeaponCell::Show() {
    for (Tweener* tween : GetMainTweens())
        tween->Restart();
    // Counts the steps along columns and rows, not the straight line. A corner next to the middle
    // has a distance of 2 and lights up after 0.1 + 2 * 0.05 = 0.2 seconds.
    const int distance =
        std::abs(_place.indexX - _place.indexCentralX) + std::abs(_place.indexY - _place.indexCentralY);
    if (tweenAdditive)
        tweenAdditive->SetEndState(ADDITIVE_INITIAL_COEFFICIENT +
                                   ADDITIVE_DELAY_COEFFICIENT * float(distance));
}

void MatrixWeaponCell::Hide() {
    for (Tweener* tween : GetMainTweens())
        tween->SetBeginState();
}

void MatrixWeaponCell::HideImmediately() {
    for (Tweener* tween : GetMainTweens())
        tween->SetBeginStateImmediately();
    if (tweenAdditive)
        tweenAdditive->SetBeginStateImmediately();
}

void MatrixWeaponCell::Move(SceneObject& target, float scale, bool isShow) {
    tweenSelectTransform->animationCurve = isShow ? showTransformCurve : fadeTransformCurve;
    tweenSelectTransform->useCurve = true;
    tweenSelectTransform->duration = isShow ? tweenTransformDurationIn : tweenTransformDurationOut;
    // The flight starts wherever the card is now. The reset comes after the new settings and
    // before the start, so that an earlier flight doesn't carry over.
    tweenSelectTransform->beginTransform = GetOwner();
    tweenSelectTransform->endTransform = target;
    tweenSelectTransform->ResetTween();
    tweenSelectTransform->SetEndState();

    tweenSelectScale->animationCurve = isShow ? showScaleCurve : fadeScaleCurve;
    tweenSelectScale->useCurve = true;
    tweenSelectScale->duration = tweenSelectTransform->duration;
    // The card grows from nothing to the given scale, in the same time as the flight takes.
    tweenSelectScale->beginScale = {};
    tweenSelectScale->endScale = {scale, scale};
    tweenSelectScale->ResetTween();
    tweenSelectScale->SetEndState();
}

void MatrixWeaponCell::PlayFading() {
    if (!tweenFading)
        return;
    tweenFading->duration = 0.3f;
    tweenFading->Restart();
}

void MatrixWeaponCell::Wave(bool isCentral, Vec2 shift) {
    // Comes before the check of the distance, so that cards too far away for the wave are shown as
    // well.
    ShowCell();
    const float distance = shift.GetLength();
    // A card other than the landing one needs a distance above zero, because the shift is divided
    // by it below.
    if (distance > WAVE_MAX_INDEX || (distance < 0.00001f && !isCentral))
        return;
    // Falls from 1 at the landing card to 0 at WAVE_MAX_INDEX. A direct neighbour gets 1 - 1 / 4 =
    // 0.75, so it moves aside by 60 * 0.75 = 45 and bounces from a scale of 1 + 0.5 * 0.75 =
    // 1.375.
    const float strength = 1 - distance / WAVE_MAX_INDEX;
    if (!isCentral) {
        // Dividing by the distance leaves only the direction of the shift, so that the strength
        // alone decides how far the card moves.
        tweenWavePosition->endPosition =
            Vec3::From(shift * (wavePositionCoefficient * strength / distance), 0);
        tweenWavePosition->Restart();
    }
    const float scale = isCentral ? 1 : 1 + WAVE_SCALE_COEFFICIENT * strength;
    tweenFinalBounce->beginScale = {scale, scale};
    PlayFinalBounce();
}

void MatrixWeaponCell::PlayFinalBounce() {
    tweenFinalBounce->Restart();
}

void MatrixWeaponCell::FinalFade() {
    tweenFlyScale->Restart();

    constexpr float Beyond = 1.3f;  // In heights of the screen. More than 1, so that the whole card leaves.
    const SceneObject& screen = GetOwner().GetInParents<engine::Canvas>().GetOutermost().GetOwner();
    // Takes over the tween that Wave uses. Wave sets only the end position, so a later wave of
    // this card would play with the curve and duration from here.
    tweenWavePosition->beginPosition = {};
    tweenWavePosition->endPosition = {0, screen.Get<Rectangle>().GetSize().y * Beyond};
    tweenWavePosition->animationCurve = tweenPositionFadeCurve;
    tweenWavePosition->useCurve = true;
    tweenWavePosition->duration = tweenPositionDuration;
    tweenWavePosition->Restart();
}

void MatrixWeaponCell::TransformToTank(Tank& tank, SceneObject& startTransform) {
    const AimCircle& aimCircle = tank.GetOverlays().GetAimCircle();
    // Undoes FinalFade, which has left the card scaled and above the screen. Both tweens would
    // otherwise still displace it during the flight to the tank.
    tweenFlyScale->SetBeginStateImmediately();
    tweenWavePosition->SetBeginStateImmediately();

    tweenSelectTransform->useCurve = false;
    tweenSelectTransform->duration = 0.3f;
    tweenSelectTransform->beginTransform = startTransform;
    tweenSelectTransform->endTransform = Mark(GetOwner(), *aimCircle.weaponStopTransform);
    tweenSelectTransform->Restart();

    tweenSelectScale->useCurve = false;
    tweenSelectScale->duration = 0.25f;
    tweenSelectScale->beginScale = {1.2f, 1.2f};
    // This tween runs backwards: it jumps to the end scale and then plays to the begin scale of
    // 1.2. Its end starts the drop after 0.25 seconds, slightly before the flight of 0.3 seconds
    // is over, and DropInto goes on from where the card is by then. The tank is held as a Ref,
    // because it may be gone when the callback runs.
    tweenSelectScale->SetEndStateImmediately();
    tweenSelectScale->SetBeginState(0, [this, target = Ref(tank)](ITweener&) { DropInto(target); });
}

// Moves the card into the tank and shrinks it to nothing on the way. Then the tank bounces.
void MatrixWeaponCell::DropInto(Ref<Tank> tank) {
    if (!tank)
        return;
    constexpr float Seconds = 0.2f;
    tweenSelectTransform->duration = Seconds;
    tweenSelectTransform->beginTransform = GetOwner();
    tweenSelectTransform->endTransform = Mark(GetOwner(), tank->GetOwner());
    tweenSelectTransform->ResetTween();
    tweenSelectTransform->SetEndState();

    tweenSelectScale->duration = Seconds;
    tweenSelectScale->beginScale = {};
    // Plays backwards from the present scale to nothing, so the shrinking begins without a jump.
    tweenSelectScale->endScale = tweenSelectScale->GetCurrentScale();
    tweenSelectScale->SetEndStateImmediately();
    tweenSelectScale->SetBeginState();

    // The tank bounces halfway through the drop, after 0.1 seconds, and is checked again because
    // it may vanish meanwhile. The sound and the vibration don't depend on it.
    After(Seconds / 2, [tank] {
        if (tank)
            tank->BounceTank();
        SoundManager::Instance().PlayAudioWithKey("WEAPON_FLY_IN_TANK");
        VibrationManager::Instance().PlayVibration(Haptic::MediumImpact);
    });
}

}
