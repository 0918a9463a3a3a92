#pragma once

#include "foundation/GameFlow.h"

namespace GameFlow {

DECLARE_ENUM(TankType)
struct TournamentInfo;
class EnemyTankPanel;
class GUIControl;
class TweenColor;
class TweenScale;

/// A tournament before it begins: shows the opponents, and the two tanks that the player chooses.
class TournamentPanel : public Component {
    FIELDS(TournamentPanel, Component, ipadScaleCoeficent, tournamentNameLabel, iconSprite, enemies,
           firstChoosedTankIcon, firstTweenScale, firstTweenScaleAppear, firstTweenColor,
           secondChoosedTankIcon, secondTweenScale, secondTweenScaleAppear, secondTweenColor)

public:
    /// The drawing at the place for the tank that is chosen next.
    static constexpr const char* STROKE_TANK_SPRITE_NAME = "icon_tank_big_tournament_stroke";
    static constexpr const char* NON_STROKE_TANK_SPRITE_NAME = "icon_tank_big_tournament";

    float ipadScaleCoeficent = 0.8f;  ///< Scale of the panel on 4:3 screens.
    Ref<Text> tournamentNameLabel;
    Ref<Sprite> iconSprite;
    std::vector<Ref<EnemyTankPanel>> enemies;  ///< The panels of the opponents, one for each type of tank.

    // The places for the chosen tanks. SetPanel switches off the tweens that let the places pulse.
    Ref<Sprite> firstChoosedTankIcon;
    Ref<TweenScale> firstTweenScale;
    Ref<TweenScale> firstTweenScaleAppear;
    Ref<TweenColor> firstTweenColor;
    Ref<Sprite> secondChoosedTankIcon;
    Ref<TweenScale> secondTweenScale;
    Ref<TweenScale> secondTweenScaleAppear;
    Ref<TweenColor> secondTweenColor;

    static std::string GetTournamentName(int number);
    static std::string GetSpriteNameByNumber(int number);

    void SetPanel(const TournamentInfo& tournamentInfo, int number);
    void SetEnemyPanel(const TournamentInfo& tournamentInfo);

    void SetTank(TankType tankType, bool isFirst);
    void SetTankImmediately(TankType tankType, bool isFirst);
    void ClearTanks();

    void Show();
    GUIControl* GetGUIControl() const;

    void OnStart() override;

private:
    void ShowTank(TankType tankType, bool isFirst);
};

}
