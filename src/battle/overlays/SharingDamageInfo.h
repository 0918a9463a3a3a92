#pragma once

#include "foundation/GameFlow.h"

#include <map>

namespace GameFlow {

DECLARE_ENUM(LevelState)
struct AchivementInfo;

/// What one player has done to others in a round.
struct PlayersDamageInfo {
    std::string driverID;
    std::string weaponIconName;  ///< Of what struck first.
    float damages = 0;
    std::map<std::string, float> damageToTank = {};  ///< By the id of the driver.
    std::vector<std::string> killedTanksId = {};
};

/// The table of the last round's damage: who has hurt somebody, with what, and how much. It stays while the
/// next player aims.
class SharingDamageInfo : public Component {
    FIELDS(SharingDamageInfo, Component, playersDamageInfoCells)

public:
    Ref<List> playersDamageInfoCells;

    /// The shot is over: shows what it did, if anybody was hit.
    virtual void HandleRoundDamageInfo();

    void OnEnable() override;

private:
    void Level_OnApplyHit(const AchivementInfo& hit);
    void Level_OnLevelStateChanged(LevelState state, LevelState previous);

    void Count(const AchivementInfo& hit);
    void Show();

    std::vector<PlayersDamageInfo> _playersRoundInfoDamage;
    bool _wasHit = false;  // Since the last shot was over.
};

}
