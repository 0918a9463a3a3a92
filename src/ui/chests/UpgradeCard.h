#pragma once

#include "foundation/GameFlow.h"

namespace GameFlow {

class GUITank;
struct GUIWeapon;

/// The card in chests, the shop and GetWeaponPopup: blue for a weapon, yellow with rays for a tank.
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
