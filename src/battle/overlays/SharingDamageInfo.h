#pragma once

#include "foundation/GameFlow.h"

#include <map>

namespace GameFlow {

DECLARE_ENUM(LevelState)
struct AchivementInfo;

/// The damage that one player has dealt in a turn.
struct PlayersDamageInfo {
    std::string driverID;
    std::string weaponIconName;  ///< Icon of the player's first weapon that has hit.
    float damages = 0;
    std::map<std::string, float> damageToTank = {};  ///< Damage to each tank. The keys are driver ids.
    std::vector<std::string> killedTanksId = {};
};

/// The table of the damage in the previous turn: who has hurt somebody, with which weapon, and how much. The
/// table is visible while the next player aims.
class SharingDamageInfo : public Component {
    FIELDS(SharingDamageInfo, Component, playersDamageInfoCells)

public:
    Ref<List> playersDamageInfoCells;

    /// Shows the table if anybody was hit. Called when a shot is over.
    virtual void HandleRoundDamageInfo();

    void OnEnable() override;

private:
    void Level_OnApplyHit(const AchivementInfo& hit);
    void Level_OnLevelStateChanged(LevelState state, LevelState previous);

    void Count(const AchivementInfo& hit);
    void Show();

    std::vector<PlayersDamageInfo> _playersRoundInfoDamage;
    bool _wasHit = false;  // Whether there was a hit since the end of the previous shot.
};

}
