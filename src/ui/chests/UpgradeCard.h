#pragma once

#include "foundation/GameFlow.h"

namespace GameFlow {

class GUITank;
struct GUIWeapon;

/// A card that makes a weapon or a tank better: blue for a weapon, yellow with rays for a tank. Chests, the
/// shop and the window for new cards use the same card.
class UpgradeCard : public Component {
    FIELDS(UpgradeCard, Component, cardBackground, weaponIconBackground, weaponIcon, tankIconBackground,
           tankIcon, nameLabel, cardsCountLabel)

public:
    static constexpr const char* WeaponBackground = "card-blue";

    Ref<Sprite> cardBackground;
    Ref<SceneObject> weaponIconBackground;
    Ref<Sprite> weaponIcon;
    Ref<SceneObject> tankIconBackground;
    Ref<Sprite> tankIcon;
    Ref<Text> nameLabel;
    Ref<Text> cardsCountLabel;

    void Show(const GUIWeapon& weapon, int count);
    void Show(const GUITank& tank, int count);
    void SetCount(int count);

private:
    void Show(bool isTank, const std::string& name, int count);
};

}
