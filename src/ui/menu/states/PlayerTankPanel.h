#pragma once

#include "foundation/GameFlow.h"

namespace engine {
class ParticleEffect;
}

namespace GameFlow {

/// The place of one of the player's two tanks for a cup.
class PlayerTankPanel : public Component {
    FIELDS(PlayerTankPanel, Component, _defaultIcon, _selectedIcon, selectEffect, _tankIcon)

public:
    Ref<engine::ParticleEffect> selectEffect;

    void SetTankIcon(const std::string& value);

    /// An empty place. The next tank to be chosen comes to the selected one.
    void ChangeDefaultIconState(bool selected);

private:
    std::string _defaultIcon;
    std::string _selectedIcon;
    Ref<Sprite> _tankIcon;
};

}
