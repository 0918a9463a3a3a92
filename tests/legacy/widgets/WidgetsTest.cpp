/*
 * Tests single legacy widgets by building them by hand under a canvas of the running game. A test
 * adds a part to an inactive object, fills in the references it needs, and only then activates the
 * object, so the part starts with its fields set. After that the test plays an animation, raises
 * an event or presses a button, and checks what the part made of it.
 */
#include "engine/device/Device.h"
#include "engine/ui/Canvas.h"
#include "foundation/kinds/EffectType.h"
#include "foundation/tweens/TweenPosition.h"
#include "foundation/windows/buttons/SimpleButton.h"
#include "foundation/windows/UiManager.h"
#include "gameflow/GUIManager.h"
#include "legacy/toolkit/devices/DeviceCells.h"
#include "legacy/toolkit/effects/ForceScaler.h"
#include "legacy/toolkit/GUILayouter.h"
#include "legacy/toolkit/GUITankArrow.h"
#include "progress/events/EventBase.h"
#include "progress/events/EventsManager.h"
#include "progress/RouletteManager.h"
#include "tests/GameTest.h"
#include "ui/legacy/widgets/ButtonAnimation.h"
#include "ui/legacy/widgets/chests/OfferWallScrollItem.h"
#include "ui/legacy/widgets/GUICurrencies.h"
#include "ui/legacy/widgets/ShopChestAnimation.h"
#include "ui/menu/messages/UniversalPopup.h"

namespace GameFlow {
namespace {

/// Parts of old windows that no window of the game contains. Each part is inactive until it is set up.
class WidgetsTest : public GameTest {
protected:
    template<typename T>
    T& Add(const char* name = "Widget") {
        // The object is switched off before the component is added. The caller therefore has to
        // call SetActive(true) after filling in the fields, or the part does not start.
        SceneObject& object = canvas.AddChild(name);
        object.SetActive(false);
        return object.Add<T>();
    }

    SkeletonAnimation& AddChest(SceneObject& parent) {
        auto& chest = parent.AddChild("Chest").Add<SkeletonAnimation>();
        chest.SetSkeleton("chest-gold");
        return chest;
    }

    SceneObject& canvas = game.GetRoot().AddChild("Canvas").Add<engine::Canvas>().GetOwner();
};

TEST_F(WidgetsTest, TheChestForAVideoOpensWhereItStands) {
    auto& chest = Add<ShopChestAnimation>();
    chest.chestAnimation = AddChest(chest.GetOwner());
    chest.GetOwner().SetActive(true);
    int opened = 0;
    // The event is static, so the handler is registered under the chest of this test. It counts
    // calls to show that the chest reports its opening once, not once per frame.
    ShopChestAnimation::OnOpenChest.Add(&chest, [&](bool) { ++opened; });
    RouletteManager::AddToStock(RouletteChestType::Ad);
    // The animation is started directly here; the widget has to notice that it has run and then
    // hide the chest.
    chest.chestAnimation->GetSkeleton().Play("opening");
    Advance(200);
    EXPECT_EQ(RouletteManager::Instance().ChestType, RouletteChestType::Ad);
    EXPECT_FALSE(chest.chestAnimation->IsActive());
    EXPECT_EQ(opened, 1);
    EXPECT_EQ(errors, Lines{});
}

TEST_F(WidgetsTest, AButtonPlaysTheEffectsThatItsSkeletonAsksFor) {
    auto& button = Add<ButtonAnimation>();
    button.buttonAnimation = AddChest(button.GetOwner());
    SceneObject& place = button.GetOwner().AddChild("Place");
    // Both effects share one place, but the skeleton is expected to ask only for "Open". If
    // "Other" were played as well, the place would hold two children at once.
    button.effects = {{"Open", EffectType::ChestOpenGreen, place}, {"Other", EffectType::BuyGems, place}};
    button.GetOwner().SetActive(true);
    button.buttonAnimation->GetSkeleton().Play("opening");
    // Keeps the highest number of children seen in any frame, because the effect removes itself
    // again before the loop ends.
    std::size_t most = 0;
    for (int frame = 0; frame < 120; ++frame) {
        Advance(1);
        most = std::max(most, place.GetChildren().size());
    }
    EXPECT_EQ(most, 1);
    EXPECT_TRUE(place.GetChildren().empty()) << "It lasts less than a second.";
}

TEST_F(WidgetsTest, ACurrencyIsOnlyShownDuringItsEvent) {
    auto& counter = Add<GUIEventsCurrency>();
    SceneObject& root = canvas.AddChild("Root");
    counter.eventsCurrencyRootLayout = root;
    counter.eventsCurrencySprite = root.AddChild("Icon").Add<Sprite>();
    counter.textMesh = root.AddChild("Text").Add<Text>();
    counter.textCell = root.AddChild("Cell").Add<GUILayoutCell>();
    counter.layouter = root.AddChild("Row").Add<GUILayouter>();
    counter.GetOwner().SetActive(true);
    // Without a running event the counter hides its root as soon as it is activated.
    EXPECT_FALSE(root.IsActiveSelf());

    EventBase pumpkins;
    pumpkins.hasOwnCurrency = true;
    pumpkins.ownCurrencyIconName = "coin_stroke";
    // Announces the event by hand; this alone must make the root visible.
    EventsManager::OnEventTypeInitialize(pumpkins);
    EXPECT_TRUE(root.IsActiveSelf());
    pumpkins.AddCurency(120, "test", "test");
    EXPECT_EQ(counter.textMesh->GetText(), "120");
    // The cell grows with the number of characters: "120" has 3, at 21 each, which makes 63.
    EXPECT_EQ(counter.textCell->GetSizeValue(), 3 * 21);
}

TEST_F(WidgetsTest, WithoutANetworkNobodyOffersGemsForOtherGames) {
    // Set before the row is activated, so the row never sees a network.
    Device::Get().options.reachability = Reachability::None;
    auto& row = Add<OfferWallScrollItem>();
    row.getButton = row.GetOwner().AddChild("Button").Add<SimpleButton>();
    row.getButtonTextMesh = row.getButton->GetOwner().Add<Text>();
    row.getButtonText = "Go";
    row.headerTextMesh = row.GetOwner().Add<Text>();
    row.GetOwner().SetActive(true);
    Advance(1);
    // The button keeps its ordinary text, and only a tap tells the player about the problem, in a
    // popup.
    EXPECT_EQ(row.getButtonTextMesh->GetText(), "Go");
    row.getButton->onClick();
    EXPECT_TRUE(UiManager::Instance().Get<UniversalPopup>().IsActive());
}

TEST_F(WidgetsTest, CellsForNotchesTakeNoRoomOnOtherDevices) {
    // An ordinary cell of 40 shrinks to 0 on this device, while an inverse one keeps its 40.
    for (const auto& [isInverse, size] : {std::pair{false, 0.0f}, {true, 40}}) {
        auto& cell = Add<GUIIPhone12MiniOffsetCell>();
        cell.SetSizeValue(40);
        cell.isInverse = isInverse;
        cell.GetOwner().SetActive(true);
        EXPECT_EQ(cell.GetSizeValue(), size);
    }
    auto& larger = Add<GUIIPhone12Cell>();
    larger.SetSizeValue(40);
    larger.iPhone12MiniAdditionalSize = 10;
    larger.GetOwner().SetActive(true);
    // The additional 10 is not applied here, otherwise the size would be 50.
    EXPECT_EQ(larger.GetSizeValue(), 40);
}

TEST_F(WidgetsTest, AnArrowMovesAndForceScalerKeepsScales) {
    auto& arrow = Add<GUITankArrow>();
    SceneObject& picture = arrow.GetOwner().AddChild("Picture");
    picture.Add<Sprite>();
    auto& bob = picture.Add<TweenPosition>();
    // The tween moves the picture up from 0 towards 20, so after 10 frames any height above 0
    // proves that the arrow is moving.
    bob.endPosition = {0, 20, 0};
    arrow.GetOwner().SetActive(true);
    Advance(10);
    // The arrow was given no reference to its sprite and has to find the one in its child.
    EXPECT_EQ(arrow.GetArrowSprite(), picture.Find<Sprite>());
    EXPECT_GT(picture.transform.GetPosition().y, 0);

    auto& guard = Add<ForceScaler>();
    guard.toOneScale = {picture};
    guard.GetOwner().SetActive(true);
    // Both scales are changed after the activation, so one frame must be enough to bring them
    // back: the guard's own from 3 to 1 and that of the listed picture from 2 to 1.
    guard.GetTransform().SetScale({3, 3, 1});
    picture.transform.SetScale({2, 2, 1});
    Advance(1);
    EXPECT_EQ(guard.GetTransform().GetScale().x, 1);
    EXPECT_EQ(picture.transform.GetScale().x, 1);
}

}
}
