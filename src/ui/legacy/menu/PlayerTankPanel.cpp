/*
 * Swaps the drawing of one icon; a chosen tank also plays the effect, while the two default icons
 * don't.
 */
#include "ui/legacy/menu/PlayerTankPanel.h"

#include "engine/render/ParticleEffect.h"

namespace GameFlow {

COMPONENT(PlayerTankPanel)

void PlayerTankPanel::SetTankIcon(const std::string& value) {
    _tankIcon->SetDrawing(value);
    selectEffect->Play();
}

void PlayerTankPanel::ChangeDefaultIconState(bool selected) {
    _tankIcon->SetDrawing(selected ? _selectedIcon : _defaultIcon);
}

}
