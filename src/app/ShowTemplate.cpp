/*
 * Sorts a template by the components on its top object and shows it in the first way that fits.
 * Newer windows are copied under the widget pool, views go through the UIManager, and levels start
 * a debug match; each of these returns early. Whatever is left is copied into the scene under a
 * canvas or camera, after SetStage has prepared the state that it reads, and is then opened by the
 * call that suits its type.
 */
#include "app/ShowTemplate.h"

#include "battle/Level.h"
#include "devtools/DebugMatch.h"
#include "engine/Game.h"
#include "engine/render/Camera.h"
#include "engine/ui/Canvas.h"
#include "foundation/kinds/LevelType.h"
#include "foundation/windows/Popup.h"
#include "foundation/windows/UiManager.h"
#include "foundation/windows/views/UIManager.h"
#include "foundation/windows/WidgetPool.h"
#include "gameflow/GUIScreenManager.h"
#include "gameflow/LevelManager.h"
#include "progress/CardsManager.h"
#include "progress/ContentManager.h"
#include "progress/events/EventsManager.h"
#include "progress/gifts/GarageBoxManager.h"
#include "progress/RouletteManager.h"
#include "ui/legacy/popups/chests/BoxPopup.h"
#include "ui/legacy/popups/gifts/GUIEventPopupBase.h"
#include "ui/legacy/popups/weapons/OpenWeaponPopup.h"
#include "ui/legacy/screens/battle/GameScreen.h"
#include "ui/legacy/screens/chests/ChestShopScreen.h"
#include "ui/legacy/screens/GUIScreen.h"

#include <stdexcept>

namespace app {

using namespace engine;

namespace {

void ShowWindow(const GameFlow::UiGeneralWidget& window) {
    auto& copy = Instantiate(window, *GameFlow::UiManager::Instance().widgetPool->root);
    // A Popup is opened with a key and other widgets without one, so the cast is made on the copy
    // and gives null for anything that isn't a Popup.
    if (auto* popup = dynamic_cast<GameFlow::Popup*>(&copy))
        popup->Show("show");
    else
        copy.Show();
}

/// Creates the match, the event, the cards or the reward that some windows of the older interface need.
void SetStage(const SceneObject& window) {
    // A running match is kept, so that a second one doesn't replace it.
    if (window.Find<GameFlow::GameScreen>() && !GameFlow::LevelManager::Instance().GetLevel())
        GameFlow::DebugMatch::Start(GameFlow::LevelType::VsAILevel);
    if (window.Find<GameFlow::GUIEventPopupBase>())
        GameFlow::EventsManager::Instance().StartEventsWithKey("1_010120_311290");
    if (window.Find<GameFlow::ChestShopScreen>())
        GameFlow::CardsManager::Instance().GenerateNewCards();
    if (!window.Find<GameFlow::OpenWeaponPopup>())
        return;
    GameFlow::RouletteManager& roulette = GameFlow::RouletteManager::Instance();
    // Fills each slot with the same reward, so it doesn't matter which one the window reads.
    // Rewards that exist already stay. The list of weapons must not be empty, because front()
    // takes its first entry.
    if (!roulette.GetCurrentReward())
        roulette.CurrentRewards.assign(std::size_t(roulette.totalSlots),
                                       {.type = GameFlow::RouletteRewardType::Weapon5,
                                        .weapon = &GameFlow::ContentManager::Instance().allWeapons.front()});
}

}

// Windows open as in the game, and matches start. Other templates get a camera or a canvas if they need one.
void ShowTemplate(Game& game, const std::string& name) {
    const SceneObject& original = game.templates.Get(name);
    GameFlow::GUIScreenManager::Instance();  // Creates the GUIScreenManager, which opens the windows.
    const bool isOlderScreen = original.Find<GameFlow::GUIScreen>();
    // A template with both a GUIScreen and a UiGeneralWidget skips this way, because it needs
    // SetStage and Open() further down.
    if (const auto* window = original.Find<GameFlow::UiGeneralWidget>(); window && !isOlderScreen)
        return ShowWindow(*window);
    if (const auto* view = original.Find<GameFlow::BasePopup>()) {
        GameFlow::UIManager::Instance().ShowView(view->GetType(), "show");
        return;
    }
    if (const auto* level = original.Find<GameFlow::Level>()) {
        if (level->levelType == GameFlow::LevelType::Multiplayer)
            throw std::runtime_error("An online match needs two games: build/day/duel starts both");
        GameFlow::DebugMatch::Start(level->levelType);
        return;
    }
    // Inactive children count too: a template that brings its own viewer, even a hidden one, goes
    // directly under the root and gets no second one.
    const bool hasViewer = original.FindInChildren<Viewer>(Inactive::Include);
    const bool isInterface = original.Find<Rectangle>() || original.Find<Touchable>();
    SceneObject& parent = hasViewer ? game.GetRoot() : game.GetRoot().AddChild("Viewer");
    if (!hasViewer && isInterface)
        parent.Add<Canvas>();
    else if (!hasViewer)
        parent.Add<Camera>();
    // Looks at the template and not at the copy, so that the match or reward exists before the
    // components of the copy come to life.
    SetStage(original);
    const SceneObject& copy = Instantiate(original, parent);
    if (auto* popup = copy.Find<GameFlow::BoxPopup>())
        popup->ShowBox({GameFlow::GarageBoxState::Open,
                        GameFlow::GarageBoxManager::Instance().availableBoxInfos.front()},
                       0);
    // A screen is tested first, so an object with both components is only opened and not also
    // shown.
    if (auto* screen = copy.Find<GameFlow::GUIScreen>())
        screen->Open();
    else if (auto* control = copy.Find<GameFlow::GUIControl>())
        control->Show();
}

}
