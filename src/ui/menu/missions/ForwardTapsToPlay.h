#pragma once

#include "engine/ui/Touchable.h"
#include "foundation/GameFlow.h"

namespace GameFlow {

/// A component for the shade around a popup. If the popup has opened by itself, the player can still press
/// the PLAY button of the menu, although the shade covers it.
class ForwardTapsToPlay : public Component {
    FIELDS(ForwardTapsToPlay, Component)

public:
    void OnCreate() override;

private:
    void PressPlay(const Touch& touch) const;
};

}
