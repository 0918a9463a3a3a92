#include "engine/core/Random.h"
#include "engine/ui/Canvas.h"
#include "foundation/audio/AudioManager.h"
#include "foundation/windows/UiManager.h"
#include "gameflow/GameManager.h"
#include "gameflow/GUIScreenManager.h"
#include "progress/ContentManager.h"
#include "progress/GUITank.h"
#include "progress/ProgressManager.h"
#include "progress/RouletteManager.h"
#include "tests/GameTest.h"
#include "tests/ui/FindWindows.h"
#include "ui/chests/RoulettePopup.h"
#include "ui/menu/hangar/HangarPopup.h"
#include "ui/menu/prompts/SocialPopup.h"
#include "ui/menu/tanks/BaseButtonTankController.h"
#include "ui/menu/tanks/ScrollViewTanksController.h"
#include "ui/shop/ShopWindow.h"

#include <GLES3/gl3.h>
#include <map>

namespace GameFlow {
namespace {

/// Opens all windows of the menu again and again, as players do who don't close the game for days.
class AllWindowsTest : public GameTest {
protected:
    AllWindowsTest() {
        GUIScreenManager::Instance();
        progress.SetBattleCount(10);
        progress.IsCompletedFreeChest = true;
        progress.IsNotificationsPurchased = true;
        progress.AddCoins(100000, "test", "test");
        for (const char* folder : {"menu", "shop"})
            for (const std::string& name : FindWindows(folder))
                if (game.templates.Get(name).Find<Popup>())
                    _windows.push_back(name);
    }

    void Wait(double seconds) {
        for (double passed = 0; passed < seconds; passed += 0.05)
            game.loop.Advance(0.05);
    }

    void Open(const std::string& name, bool isDrawn) {
        auto& window = dynamic_cast<Popup&>(UiManager::Instance().Get(name));
        window.Show("test");
        Wait(0.3);
        Use(window);
        if (isDrawn)
            Advance(2);
        window.Hide("close");
        Wait(0.8);
    }

    /// Does what players do most often in this window.
    void Use(Popup& window) {
        if (auto* hangar = dynamic_cast<HangarPopup*>(&window)) {
            ScrollViewTanksController& tanks = hangar->TanksScrollView();
            const auto& all = ContentManager::Instance().allTanks;
            const TankType type = all[std::size_t(_visit++) % all.size()]->type;
            tanks.OnSelectTank(*tanks.TankButtons().at(type), type);
        } else if (auto* shop = dynamic_cast<ShopWindow*>(&window)) {
            shop->ShowCardsWindow();
        } else if (auto* social = dynamic_cast<SocialPopup*>(&window)) {
            social->InitPopup(SocialPopupType::Invite);
        }
        Wait(0.2);
    }

    void Visit(bool isDrawn) {
        for (const std::string& name : _windows)
            Open(name, isDrawn);
        if (!isDrawn)
            return;
        RouletteManager::Instance().OpenNewChest(RouletteChestType::Simple, true);
        Wait(25);
    }

    std::map<std::string, int> CountComponents() {
        std::map<std::string, int> counts;
        for (const Component* component : game.GetRoot().FindAllInChildren<Component>(Inactive::Include))
            ++counts[component->GetType().GetFullName()];
        return counts;
    }

    /// Lists everything that can be seen, with its texts and drawings, but not where it is.
    static void Describe(const SceneObject& object, Lines& seen) {
        if (const auto* canvas = object.Find<engine::Canvas>(); canvas && !canvas->IsEnabled())
            return;
        if (const auto* text = object.Find<Text>())
            seen.push_back(object.name + " says " + text->GetText());
        if (const auto* sprite = object.Find<Sprite>())
            seen.push_back(object.name + " shows " + sprite->GetDrawingName());
        for (const auto& child : object.GetChildren())
            if (child->IsActiveSelf())
                Describe(*child, seen);
    }

    /// Opens a chest, and describes its prizes while they roll by and when the player has won one.
    Lines OpenChest() {
        Random::Seed(1);
        RouletteManager::Instance().OpenNewChest(RouletteChestType::Simple, true);
        Lines seen;
        for (const double seconds : {4, 5}) {
            Wait(seconds);
            Describe(UiManager::Instance().Get<RoulettePopup>().GetOwner(), seen);
        }
        Wait(16);
        return seen;
    }

    /// Counts the textures after a pause in which unused drawings free their memory.
    int CountTextures() {
        for (int frame = 0; frame < 60; ++frame)
            game.Advance(0.25);
        int count = 0;
        for (GLuint name = 1; name < 10000; ++name)
            count += glIsTexture(name);
        return count;
    }

    ProgressManager& progress = ProgressManager::Instance();

private:
    std::vector<std::string> _windows;
    int _visit = 0;
};

TEST_F(AllWindowsTest, TwoHundredVisitsLeaveNothingBehind) {
    for (int visit = 0; visit < 20; ++visit)  // Shows each tank in the garage once, which creates it.
        Visit(visit % 10 == 0);
    const auto components = CountComponents();
    const int textures = CountTextures();
    EXPECT_GT(textures, 2);
    for (int visit = 0; visit < 200; ++visit)
        Visit(visit % 10 == 0);
    // By chance, some objects are first needed only now. A real leak would leave at least 20.
    for (const auto& [type, count] : CountComponents())
        EXPECT_LE(count, (components.contains(type) ? components.at(type) : 0) + 16) << type;
    EXPECT_LE(CountTextures(), textures);
    EXPECT_TRUE(AudioManager::Instance().IsEnableAudioByType(AudioType::Music)) << "the music plays again";
    EXPECT_EQ(errors, Lines{});
}

TEST_F(AllWindowsTest, TheThirdChestOpensLikeTheFirst) {
    const Lines first = OpenChest();
    EXPECT_GT(first.size(), 60u);
    OpenChest();
    EXPECT_EQ(OpenChest(), first);
}

}
}
