#pragma once

#include "foundation/GameFlow.h"

namespace GameFlow {

struct TournamentInfo;

/// A kind of opponent that sits in a cup, and how many of them come.
class EnemyTankPanel : public Component {
    FIELDS(EnemyTankPanel, Component, _counter, _tankIcon)

public:
    /// Gives each kind of a cup a panel, in the order in which they come. The others are switched off.
    static void ShowOpponents(const std::vector<Ref<EnemyTankPanel>>& panels,
                              const TournamentInfo& tournament);

    void SetTextCounter(const std::string& text) const;
    void SetTankIcon(const std::string& drawing) { _tankIcon->SetDrawing(drawing); }

private:
    Ref<Text> _counter;  // Not everywhere.
    Ref<Sprite> _tankIcon;
};

}
