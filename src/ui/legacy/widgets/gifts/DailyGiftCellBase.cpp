/*
 * Draws one day of an event's gifts and redraws it when the gift is claimed. Header, picture and
 * effects are each derived from the state that GiftCellBase holds, so the same helpers serve both
 * InitializeCell and DisableCell. That state must therefore be changed before they run.
 */
#include "ui/legacy/widgets/gifts/DailyGiftCellBase.h"

#include "battle/EffectManager.h"
#include "foundation/LocalizationManager.h"

#include <algorithm>

namespace GameFlow {

COMPONENT(DailyGiftCellBase)

void DailyGiftCellBase::InitializeCell(const GiftInfo& info, int giftNumber, int currentDay) {
    ShowGift(info, giftNumber, currentDay);
    // The gift number counts from 0, so gift 0 is shown as day 1.
    headerText->SetText(LocalizationManager::LocalizedStringOrSource("ui.daily.gift.header.label.available") +
                        std::to_string(giftNumber + 1));
    InitializeHeader();
    ChangeRewardSpriteColor();
    InitializeEffects();
}

void DailyGiftCellBase::ChangeRewardSpriteColor() {
    rewardSprite->color = IsAvailable() ? Color() : disabledColor;
}

void DailyGiftCellBase::InitializeEffects() {
    // The list is emptied while the old effects are destroyed, so a repeated call doesn't pile
    // them up. An effect may already be gone, hence the check.
    for (const auto& effect : std::exchange(_effects, {}))
        if (effect)
            effect->Destroy();
    if (IsAvailable())
        PlayEffect(rewardEffectType, rewardSprite->GetOwner());
    // Doesn't depend on whether the gift is available, so today's cell keeps its surrounding
    // effect after the claim.
    if (IsToday())
        PlayEffect(
            GetGiftInfo().HeaderType == GiftHeaderType::Blue ? ordinaryCellEffectType : lastCellEffectType,
            GetOwner());
}

void DailyGiftCellBase::PlayEffect(EffectType type, SceneObject& place) {
    if (type == EffectType::None)
        return;
    if (SceneObject* effect = EffectManager::Instance().PlayEffectWith(type, place))
        _effects.emplace_back(*effect);
}

void DailyGiftCellBase::InitializeHeader() {
    const auto found = std::ranges::find(headerColors, GetGiftInfo().HeaderType, &HeaderColors::headerType);
    // If headerColors has no entry for this type, the header keeps its color, even when the gift
    // is claimed.
    if (found != headerColors.end())
        headerSprite->color = IsAvailable() ? found->color : headerDisabledColor;
}

void DailyGiftCellBase::ClaimButton_OnClick() {
    Give(GetGiftInfo(), OnGiftClaimed);
    EffectManager::Instance().PlayEffectWith(claimEffectType, *claimButton->GetOwner().GetParent(),
                                             claimButton->GetTransform().GetPosition(), 2);
    DisableCell();
}

void DailyGiftCellBase::DisableCell() {
    // Must come first, because the three calls after it read whether the gift is available.
    SetTaken();
    InitializeHeader();
    InitializeEffects();
    ChangeRewardSpriteColor();
}

}
