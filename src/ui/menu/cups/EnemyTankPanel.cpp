/*
 * Summarises the opponents of a tournament as one panel for each type of tank. ShowOpponents first
 * counts the tanks over all waves, then fills the panels from the front.
 */
#include "ui/menu/cups/EnemyTankPanel.h"

#include "battle/TournamentInfo.h"
#include "progress/ContentManager.h"
#include "progress/GUITank.h"

#include <algorithm>

namespace GameFlow {

COMPONENT(EnemyTankPanel)

void EnemyTankPanel::ShowOpponents(const std::vector<Ref<EnemyTankPanel>>& panels,
                                   const TournamentInfo& tournament) {
    // A vector of pairs keeps the order in which types first appear, which a map sorted by type
    // would lose. For example, waves {A, B} and {A} give (A, 2), (B, 1): of three panels, the
    // first shows x2, the second x1 and the third is switched off. Types beyond the last panel
    // aren't shown.
    std::vector<std::pair<TankType, int>> opponents;
    for (const TournamentWaveInfo& wave : tournament.tournamentWaveInfo)
        for (const TournamentTankInfo& tank : wave.tankInfos) {
            const auto known = std::ranges::find(opponents, tank.tankType, &std::pair<TankType, int>::first);
            if (known == opponents.end())
                opponents.emplace_back(tank.tankType, 1);
            else
                ++known->second;
        }
    for (std::size_t i = 0; i < panels.size(); ++i) {
        panels[i]->GetOwner().SetActive(i < opponents.size());
        if (i >= opponents.size())
            continue;
        panels[i]->SetTextCounter("x" + std::to_string(opponents[i].second));
        const GUITank& tank = *ContentManager::Instance().GetTankByType(opponents[i].first);
        panels[i]->SetTankIcon("map-head-" + tank.drawing);
    }
}

void EnemyTankPanel::SetTextCounter(const std::string& text) const {
    if (_counter)
        _counter->SetText(text);
}

}
