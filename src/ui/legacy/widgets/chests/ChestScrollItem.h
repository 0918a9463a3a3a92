#pragma once

#include "engine/core/Enum.h"
#include "progress/ChestInfo.h"
#include "ui/legacy/widgets/chests/ChestShopScrollItem.h"

namespace GameFlow {

DECLARE_ENUM(ChestsType)
DECLARE_ENUM(EffectType)
class ChestAnimation;
class PopupsNumbersFlexCell;

/// A kind of chest: one or several for gems, until the player has some to open.
class ChestScrollItem : public ChestShopScrollItem {
    FIELDS(ChestScrollItem, ChestShopScrollItem, chestAnimation, buyForGemsLayouter, buyOneByGemsButton,
           buyManyByGemsButton, buyOneByGemsBtnTextMesh, buyManyByGemsBtnTextMesh, resizableCells,
           buyByGemsTextMesh, buyByGemsStaticTextMesh, openTextMesh, activateObjectWhenDisable,
           deactivateObjectWhenDisable, chestIdleEffects)

public:
    inline static Event<int> OnPlayGemEffect;

    static constexpr const char* PACK_WITH_ONE_TEXT = "x1";
    static constexpr const char* OPEN_PREFIX = "x";
    static constexpr float POPUP_SHOW_DELAY =
        0.3f;  ///< Seconds after a purchase in which touches don't count.
    static constexpr float TIME_TO_DESTROY_EFFECT = 0.5f;

    Ref<ChestAnimation> chestAnimation;
    Ref<SceneObject> buyForGemsLayouter;

    // The first one buys a pack, the second one a single chest.
    Ref<SimpleButton> buyOneByGemsButton;
    Ref<SimpleButton> buyManyByGemsButton;
    Ref<Text> buyOneByGemsBtnTextMesh;
    Ref<Text> buyManyByGemsBtnTextMesh;
    std::vector<Ref<PopupsNumbersFlexCell>> resizableCells;  ///< Have as much room as their numbers need.
    std::vector<Ref<Text>> buyByGemsTextMesh;                ///< How many the first and the second one buy.
    std::vector<Ref<Text>> buyByGemsStaticTextMesh;          ///< "chest" and "chests" beside those numbers.
    Ref<Text> openTextMesh;                                  ///< How many the player has.

    // What says that there is nothing left to upgrade, and what is there otherwise.
    std::vector<Ref<SceneObject>> activateObjectWhenDisable;
    std::vector<Ref<SceneObject>> deactivateObjectWhenDisable;

    struct ChestVfx {
        FIELDS(ChestVfx, void, chestType, idleVfx)

        ChestsType chestType{};
        EffectType idleVfx{};
    };
    std::vector<ChestVfx> chestIdleEffects;  ///< While the player has some.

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
