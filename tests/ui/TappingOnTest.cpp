#include "engine/core/Instantiate.h"
#include "engine/ui/Canvas.h"
#include "engine/ui/ScrollView.h"
#include "foundation/windows/buttons/ButtonBase.h"
#include "foundation/windows/buttons/NormalButton.h"
#include "foundation/windows/buttons/SimpleButton.h"
#include "progress/CardsManager.h"
#include "progress/GlobalMapConfigurations.h"
#include "progress/ProgressManager.h"
#include "tests/GameTest.h"
#include "ui/menu/hangar/HangarPopup.h"
#include "ui/menu/map/LevelMarker.h"
#include "ui/menu/prompts/AndroidRateUsPopup.h"
#include "ui/shop/ShopWindow.h"

#include <algorithm>
#include <map>

namespace GameFlow {
namespace {

// Places where a tap can pay something, start a level, or leave a match.
constexpr auto Chests = "ShopWindow/Safe/Chests";
constexpr auto Cards = "ShopWindow/Safe/Cards";
constexpr auto Hangar = "HangarPopup";
constexpr auto Play = "MainMenuWindow/Interface/Safe/Right/Play";
constexpr auto Marker = "StoryMap.Level";
constexpr auto Leave = "ConfirmationPopup/Panel/Answers/Leave";

struct Ending {
    // The path of the window that a tap closes, or of a part of that window. All buttons in it are checked,
    // except those with a price.
    const char* window;
    // Paths of the windows or buttons that may be on the screen after "window" has closed.
    std::vector<const char*> next;
    // Names of buttons in "window" that lead to none of "next", and so aren't checked.
    std::vector<std::string> others = {};
};

const Ending Endings[] = {
    // After the last chest is opened, the shop shows the prices of new chests.
    {Chests, {Chests}},
    {"RoulettePopup", {Chests, Play, Marker}},
    {"GetWeaponPopup", {Chests, Cards, Play, Marker}},
    {"UpgradeWeaponPopup", {Hangar}},
    {"ResultPopup", {Play}},
    {"GiftPopup", {Play}, {"Touch"}},
    {"DailyRewardWindow", {Play}},
    {"DailyMissionsPopup", {Play}},
    {"DailyBonusPopup", {Play, Marker}},
    {"OfferWallRewardPopup", {Chests, Cards, Play}},
    {"OfferWallProposalPopup", {Chests, Cards, Play}},
    {"NotificationsPopup", {Chests, Cards, Play, Marker}},
    {"SocialPopup", {Play, Marker}},
    {"AndroidRateUsPopup", {Play, Marker}, {"One", "Two", "Three", "Four", "Five"}},
    {"IOSRateUsPopup", {Play, Marker}},
    {"UpdateGamePopup", {Play, Marker}},
    {"PausePopup", {Leave}, {"Back"}},
    {"ConfirmationPopup", {Play}, {"Stay"}},
    {"YouDiedPopup", {Play}, {"Video"}},
};

/// Players often tap once too often, and hit what lies behind a window that has just closed. At that place
/// there must be no price, no PLAY button and no LEAVE button.
class TappingOnTest : public GameTest {
protected:
    TappingOnTest() {
        ProgressManager::Instance().SetBattleCount(10);
        CardsManager::Instance().GenerateNewCards();
    }

    /// Returns the window, or the part of a window, that a path names. Creates each window only once.
    SceneObject& Open(const std::string& path) {
        const std::string name = path.substr(0, path.find('/'));
        Ref<SceneObject>& window = _windows[name];
        if (!window) {
            SceneObject& screen = game.GetRoot().AddChild("Screen");
            screen.Add<Canvas>();
            window = Instantiate(game.templates.Get(name), screen);
            if (window->Find<HangarPopup>() || window->Find<ShopWindow>())
                window->Find<Popup>()->Show("test");  // Shows the window once, which creates its rows.
            for (int frame = 0; frame < 20; ++frame)
                game.loop.Advance(0.1);
        }
        return name == path ? *window : *window->FindChild(path.substr(name.size() + 1));
    }

    /// Returns all buttons, also those that are hidden at the moment.
    static std::vector<SceneObject*> FindButtons(SceneObject& window) {
        std::vector<SceneObject*> buttons;
        for (Component* part : window.FindAllInChildren<Component>(Inactive::Include))
            if (part->As<ButtonBase>() || part->As<NormalButton>())
                buttons.push_back(&part->GetOwner());
        return buttons;
    }

    /// Coins or gems on a button are its price, except in AndroidRateUsPopup, where they are a reward.
    static bool HasPrice(const SceneObject& button) {
        return !button.FindInParents<AndroidRateUsPopup>() &&
               std::ranges::any_of(
                   button.FindAllInChildren<Sprite>(Inactive::Include),
                   [](const Sprite* picture) {
                       return picture->GetDrawingName() == "coin" || picture->GetDrawingName() == "gem";
                   });
    }

    /// Returns the area of a shown button. In a list, that includes all places to which the list can scroll.
    Rect GetPlace(SceneObject& button) {
        button.transform.SetScale({1, 1, 1});
        for (SceneObject* object = &button; object->GetParent(); object = object->GetParent())
            object->SetActive(true);
        button.FindInParents<Canvas>()->GetOutermost().Arrange(game.screen);
        const Rect place = GetArea(button);
        EXPECT_FALSE(place.IsEmpty()) << button.name;
        const ScrollView* list = button.FindInParents<ScrollView>();
        if (!list)
            return place;
        const Rect view = GetArea(list->GetOwner());
        return list->isHorizontal ? Rect{view.x, place.y, view.width, place.height}
                                  : Rect{place.x, view.y, place.width, view.height};
    }

    /// Returns all places where the next level can be: in the middle of the map, at different heights.
    std::vector<Rect> FindLevels() {
        const Rect disc = GetPlace(Open(Marker).Find<LevelMarker>()->button->GetOwner());
        const GlobalMapConfigurations& map = GlobalMapConfigurations::Instance();
        std::vector<Rect> places;
        for (const BiomeType biome : {BiomeType::Forest, BiomeType::Night, BiomeType::Desert})
            for (const ChunkRefs& chunk : map.GetBiomeRefsByType(biome).chunks)
                for (const Vec2 place : chunk.mapPartRefs)
                    places.push_back(
                        {disc.x + game.screen.size.x / 2, disc.y + place.y, disc.width, disc.height});
        return places;
    }

    std::vector<Rect> FindPrices(const std::string& path) {
        if (path == Marker)
            return FindLevels();
        std::vector<Rect> places;
        for (SceneObject* button : FindButtons(Open(path)))
            if (HasPrice(*button) || path == Play || path == Leave)
                places.push_back(GetPlace(*button));
        EXPECT_FALSE(places.empty()) << path;
        return places;
    }

    Lines FindTraps(const Ending& ending, const std::string& next) {
        const std::vector<Rect> prices = FindPrices(next);
        const std::vector<SceneObject*> buttons = FindButtons(Open(ending.window));
        EXPECT_FALSE(buttons.empty()) << ending.window;
        Lines traps;
        for (SceneObject* button : buttons) {
            if (HasPrice(*button) || std::ranges::count(ending.others, button->name))
                continue;
            const Rect place = GetPlace(*button);
            if (std::ranges::any_of(prices, [&](Rect price) { return !price.GetCommon(place).IsEmpty(); }))
                traps.push_back(button->GetParent()->name + "/" + button->name);
        }
        return traps;
    }

private:
    static Rect GetArea(const SceneObject& object) {
        return object.transform.GetWorldMatrix() * object.Find<Rectangle>()->GetArea();
    }

    std::map<std::string, Ref<SceneObject>> _windows;
};

TEST_F(TappingOnTest, ButtonsThatCloseAWindowLieOverNoPriceNoPlayAndNoLeave) {
    for (const Vec2 size : {Vec2{1920, 1080}, {1440, 1080}, {2520, 1080}}) {
        game.screen.size = size;
        for (const Ending& ending : Endings)
            for (const char* next : ending.next)
                EXPECT_EQ(FindTraps(ending, next), Lines{})
                    << ending.window << " over " << next << ", " << size.x << " wide";
    }
    EXPECT_EQ(errors, Lines{});
}

}
}
