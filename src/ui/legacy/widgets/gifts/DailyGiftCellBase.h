#pragma once

#include "foundation/kinds/EffectType.h"
#include "progress/gifts/GiftManager.h"
#include "ui/legacy/widgets/gifts/GiftCellBase.h"

namespace GameFlow {

/// A day in the popup with the gifts of an event.
class DailyGiftCellBase : public GiftCellBase {
    FIELDS(DailyGiftCellBase, GiftCellBase, disabledColor, headerDisabledColor, headerColors, claimEffectType,
           rewardEffectType, lastCellEffectType, ordinaryCellEffectType)

public:
    inline static Event<const GiftInfo&>& OnGiftClaimed = GiftManager::OnEventGiftClaimed;

    struct HeaderColors {
        FIELDS(HeaderColors, void, headerType, color)

        GiftHeaderType headerType = GiftHeaderType::Blue;
        Color color;
    };

    Color disabledColor;  ///< Of a gift that was taken, besides that it is grey.
    Color headerDisabledColor = {160, 150, 190, 255};
    std::vector<HeaderColors> headerColors;
    EffectType claimEffectType = EffectType::DailyPumpkinClaim;
    EffectType rewardEffectType = EffectType::None;  ///< On what is still to come.

    // Around the gift of today. That with an orange header is special.
    EffectType ordinaryCellEffectType = EffectType::DailyStars;
    EffectType lastCellEffectType = EffectType::DailyChestEffect;

    void InitializeCell(const GiftInfo& info, int giftNumber, int currentDay);
    void DisableCell();

protected:
    void ClaimButton_OnClick() override;

private:
    void InitializeHeader();
    void ChangeRewardSpriteColor();
    void InitializeEffects();
    void PlayEffect(EffectType type, SceneObject& place);

    std::vector<Ref<SceneObject>> _effects;
};

}
