/*
 * Checks how a tank is selected and how a match is refused when there is no connection. A
 * selection can be made by type, which informs listeners, or by number, which stays silent; both
 * change the same selected tank, while the tank of the story mode is kept apart. The tests
 * subscribe to the game's events, call the wrapper and compare what the listeners received with
 * the state that is left.
 */
#include "foundation/EventsDispatcher.h"
#include "foundation/kinds/GameState.h"
#include "foundation/kinds/LevelType.h"
#include "foundation/kinds/TankType.h"
#include "foundation/windows/UiManager.h"
#include "foundation/windows/UiSettings.h"
#include "gameflow/GameManager.h"
#include "progress/ContentManager.h"
#include "progress/GUITank.h"
#include "progress/ProgressManager.h"
#include "progress/TankStoreItem.h"
#include "tests/GameTest.h"
#include "ui/menu/messages/UniversalPopup.h"
#include "ui/menu/VXWrapper.h"

namespace GameFlow {
namespace {

class VXWrapperTest : public GameTest {};

TEST_F(VXWrapperTest, SelectingATankRaisesOneEvent) {
    Lines chosen;
    ContentManager::Instance().GetTankByType(TankType::Tiger)->GetTankStoreItem()->SetBought(true);
    VXWrapper::SelectedTankChanged.Add(this, [&](const GUITank* tank) { chosen.push_back(tank->drawing); });
    VXWrapper::SetSelectedTank(TankType::Tiger);
    // The same tank a second time is no change, so the list must still hold one entry.
    VXWrapper::SetSelectedTank(TankType::Tiger);
    // The handler writes to a local list and has to go before that list does.
    VXWrapper::SelectedTankChanged.RemoveAll(this);
    EXPECT_EQ(chosen, Lines{"sofa-tiger"});
    EXPECT_EQ(VXWrapper::GetSelectedTank().type, TankType::Tiger);
    EXPECT_EQ(ProgressManager::Instance().StoryModeTank, int(TankType::Abrams))
        << "the tank may be selected for a tournament only";
}

TEST_F(VXWrapperTest, SettingATankByItsIdRaisesNoEvent) {
    ContentManager::Instance().GetTankByType(TankType::Tiger)->GetTankStoreItem()->SetBought(true);
    VXWrapper::SelectedTankChanged.Add(this, [](const GUITank*) { ADD_FAILURE(); });
    VXWrapper::SetSelectedTankId(int(TankType::Tiger));
    VXWrapper::SelectedTankChanged.RemoveAll(this);
    EXPECT_EQ(VXWrapper::GetSelectedTank().type, TankType::Tiger);
    // A number without a tank falls back to Abrams instead of keeping Tiger, and so does -1 for
    // the story mode below.
    VXWrapper::SetSelectedTankId(999);
    EXPECT_EQ(VXWrapper::GetSelectedTank().type, TankType::Abrams) << "there is no such tank";
    VXWrapper::SetStoryModeTankId(int(TankType::Tiger));
    EXPECT_EQ(VXWrapper::GetStoryModeTankId(), int(TankType::Tiger));
    VXWrapper::SetStoryModeTankId(-1);
    EXPECT_EQ(VXWrapper::GetStoryModeTankId(), int(TankType::Abrams));
}

TEST_F(VXWrapperTest, WithoutAConnectionAMessageSaysWhyAndTheMenuStays) {
    int cancelled = 0;
    int answers = 0;
    EventsDispatcher::Instance().OnCancelLoadGame.Add(this, [&] { ++cancelled; });
    for (const auto& [network, reason] :
         {std::pair(Reachability::None, NoPopupType::NoNetwork),
          std::pair(Reachability::LocalNetwork, NoPopupType::NoServerConnect)}) {
        Device::Get().options.reachability = network;
        VXWrapper::StartGame(LevelType::Multiplayer);
        Advance(10);
        UniversalPopup& message = UiManager::Instance().Get<UniversalPopup>();
        EXPECT_EQ(message.header->GetText(),
                  UiSettings::Instance().GetPopupLocalizationByType(reason).headerKey);
        // Only the first message gets a callback. If it outlived Hide, the second message would
        // call it again and answers would be 2.
        if (network == Reachability::None)
            message.callback = [&] { ++answers; };
        message.Hide();
    }
    EXPECT_EQ(cancelled, 2);
    EXPECT_EQ(answers, 1) << "the second message doesn't repeat the answer to the first";
    EXPECT_NE(GameManager::Instance().GetCurrentGameState(), GameState::Versus);
}

}
}
