#pragma once

#include "foundation/GameFlow.h"

namespace GameFlow {

struct TournamentInfo;

/// A panel with a type of tank among the opponents of a tournament, and the number of tanks of this type.
class EnemyTankPanel : public Component {
    FIELDS(EnemyTankPanel, Component, _counter, _tankIcon)

public:
    /// Shows each type of tank of the tournament in a panel of its own, in the order of its waves. Panels
    /// that aren't needed are switched off.
    static void ShowOpponents(const std::vector<Ref<EnemyTankPanel>>& panels,
                              const TournamentInfo& tournament);

    void SetTextCounter(const std::string& text) const;
    void SetTankIcon(const std::string& drawing) { _tankIcon->SetDrawing(drawing); }

private:
    Ref<Text> _counter;  // The number of tanks of this type. May be missing.
    Ref<Sprite> _tankIcon;
};

}
