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

/// Who has hurt somebody in the last round: with what, and how much. It stays until the player aims.
class SharingDamageInfo : public Component {
    FIELDS(SharingDamageInfo, Component, playersDamageInfoCells)

public:
    Ref<List> playersDamageInfoCells;

    /// Shows the round that ends, if anybody was hit in it.
    virtual void HandleRoundDamageInfo();

    void OnEnable() override;
    void OnDisable() override;

    /// Of the present round, until it is shown.
    const std::vector<PlayersDamageInfo>& GetPlayersRoundInfoDamage() const {
        return _playersRoundInfoDamage;
    }

private:
    void Level_OnApplyHit(const AchivementInfo& hit);
    void Level_OnLevelStateChanged(LevelState state, LevelState previous);

    std::vector<PlayersDamageInfo> _playersRoundInfoDamage;
    bool _wasHit = false;
};

}
