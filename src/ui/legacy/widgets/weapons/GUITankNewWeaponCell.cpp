/*
 * Runs the tweens of a cell that is either a pile with a name and a counter, or a single card that
 * flies off. Initialize sets up the pile for MoveCell and BounceCell; InitializeCard sets up the
 * card for MoveCard. All these steps share one position tween and one scale tween, so each sets
 * the begin, end and duration it needs before it starts them. Each scale step begins where the one
 * before ended, which keeps the size from jumping.
 */
#include "ui/legacy/widgets/weapons/GUITankNewWeaponCell.h"

#include "battle/EffectManager.h"
#include "foundation/kinds/EffectType.h"
#include "legacy/toolkit/GUIControl.h"

namespace GameFlow {

COMPONENT(GUITankNewWeaponCell)

void GUITankNewWeaponCell::Initialize(const std::string& iconName, const std::string& name, int cardsCount,
                                      const Vec3& startPosition, bool isTank,
                                      const std::string& backgroundSpriteName) {
    ShowIcon(iconName, isTank, backgroundSpriteName);
    cardBack->color = isTank ? cardColorTank : cardColorWeapon;
    weaponNameText->SetText(name);
    _currentCardsCount = cardsCount;
    weaponCountText->SetText("x " + std::to_string(cardsCount));
    if (SceneObject* effect = EffectManager::Instance().PlayEffectWith(EffectType::ChooseWeaponRoulette,
                                                                       weaponIcon->GetOwner(), {}, 5))
        // The visual effect on the icon is made for a whole window, so it is scaled down to the cell.
        effect->transform.SetScale({0.4f, 0.4f, 1});

    // Kept because MoveCell sets the beginning of the position tween once more.
    _mainStartPosition = startPosition;
    tweenMainPosition->beginPosition = startPosition;
    tweenMainPosition->SetBeginStateImmediately();
    tweenMainScale->beginScale = mainStartScale;
    tweenMainScale->SetBeginStateImmediately();
    // The flight uses only position and scale, so these tweens jump to their ends. HidenCounter
    // later plays the counter's tween back from there.
    for (Tweener* tween : std::initializer_list<Tweener*>{tweenMainRotation.Get(), tweenMainColor.Get(),
                                                          tweenCounterScale.Get(), tweenNameScale.Get()})
        tween->SetEndStateImmediately();
    mainColorControl->ShowImmediately();
}

void GUITankNewWeaponCell::InitializeCard(const std::string& iconName, bool isTank,
                                          const std::string& backgroundSpriteName) {
    ShowIcon(iconName, isTank, backgroundSpriteName);
    // A single card has no name, number or coloured back; those belong to the pile.
    cardBack->GetOwner().SetActive(false);
    weaponNameText->GetOwner().SetActive(false);
    weaponCountText->GetOwner().SetActive(false);
    // Position zero and mainBounceScale are also where a pile rests after MoveCell and BounceCell,
    // so the card starts from the same state.
    tweenMainPosition->beginPosition = {};
    tweenMainPosition->SetBeginStateImmediately();
    tweenMainScale->beginScale = mainBounceScale;
    tweenMainScale->SetBeginStateImmediately();
    tweenMainRotation->SetEndStateImmediately();
    tweenMainColor->SetEndStateImmediately();
    GetOwner().SetActive(false);
}

void GUITankNewWeaponCell::ShowIcon(const std::string& iconName, bool isTank,
                                    const std::string& backgroundSpriteName) {
    backgroundIcon->GetOwner().SetActive(true);
    // A weapon, or a tank without a background name, keeps the drawing that the background already
    // has.
    if (isTank && !backgroundSpriteName.empty())
        backgroundIcon->SetDrawing(backgroundSpriteName);
    weaponIcon->SetDrawing(iconName);
    const float scale = isTank ? TANK_ICON_COEFFICENT : 1;
    weaponIcon->GetTransform().SetScale({scale, scale, 1});
}

// The curve and method of the tween aren't touched here, so callers must choose them before this
// restarts it.
void GUITankNewWeaponCell::Scale(Vec2 begin, Vec2 end, float duration) {
    tweenMainScale->beginScale = begin;
    tweenMainScale->endScale = end;
    tweenMainScale->duration = duration;
    tweenMainScale->Restart();
}

void GUITankNewWeaponCell::MoveCell(float duration) {
    tweenMainPosition->beginPosition = _mainStartPosition;
    tweenMainPosition->endPosition = {};
    tweenMainPosition->duration = duration;
    tweenMainPosition->SetEndState();
    tweenMainScale->animationCurve = mainMoveScaleCurve;
    tweenMainScale->SwitchOnCurve();
    Scale(mainStartScale, mainMoveScale, duration);
}

void GUITankNewWeaponCell::BounceCell(float duration) {
    // MoveCell switched its own curve on; it would otherwise shape the bounce as well.
    tweenMainScale->SwitchOffCurve();
    Scale(mainMoveScale, mainBounceScale, duration);
}

void GUITankNewWeaponCell::UpdateCounter() {
    // The number is lowered before it is shown: a pile of 5 reads "x 4" after the first call.
    // Nothing stops it at 0, so call this at most once for each card.
    weaponCountText->SetText("x " + std::to_string(--_currentCardsCount));
}

void GUITankNewWeaponCell::HidenCounter(float duration) {
    tweenCounterScale->duration = duration;
    // Hiding means going back to the begin state, as Initialize left this tween at its end.
    tweenCounterScale->SetBeginState();
}

void GUITankNewWeaponCell::MoveCard(float duration, const Vec3& targetPosition) {
    GetOwner().SetActive(true);
    // Undoes an earlier Hide, so that a card used again starts out visible and can fade once more
    // below.
    mainColorControl->ShowImmediately();
    tweenMainPosition->beginPosition = {};
    tweenMainPosition->endPosition = targetPosition;
    tweenMainPosition->duration = duration;
    tweenMainPosition->Restart();
    tweenMainScale->method = Tweener::Method::EaseInOut;
    tweenMainScale->SwitchOffCurve();
    Scale(mainBounceScale, cardEndScale, duration);
    mainColorControl->Hide();
    After(duration, [this] {
        // The cell may be destroyed during the flight, so this is checked before its owner is
        // touched.
        if (!IsDestroyed())
            GetOwner().SetActive(false);
    });
}

}
