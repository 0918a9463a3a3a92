#pragma once

#include "progress/gifts/GiftInfo.h"
#include "ui/legacy/widgets/gifts/GiftCellBase.h"

namespace engine {
class Rectangle;
}

namespace GameFlow {

class GUILayoutCell;

/// One day in GiftScreen. Today's cell is larger, and the only one with a button.
class GiftCell : public GiftCellBase {
    FIELDS(GiftCell, GiftCellBase, backgroundSprite, shineSprite, chestAnimation, rootCell, headerFlex,
           spriteCell, rewardLabelCell, footerCell, footerFlex, defaultSize, activeSize)

public:
    // Sizes and distances in layout pixels.
    static constexpr float FOOTER_SIZE = 50;
    static constexpr float FOOTER_FLEX_SIZE = 17;
    static constexpr float HEADER_OFFSET = 7;
    static constexpr float REWARD_SPRITE_OFFSET = -10;
    static constexpr float REWARD_LABEL_HEIGHT = 22;
    static constexpr float CHEST_SPRITE_CELL_SIZE = 70;
    static constexpr float CURRENCY_SPRITE_CELL_SIZE = 70;

    static constexpr const char* HEADER_EVERY_DAY_TEXT = "ui.daily.gift.header.label.available";
    static constexpr const char* HEADER_CLAIMED_TEXT = "ui.daily.gift.header.label.claimed";
    static constexpr const char* BLUE_HEADER_SPRITE_NAME = "pad_header_blue";
    static constexpr const char* ORANGE_HEADER_SPRITE_NAME = "pad_header_orange";
    /// The headline of claimed gifts.
    static constexpr const char* VIOLET_HEADER_SPRITE_NAME = "pad_header_violet";
    static constexpr const char* BACKGROUND_ARROW_SPRITE_NAME = "pad_with_arrow";
    static constexpr const char* BACKGROUND_NOARROW_SPRITE_NAME = "pad_no_arrow";

    Ref<Sprite> backgroundSprite;
    Ref<SceneObject> shineSprite;
    /// An animated chest. It replaces the picture if today's gift is a chest.
    Ref<SceneObject> chestAnimation;

    // From top to bottom: the headline, some space, the gift, its amount, and today also the button.
    Ref<Rectangle> rootCell;
    Ref<GUILayoutCell> headerFlex;
    Ref<GUILayoutCell> spriteCell;
    Ref<GUILayoutCell> rewardLabelCell;
    Ref<GUILayoutCell> footerCell;
    Ref<GUILayoutCell> footerFlex;
    Vec2 defaultSize;
    Vec2 activeSize;  ///< Size of today's cell.

    void InitWithOptions(int giftNumber, int currentDay, bool isLastColumn);
    void HideCell();

    void OnEnable() override;

protected:
    void ClaimButton_OnClick() override;

private:
    void InitializeHeader();
    void InitializeCells();
    void PlayIdleEffect();
    void EventsDispatcher_GiftClaimed(const GiftInfo& info);

    int _giftIndex = 0;
    bool _isLastColumn = false;
    Ref<SceneObject> _effect;
};

}
