#pragma once

#include "foundation/GameFlow.h"

namespace GameFlow {

struct GUIWeapon;
class GUITank;
class WeaponCard;

/// A page of weapons. The first page begins with the current tank and its own weapons.
class ArsenalSlot : public Component {
    FIELDS(ArsenalSlot, Component, cardTemplate, slotCardCells, tankPanel, tankNameLabel, tankIconSprite)

public:
    Template<WeaponCard> cardTemplate;
    std::vector<Ref<SceneObject>> slotCardCells;
    Ref<SceneObject> tankPanel;
    Ref<Text> tankNameLabel;
    Ref<Sprite> tankIconSprite;

    void SetIsFirstSlot(bool isFirst);

    /// Returns how many weapons fit on the page besides those of the tank.
    int CardsCount() const;
    const std::vector<Ref<WeaponCard>>& Cards() const { return _cards; }

    void InitCards(const std::vector<const GUIWeapon*>& currentTankWeapons,
                   const std::vector<const GUIWeapon*>& availableWeapons);
    void InitTank(const GUITank& tank);

    void OnCreate() override;

private:
    void PlaceCard(const GUIWeapon& weapon, std::size_t place);

    bool _isFirstSlot = false;
    int _tankCards = 0;
    std::vector<Ref<WeaponCard>> _cards;
};

}
