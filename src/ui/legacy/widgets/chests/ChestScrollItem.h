#pragma once

#include "engine/core/Enum.h"
#include "progress/ChestInfo.h"
#include "ui/legacy/widgets/chests/ChestShopScrollItem.h"

namespace GameFlow {

DECLARE_ENUM(ChestsType)
DECLARE_ENUM(EffectType)
class ChestAnimation;
class PopupsNumbersFlexCell;

/// One kind of chest: the player can buy one or several for gems, or open those already owned.
class ChestScrollItem : public ChestShopScrollItem {
    FIELDS(ChestScrollItem, ChestShopScrollItem, chestAnimation, buyForGemsLayouter, buyOneByGemsButton,
           buyManyByGemsButton, buyOneByGemsBtnTextMesh, buyManyByGemsBtnTextMesh, resizableCells,
           buyByGemsTextMesh, buyByGemsStaticTextMesh, openTextMesh, activateObjectWhenDisable,
           deactivateObjectWhenDisable, chestIdleEffects)

public:
    inline static Event<int> OnPlayGemEffect;

    static constexpr const char* PACK_WITH_ONE_TEXT = "x1";
    static constexpr const char* OPEN_PREFIX = "x";
    /// Seconds after a purchase in which the player can't touch anything.
    static constexpr float POPUP_SHOW_DELAY = 0.3f;
    static constexpr float TIME_TO_DESTROY_EFFECT = 0.5f;

    Ref<ChestAnimation> chestAnimation;
    Ref<SceneObject> buyForGemsLayouter;

    // The names are swapped: buyOneByGemsButton buys several chests, and buyManyByGemsButton a single one.
    Ref<SimpleButton> buyOneByGemsButton;
    Ref<SimpleButton> buyManyByGemsButton;
    Ref<Text> buyOneByGemsBtnTextMesh;
    Ref<Text> buyManyByGemsBtnTextMesh;
    /// Cells that are as wide as the numbers in them.
    std::vector<Ref<PopupsNumbersFlexCell>> resizableCells;
    /// Texts that show how many chests buyOneByGemsButton and buyManyByGemsButton buy.
    std::vector<Ref<Text>> buyByGemsTextMesh;
    /// The word "chest" beside the button for a single chest, then "chests" beside the button for several.
    std::vector<Ref<Text>> buyByGemsStaticTextMesh;
    Ref<Text> openTextMesh;  ///< How many chests the player has.

    // The first are active while a crystal chest has nothing left to upgrade, the others otherwise.
    std::vector<Ref<SceneObject>> activateObjectWhenDisable;
    std::vector<Ref<SceneObject>> deactivateObjectWhenDisable;

    struct ChestVfx {
        FIELDS(ChestVfx, void, chestType, idleVfx)

        ChestsType chestType{};
        EffectType idleVfx{};
    };
    std::vector<ChestVfx> chestIdleEffects;  ///< Effects on the chest while the player has one.

    void Init(const ChestInfo& chest);
    void RefreshCountOfAvailableChests();

    void OnCreate() override;
    void OnStart() override {}

protected:
    void GetButton_OnClick() override;

private:
    bool IsOfNoUse() const;
    void ShowWhetherItIsOfUse();
    void Buy(const SimpleButton& button, int price, int count);

    ChestInfo _currentChest;
};

}
