#pragma once

#include "foundation/windows/Popup.h"

namespace GameFlow {

DECLARE_ENUM(WeaponType)
class UpgradeCard;

/// A weapon of the hangar seen from near: what it does, and what its next star brings.
class WeaponPopup : public Popup {
    FIELDS(WeaponPopup, Popup, card, description, cards, cardsBar, cardsLabel, nextStar, gain, offer, medal)

public:
    Ref<UpgradeCard> card;
    Ref<Text> description;
    Ref<SceneObject> cards;  ///< How many of them the player has and needs.
    Ref<Sprite> cardsBar;
    Ref<Text> cardsLabel;
    Ref<SceneObject> nextStar;  ///< Unless it has them all.
    Ref<Text> gain;
    Ref<SceneObject> offer;  ///< The shop has no cards for it yet,
    Ref<Sprite> medal;       ///< before the tank has this medal.

    using Popup::Show;
    void Show(WeaponType type);

    /// What a level from 2 to 6 brings, like "+15% damage".
    static std::string DescribeGain(WeaponType weapon, int level);

private:
    void ShowCards(int count, int needed);
};

}
