#pragma once

#include "engine/ui/Touchable.h"
#include "foundation/GameFlow.h"

namespace GameFlow {

/// Stands on the shade of a popup that comes by itself when the menu opens. Whoever taps PLAY there wants to
/// play at once.
class PlayBelow : public Component {
    FIELDS(PlayBelow, Component)

public:
    void OnCreate() override;

private:
    void PressPlay(const Touch& touch) const;
};

}
