/*
 * Fills a player's row on the result screen and plays its animation. ShowPlayer caches the result
 * and resets the row; the other steps read that copy, so it must run first. Each derived Init
 * calls it and then leads to its own ShowRoutine, which uses FillBar and ShowFate. ResultSlot gets
 * there through the callback of its pad tween and lets the backgrounds grow first, while
 * ResultSlotPortrait waits a fixed time and skips the animation if the screen isn't upright.
 */
#include "ui/legacy/widgets/result/ResultSlot.h"

#include "battle/EffectManager.h"
#include "engine/core/Mix.h"
#include "engine/ui/Rectangle.h"
#include "foundation/extensions/StringExtension.h"
#include "foundation/kinds/EffectType.h"
#include "legacy/toolkit/GUIOrientationManager.h"
#include "legacy/toolkit/SpriteProgressBar.h"
#include "progress/ContentManager.h"
#include "progress/GUITank.h"

#include <algorithm>

namespace GameFlow {

COMPONENT(ResultSlotBase)
COMPONENT(ResultSlot)
COMPONENT(ResultSlotPortrait)

// The label shows at most maxPointsValue, but the bar also counts points beyond it.
void ResultSlotBase::ShowPlayer(const ResultInfo& info, float maxPointsValue, bool isMostValuablePlayer) {
    // A slot can be filled again while its routine still runs. Without this, the old FillBar would
    // go on writing to the same bar as the new one.
    StopTasks();
    _cachedResultInfo = info;
    _cachedMaxPointsValue = maxPointsValue;
    _isMVP = isMostValuablePlayer;
    playerNicknameLabel->SetText(info.playerNickname);
    // With a maximum of 1000, 1200 points read as 1000 and -5 as 0. std::clamp needs a maximum
    // that is not below 0.
    pointsValueLabel->SetText(
        StringExtension::FormatNumber(std::clamp(info.gamePointsValue, 0.0f, maxPointsValue)));
    pointsValueTween->SetBeginStateImmediately();
    damageTween->SetBeginStateImmediately();
    mostValuablePlayerTween->SetBeginStateImmediately();
    barSprite->SetActive(false);
    progressBarSprite->SetFillAmount(0);
    // Takes back the look that ShowFate gives to an exploded tank, since the next player's tank
    // may have survived.
    tankSprite->color = {};
    tankSprite->isGrey = false;
    if (const GUITank* tank = ContentManager::Instance().GetTankByType(info.tankType))
        tankSprite->SetDrawing(tank->GetTankSpriteName());
}

float ResultSlotBase::GetShare() const {
    // 300 of 1200 points give 0.25, and 1500 give 1.25, as nothing is clamped here. A maximum of 0
    // is replaced by 1 to avoid a division by zero.
    return _cachedResultInfo.gamePointsValue / (_cachedMaxPointsValue == 0 ? 1 : _cachedMaxPointsValue);
}

Task<> ResultSlotBase::FillBar() {
    barSprite->SetActive(true);
    pointsValueTween->SetEndState();
    damageTween->SetEndState();
    // The time never reaches progressBarTime inside the loop, so ShowFullBar sets the exact end
    // value. If progressBarTime is 0, the loop is skipped and nothing is divided by it.
    for (float time = 0; time < progressBarTime; time += Time::Delta()) {
        progressBarSprite->SetFillAmount(progressBarCurve.At(time / progressBarTime) * GetShare());
        co_await NextFrame();
    }
    ShowFullBar();
}

// "Full" means the player's own share, not the whole length of the bar.
void ResultSlotBase::ShowFullBar() {
    barSprite->SetActive(true);
    progressBarSprite->SetFillAmount(GetShare());
}

// Without animation the tank still turns grey, and the effect for the most valuable player still
// plays; only the explosion is left out and the tween jumps to its end.
void ResultSlotBase::ShowFate(bool isAnimated) {
    EffectManager& effects = EffectManager::Instance();
    if (_cachedResultInfo.isExplode) {
        if (isAnimated)
            effects.PlayEffectWith(EffectType::ResultTankExplode, tankSprite->GetOwner(), {}, 5);
        tankSprite->color = explodeColor;
        tankSprite->isGrey = true;
    }
    if (!_isMVP)
        return;
    if (isAnimated)
        mostValuablePlayerTween->SetEndState();
    else
        mostValuablePlayerTween->SetEndStateImmediately();
    effects.PlayEffectWith(EffectType::ResultMVP, mostValuablePlayerTween->GetOwner(), {}, 5);
}

void ResultSlot::Init(const ResultInfo& info, float maxPointsValue, bool isMostValuablePlayer) {
    ShowPlayer(info, maxPointsValue, isMostValuablePlayer);
    SetGrowth(0);
    progressBarColor->SetBeginStateImmediately();
    padPositionTween->Restart(0, {this, [this](ITweener&) { Run(ShowRoutine()); }});
}

void ResultSlot::SetGrowth(float share) const {
    const Vec2 bar = Mix(barSpriteStartDimensions, barSpriteEndDimensions, share);
    backSprite->SetSize(Mix(backSpriteStartDimensions, backSpriteEndDimensions, share));
    barSprite->Get<Rectangle>().SetSize(bar);
    barBackSprite->SetSize(bar + Vec2{barBackDimensionsOffset, barBackDimensionsOffset});
}

Task<> ResultSlot::ShowRoutine() {
    // The fade takes as long as the growth below, so both run side by side.
    progressBarColor->duration = duration;
    progressBarColor->SetEndState();
    for (float time = 0; time < duration; time += Time::Delta()) {
        SetGrowth(curve.At(time / duration));
        co_await NextFrame();
    }
    // The loop ends before the curve is read at 1, so the final size is set here.
    SetGrowth(1);
    ShowFate(true);
    co_await FillBar();
}

void ResultSlotPortrait::Init(const ResultInfo& info, float maxPointsValue, bool isMostValuablePlayer) {
    ShowPlayer(info, maxPointsValue, isMostValuablePlayer);
    Run(ShowRoutine());
}

Task<> ResultSlotPortrait::ShowRoutine() {
    co_await Seconds(progressBarActivationTime);
    // Read after the wait, so a rotation during the delay still counts.
    const bool isPortrait =
        GUIOrientationManager::GetCurrentRotationType() == GUILayouterRotationType::Portrait;
    if (isPortrait) {
        co_await FillBar();
    } else {
        pointsValueTween->SetEndStateImmediately();
        damageTween->SetEndStateImmediately();
        ShowFullBar();
    }
    ShowFate(isPortrait);
}

}
