/*
 * Fills a panel with the name, icon and opponents of a tournament, then with the two tanks that
 * the player picks. SetPanel comes first, because it empties both places. SetTank brings in a pick
 * with tweens and an effect, while SetTankImmediately jumps to the end of the tweens. Both go
 * through ShowTank, so the pictures follow the same rules either way.
 */
#include "ui/legacy/widgets/people/TournamentPanel.h"

#include "battle/EffectManager.h"
#include "battle/TournamentInfo.h"
#include "foundation/kinds/EffectType.h"
#include "foundation/tweens/TweenColor.h"
#include "foundation/tweens/TweenScale.h"
#include "gameflow/GUIManager.h"
#include "legacy/IconTypes.h"
#include "legacy/toolkit/GUIControl.h"
#include "progress/TournamentCell.h"
#include "ui/menu/cups/EnemyTankPanel.h"
#include "ui/menu/tanks/ScrollViewTanksController.h"

namespace GameFlow {

COMPONENT(TournamentPanel)

void TournamentPanel::OnStart() {
    // The factor multiplies the scale that the panel already has, so a panel scaled to 0.5 ends at
    // 0.4 with the default of 0.8.
    if (GUIManager::IsIpad())
        GetTransform().SetScale(GetTransform().GetScale() * ipadScaleCoeficent);
}

std::string TournamentPanel::GetTournamentName(int number) {
    return TournamentCell::GetTournamentName(number);
}

std::string TournamentPanel::GetSpriteNameByNumber(int number) {
    // Numbers other than 1 and 2 give gold, so 3 needs no case of its own.
    return number == 1   ? TournamentIconType::TOURNAMENT_BRONSE
           : number == 2 ? TournamentIconType::TOURNAMENT_SILVER
                         : TournamentIconType::TOURNAMENT_GOLD;
}

void TournamentPanel::SetPanel(const TournamentInfo& tournamentInfo, int number) {
    SetEnemyPanel(tournamentInfo);
    tournamentNameLabel->SetText(GetTournamentName(number));
    iconSprite->SetDrawing(GetSpriteNameByNumber(number));
    ClearTanks();
    firstTweenScale->SetEnabled(false);
    secondTweenScale->SetEnabled(false);
}

void TournamentPanel::SetEnemyPanel(const TournamentInfo& tournamentInfo) {
    EnemyTankPanel::ShowOpponents(enemies, tournamentInfo);
}

// Shows a chosen tank. After the first one, marks where the second one will be.
void TournamentPanel::ShowTank(TankType tankType, bool isFirst) {
    (isFirst ? firstChoosedTankIcon : secondChoosedTankIcon)
        ->SetDrawing(ScrollViewTanksController::GetSpriteTank(tankType));
    if (!isFirst)
        return;
    // This overwrites the second place, so the first tank must be shown before the second. In the
    // other order the second pick would lose its picture.
    secondChoosedTankIcon->SetDrawing(STROKE_TANK_SPRITE_NAME);
    secondTweenScale->SetEnabled(false);
}

void TournamentPanel::SetTank(TankType tankType, bool isFirst) {
    (isFirst ? firstTweenScale : secondTweenScale)->SetEnabled(false);
    // A reference to the tween itself, not to a local copy. The callback below captures it and can
    // still use it after SetTank has returned, as long as the tween exists.
    TweenColor& color = isFirst ? *firstTweenColor : *secondTweenColor;
    color.SetEndStateImmediately();
    // The picture is changed in the callback, not at once, so the place keeps its old drawing
    // while the tween goes back to its begin state. Restart then brings in the new one.
    color.SetBeginState(0, {this, [this, tankType, isFirst, &color](ITweener&) {
                                ShowTank(tankType, isFirst);
                                color.Restart();
                                (isFirst ? firstTweenScaleAppear : secondTweenScaleAppear)->SetEndState();
                                const Sprite& icon = isFirst ? *firstChoosedTankIcon : *secondChoosedTankIcon;
                                EffectManager::Instance().PlayEffectWith(
                                    EffectType::ChooseTankTournamentPanel, icon.GetOwner(), {}, 2);
                            }});
}

// Leaves the place in the end state of its tweens and swaps the picture during the call, without
// the effect that SetTank plays.
void TournamentPanel::SetTankImmediately(TankType tankType, bool isFirst) {
    (isFirst ? firstTweenColor : secondTweenColor)->SetEndStateImmediately();
    (isFirst ? firstTweenScaleAppear : secondTweenScaleAppear)->SetEndStateImmediately();
    (isFirst ? firstTweenScale : secondTweenScale)->SetEnabled(false);
    ShowTank(tankType, isFirst);
}

void TournamentPanel::ClearTanks() {
    // The stroke marks the place to be filled next. With no tank chosen that is the first one, and
    // ShowTank moves the mark to the second.
    firstChoosedTankIcon->SetDrawing(STROKE_TANK_SPRITE_NAME);
    secondChoosedTankIcon->SetDrawing(NON_STROKE_TANK_SPRITE_NAME);
}

GUIControl* TournamentPanel::GetGUIControl() const {
    // Show uses the result directly, so the object of the panel must have a GUIControl.
    return GetOwner().Find<GUIControl>();
}

void TournamentPanel::Show() {
    GetGUIControl()->Show();
}

}
