#pragma once

#include "foundation/GameFlow.h"

namespace engine {
class ParticleEffect;
}

namespace GameFlow {

/// Shows one of the player's two tanks for a tournament in TournamentPanelCanvas.
class PlayerTankPanel : public Component {
    FIELDS(PlayerTankPanel, Component, _defaultIcon, _selectedIcon, selectEffect, _tankIcon)

public:
    Ref<engine::ParticleEffect> selectEffect;

    void SetTankIcon(const std::string& value);

    /// Shows that no tank is chosen yet. If selected is true, the player is choosing it now.
    void ChangeDefaultIconState(bool selected);

private:
    std::string _defaultIcon;
    std::string _selectedIcon;
    Ref<Sprite> _tankIcon;
};

}
