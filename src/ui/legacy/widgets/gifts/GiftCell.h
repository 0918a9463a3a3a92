#pragma once

#include "progress/gifts/GiftInfo.h"
#include "ui/legacy/widgets/gifts/GiftCellBase.h"

namespace GameFlow {

/// A day in GiftScreen. That of today is larger, and the only one with a button.
class GiftCell : public GiftCellBase {
    FIELDS(GiftCell, GiftCellBase, backgroundSprite, shineSprite, chestAnimation, activeScale)

public:
    static constexpr const char* BLUE_HEADER_SPRITE_NAME = "pad_header_blue";
    static constexpr const char* ORANGE_HEADER_SPRITE_NAME = "pad_header_orange";
    static constexpr const char* VIOLET_HEADER_SPRITE_NAME = "pad_header_violet";  ///< It was taken.
    static constexpr const char* BACKGROUND_ARROW_SPRITE_NAME = "pad_with_arrow";
    static constexpr const char* BACKGROUND_NOARROW_SPRITE_NAME = "pad_no_arrow";

    Ref<Sprite> backgroundSprite;
    Ref<SceneObject> shineSprite;
    Ref<SceneObject> chestAnimation;  ///< In place of the picture, if it is the gift of today.
    float activeScale = 1.15f;

    void InitWithOptions(int giftNumber, int currentDay, bool isLastColumn);
    void HideCell();

    void OnEnable() override;
    void OnDisable() override;

protected:
    void ClaimButton_OnClick() override;

private:
    void PlayIdleEffect();
    void EventsDispatcher_GiftClaimed(const GiftInfo& info);

    int _giftIndex = 0;
    bool _isLastColumn = false;
    Ref<SceneObject> _effect;
};

}
