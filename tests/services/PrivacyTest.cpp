#include "foundation/kinds/LevelType.h"
#include "tests/GameRunTest.h"

#include "ads/CustomAdvertisingManager.h"
#include "ads/placements/CustomAdPlacementType.h"
#include "devtools/DebugMatch.h"
#include "engine/device/Journal.h"
#include "foundation/extensions/StringExtension.h"
#include "foundation/windows/UiGeneralWidget.h"
#include "foundation/windows/UiManager.h"

namespace GameFlow {

class PrivacyTest : public engine::GameRunTest {};

TEST_F(PrivacyTest, ReportsDoNotIdentifyTheDevice) {
    std::string id;
    engine::Lines told;
    const auto play = [&](const char* window) {
        Run run(folder);
        id = StringExtension::ToLower(run.game.device.GetId());
        run.game.device.options.reachability = engine::Reachability::LocalNetwork;
        run.Start();
        run.Advance(0.2);
        CustomAdvertisingManager::Instance().ShowVideo(CustomAdPlacementType::FreeChest);
        DebugMatch::Start(LevelType::StoryLevel);
        run.Play(90);
        DebugMatch::End();
        UiManager::Instance().Get(window).Show();
        run.Advance(1);
        told.insert(told.end(), engine::Journal::GetLines().begin(), engine::Journal::GetLines().end());
    };
    play("ShopWindow");
    play("MainMenuSettingsPopup");
    EXPECT_GT(told.size(), 100u);
    ASSERT_FALSE(id.empty());
    told.insert(told.end(), errors.begin(), errors.end());
    for (const std::string& line : told)
        for (const std::string& secret : {id, std::string("token"), std::string("password")})
            EXPECT_EQ(StringExtension::ToLower(line).find(secret), std::string::npos) << line;
}

}
