#pragma once

#include "foundation/GameFlow.h"

namespace GameFlow {

struct GUIWeapon;
class GUIControl;
class SimpleButton;
class TweenPosition;
class TweenScale;

/// A card with a weapon from a box. The card flies in face down, and a tap turns it over.
class ChestWeaponCard : public Component {
    FIELDS(ChestWeaponCard, Component, cardButton, openControl, weaponIconSprite, rareSprite, topPackSprite,
           shadowPackSprite, bottomPackSprite, weaponNameLabel, showTweenHorizontal, showTweenVertical,
           scaleTween)

public:
    // The drawings of the card's back. The ADDITIONAL ones are for the two more cards that BoxPopup can add.
    static constexpr const char* PACK_TOP_REGULAR_NAME = "card_pack_basic_top";
    static constexpr const char* PACK_SHADOW_REGULAR_NAME = "card_pack_basic_shadow";
    static constexpr const char* PACK_BOTTOM_REGULAR_NAME = "card_pack_basic_bottom";
    static constexpr const char* PACK_TOP_ADDITIONAL_NAME = "card_pack_ad_top";
    static constexpr const char* PACK_SHADOW_ADDITIONAL_NAME = "card_pack_ad_shadow";
    static constexpr const char* PACK_BOTTOM_ADDITIONAL_NAME = "card_pack_ad_bottom";

    static constexpr const char* CARD_PRIORITY_RARE_SPRITE_NAME = "pad_card_rare";
    static constexpr const char* CARD_PRIORITY_EPIC_SPRITE_NAME = "pad_card_rare_2";

    Ref<SimpleButton> cardButton;
    Ref<GUIControl> openControl;  ///< The front of the card.
    Ref<Sprite> weaponIconSprite;
    Ref<Sprite> rareSprite;
    Ref<Text> weaponNameLabel;

    Ref<Sprite> topPackSprite;
    Ref<Sprite> shadowPackSprite;
    Ref<Sprite> bottomPackSprite;

    // The tweens with which the card flies to its place. The card moves up and down on the way.
    Ref<TweenPosition> showTweenHorizontal;
    Ref<TweenPosition> showTweenVertical;
    Ref<TweenScale> scaleTween;

    void InitAndShow(const GUIWeapon& weapon, const Vec3& endPosition, float delay, bool isAdditional);

    bool IsOpened() const { return _isOpened; }
    void SetOpened(bool isOpened);

    void OnCreate() override;

private:
    bool _isOpened = false;
};

}
