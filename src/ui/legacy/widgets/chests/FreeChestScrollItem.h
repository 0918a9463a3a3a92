#pragma once

#include "engine/core/Enum.h"
#include "foundation/kinds/EffectType.h"
#include "ui/legacy/widgets/chests/ChestShopScrollItem.h"

namespace GameFlow {

DECLARE_ENUM(ChestsType)
class ChestAnimation;

/// The free chest in the older shop. It comes every few hours.
class FreeChestScrollItem : public ChestShopScrollItem {
    FIELDS(FreeChestScrollItem, ChestShopScrollItem, chestAnimation, getNowLayouter, getNowButton,
           openTextMesh, getNowTextMesh, chestIdleEffect)

public:
    Ref<ChestAnimation> chestAnimation;
    Ref<SceneObject> getNowLayouter;
    /// A button that gives one more chest for a video. Inactive in the template, which shows a clock instead.
    Ref<SimpleButton> getNowButton;
    Ref<Text> openTextMesh;    ///< How many chests the player has.
    Ref<Text> getNowTextMesh;  ///< The time until the next chest.
    EffectType chestIdleEffect = EffectType::ChestNormalIdleBlue;

    void ReloadTimer();

    void OnCreate() override;
    void OnEnable() override;
    void OnStart() override;
    void OnAfterFrame() override;

protected:
    void GetButton_OnClick() override;

private:
    void Refresh(int count);
    void AddTimerChest();
    void GetNowButton_OnClick();
    void Open(bool isAdWatched);
    void ChestAnimation_OnChestEnd(ChestsType type);
};

}
