#pragma once

#include "engine/core/Enum.h"
#include "foundation/windows/AnimatedUiWidget.h"

namespace GameFlow {

DECLARE_ENUM(TankType)
class EnemyTankPanel;
class PlayerTankPanel;
struct TournamentInfo;

/// Who meets in the cup that was chosen: the two tanks of the player, and everybody else.
class TournamentPanelCanvas : public AnimatedUiWidget {
    FIELDS(TournamentPanelCanvas, AnimatedUiWidget, _playerTanks, _enemyTank, _tournamentIcons, _title)

public:
    void SetupTournamentInfo(const TournamentInfo& info);
    void SetEnemyPanel(const TournamentInfo& info);
    void UpdateSelectedTanks();
    static std::string GetSpriteByType(TankType type);

    void OnEnable() override;

private:
    std::vector<Ref<PlayerTankPanel>> _playerTanks;
    std::vector<Ref<EnemyTankPanel>> _enemyTank;
    std::vector<Ref<SceneObject>> _tournamentIcons;
    Ref<Text> _title;
};

}
