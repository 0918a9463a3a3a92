#pragma once

#include "engine/ui/Touchable.h"
#include "foundation/GameFlow.h"

namespace GameFlow {

/// Belongs to the shade around a popup that opens by itself together with the menu. A tap on the shade where
/// the PLAY button of the menu is starts the next level at once.
class ForwardTapsToPlay : public Component {
    FIELDS(ForwardTapsToPlay, Component)

public:
    void OnCreate() override;

private:
    void PressPlay(const Touch& touch) const;
};

}
