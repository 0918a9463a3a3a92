#pragma once

#include "foundation/GameFlow.h"

namespace GameFlow {

struct TournamentInfo;

/// A panel with a type of tank among the opponents of a tournament, and the number of tanks of this type.
class EnemyTankPanel : public Component {
    FIELDS(EnemyTankPanel, Component, _counter, _tankIcon)

public:
    /// Shows each type of tank in a panel, in the order of the waves. Switches off all other panels.
    static void ShowOpponents(const std::vector<Ref<EnemyTankPanel>>& panels,
                              const TournamentInfo& tournament);

    void SetTextCounter(const std::string& text) const;
    void SetTankIcon(const std::string& drawing) { _tankIcon->SetDrawing(drawing); }

private:
    Ref<Text> _counter;  // The number of tanks. Can be null.
    Ref<Sprite> _tankIcon;
};

}
