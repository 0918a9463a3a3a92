/*
 * Keeps one side's portrait, name, number and two health bars up to date. A health change moves
 * the front bar at once, while OnFrame lets the back bar follow after a pause, so the loss stays
 * visible between them. Both sides hear the same event and pick their own by isRight.
 */
#include "ui/battle/SideHealth.h"

#include "battle/tanks/Tank.h"
#include "engine/ui/Rectangle.h"
#include "progress/ContentManager.h"
#include "progress/GUITank.h"

namespace GameFlow {

COMPONENT(SideHealth)

namespace {

constexpr float Sliver = 0.03f;  // A living tank always shows a little.

}

void SideHealth::OnEnable() {
    Tank::OnHealthChanged.Add(this, &SideHealth::Tank_OnHealthChanged);
}

void SideHealth::OnDisable() {
    Tank::OnHealthChanged.Remove(this, &SideHealth::Tank_OnHealthChanged);
}

void SideHealth::Show(const Tank& tank, const std::string& name) {
    const GUITank* record = ContentManager::Instance().GetTankByType(tank.tankType);
    portrait->SetDrawing(record->GetTankSmallIconSpriteName());
    nameLabel->SetText(name.empty() ? record->GetTankNameLocalization() : name);
    valueLabel->SetText(std::to_string(tank.GetHealthPoints()));
}

void SideHealth::Tank_OnHealthChanged(Tank& tank, bool isRightTank, float ratio) {
    if (isRightTank != isRight)
        return;
    valueLabel->SetText(std::to_string(tank.GetHealthPoints()));
    // A ratio of 0.01 is drawn as 0.03, but 0 leaves the bar empty.
    const float shown = ratio > 0 ? std::max(ratio, Sliver) : 0;
    const float before = frontBar->GetShare();
    frontBar->SetShare(shown);
    _pause = whiteHealthBarDecreasePause;
    // Healing has no loss to show, so the back bar jumps along and nothing shakes.
    if (shown >= before)
        return backBar->SetShare(shown);
    const auto shake = [rectangle = Ref(GetOwner().Find<Rectangle>())](float x) {
        rectangle->SetOffset({x, 0});
    };
    // With 10 the right side swings to 10, then -5, then 0, and the left side mirrors it.
    const float way = isRight ? shakAmpl : -shakAmpl;
    Tween(GetOwner())
        .Value(0.0f, way, 0.05s, shake)
        .Value(way, -way / 2, 0.07s, shake)
        .Value(-way / 2, 0, 0.07s, shake);
}

void SideHealth::OnFrame() {
    _pause -= Time::Delta();
    // At speed 1.5 a loss of 0.3 slides away in 0.2 seconds. The maximum stops it exactly at the
    // front bar.
    if (_pause <= 0 && backBar->GetShare() > frontBar->GetShare())
        backBar->SetShare(std::max(backBar->GetShare() - whiteHealthBarDecreaseSpeed * Time::Delta(),
                                   frontBar->GetShare()));
}

}
