/*
 * Declares the panel that presents the two sides of a tournament and follows the player's choice
 * of tanks.
 */
#pragma once

#include "engine/core/Enum.h"
#include "foundation/windows/AnimatedUiWidget.h"

namespace GameFlow {

DECLARE_ENUM(TankType)
class EnemyTankPanel;
class PlayerTankPanel;
struct TournamentInfo;

/// Shows who fights in the selected tournament: the player's two tanks and all opponents.
class TournamentPanelCanvas : public AnimatedUiWidget {
    FIELDS(TournamentPanelCanvas, AnimatedUiWidget, _playerTanks, _enemyTank, _tournamentIcons, _title)

public:
    void SetupTournamentInfo(const TournamentInfo& info);
    void SetEnemyPanel(const TournamentInfo& info);
    void UpdateSelectedTanks();
    static std::string GetSpriteByType(TankType type);

    void OnEnable() override;

private:
    // Needs at least two entries, as UpdateSelectedTanks uses index 0 for the left tank and index
    // 1 for the right one.
    std::vector<Ref<PlayerTankPanel>> _playerTanks;
    std::vector<Ref<EnemyTankPanel>> _enemyTank;
    // The entry at index i belongs to tournament number i + 1.
    std::vector<Ref<SceneObject>> _tournamentIcons;
    Ref<Text> _title;
};

}
