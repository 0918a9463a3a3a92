#pragma once

#include "engine/core/Enum.h"
#include "foundation/kinds/EffectType.h"
#include "ui/legacy/widgets/chests/ChestShopScrollItem.h"

namespace GameFlow {

DECLARE_ENUM(ChestsType)
class ChestAnimation;

/// The chest that comes by itself every few hours, or at once for a video.
class FreeChestScrollItem : public ChestShopScrollItem {
    FIELDS(FreeChestScrollItem, ChestShopScrollItem, chestAnimation, getNowLayouter, getNowButton,
           openTextMesh, getNowTextMesh, chestIdleEffect)

public:
    Ref<ChestAnimation> chestAnimation;
    Ref<SceneObject> getNowLayouter;
    Ref<SimpleButton> getNowButton;  ///< For a video. The template hides it below a clock.
    Ref<Text> openTextMesh;          ///< How many the player has.
    Ref<Text> getNowTextMesh;        ///< When the next one comes.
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
