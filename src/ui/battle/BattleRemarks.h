#pragma once

#include "foundation/GameFlow.h"

#include <map>
#include <set>
#include <string>

namespace GameFlow {

DECLARE_ENUM(LevelState)
struct AchivementInfo;
class GUIWeaponShootInfo;
class Tank;

/// Says in words what no praise is there for: in large ones over whom it happens to, an own goal, a tank that
/// ends up in a hole and what burns it as its turn begins; elsewhere what a weapon does that hurts nobody,
/// and that the opponent has gone.
class BattleRemarks : public Component {
    FIELDS(BattleRemarks, Component, depthOfHole, remark)

public:
    float depthOfHole = 350;  ///< A tank has to lie so much lower than before the shot.
    Template<GUIWeaponShootInfo> remark;

    static void Say(const std::string& textKey);

    void OnEnable() override;

private:
    void SayOver(const Tank& tank, const std::string& textKey) const;
    void SayOnce(const Tank& tank, const std::string& textKey);
    void Level_OnApplyHit(const AchivementInfo& hit);
    void Level_OnTankIsFlyAfterExplode(Tank& tank);
    bool IsInHole(const Tank& tank) const;
    void ExplainWeapon() const;
    void Level_OnLevelStateChanged(LevelState state, LevelState previous);
    void MultiplayerManager_OnOpponentLeft();

    std::map<Ref<Tank>, float> _heights;  // Of the tanks that the present shot has thrown.
    std::set<std::string> _said;          // In this turn.
    int _beaten = 0;                      // Opponents of the player, by the present shot.
};

}
