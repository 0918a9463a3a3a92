#pragma once

#include "foundation/windows/Popup.h"

namespace GameFlow {

DECLARE_ENUM(TankType)
DECLARE_ENUM(WeaponType)
class UpgradeCard;
struct WeaponInfo;

/// A weapon of the hangar seen from near: what it does, and what its next star brings.
class WeaponPopup : public Popup {
    FIELDS(WeaponPopup, Popup, card, description, nextStar, gain, offer, medal)

public:
    Ref<UpgradeCard> card;
    Ref<Text> description;
    Ref<SceneObject> nextStar;  ///< Only if a number can say it.
    Ref<Text> gain;
    Ref<SceneObject> offer;  ///< The shop has no cards for it yet,
    Ref<Sprite> medal;       ///< before the tank has this medal.

    using Popup::Show;
    void Show(const WeaponInfo& weapon, TankType tank);

    /// Like "+15% damage", or nothing.
    static std::string DescribeGain(WeaponType weapon, int level);
};

}
