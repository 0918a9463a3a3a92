#pragma once

#include "foundation/GameFlow.h"

namespace GameFlow {

/// A kind of opponent, and how many of them come.
class EnemyTankPanel : public Component {
    FIELDS(EnemyTankPanel, Component, _counter, _tankIcon)

public:
    void SetTextCounter(const std::string& text) { _counter->SetText(text); }
    void SetTankIcon(const std::string& drawing) { _tankIcon->SetDrawing(drawing); }

private:
    Ref<Text> _counter;
    Ref<Sprite> _tankIcon;
};

}
