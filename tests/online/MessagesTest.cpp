#include "battle/online/WebsocketsManager.h"
#include "foundation/kinds/TankType.h"
#include "foundation/kinds/WeaponType.h"
#include "online/AccountRecords.h"
#include "online/DeviceInfoMultiplayer.h"
#include "online/KorvaneEncoder.h"
#include "online/MatchMessages.h"
#include "tests/GameTest.h"

namespace GameFlow {
namespace {

class MessagesTest : public GameTest {};

template<typename Message>
std::string Pack(const Message& message) {
    return "[\"act\"," + JsonConvert::SerializeObject(message) + "]";
}

// Servers and older games know exactly these.
TEST_F(MessagesTest, LookTheSameOnAllDevices) {
    EXPECT_EQ(JsonConvert::SerializeObject(MatchFinish()), R"({"result":{"winner":0,"code":0,"time":0}})");
    EXPECT_EQ(KorvaneEncoder::Encode({Yaml::FromText("finish"), Yaml::FromNumber(7LL)}), R"(["finish",7])");
    const std::string request = JsonConvert::SerializeObject(MatchRequest());
    EXPECT_NE(request.find(R"("code":0,"time":0)"), std::string::npos);
    EXPECT_EQ(request.find("message"), std::string::npos);

    BoxInfoMessage free;
    free.driverID = "";
    EXPECT_NE(JsonConvert::SerializeObject(free).find(R"("driverID":"")"), std::string::npos);
    EXPECT_EQ(JsonConvert::SerializeObject(BoxInfoMessage()).find("driverID"), std::string::npos);
}

TEST_F(MessagesTest, AreCutOutOfTheirEvent) {
    EXPECT_EQ(WebsocketsManager::PayloadToJson(R"(["act",{"key":8}])", "act"), R"({"key":8})");
    EXPECT_EQ(WebsocketsManager::PayloadToJson("[]", "act"), "");
    EmojiMessage emoji;
    emoji.DriverID = "somebody";
    emoji.EmojiType = 2;
    const auto read = WebsocketsManager::ReadAct<EmojiMessage>(Pack(emoji));
    ASSERT_TRUE(read);
    EXPECT_EQ(read->EmojiType, 2);
}

// Whoever sends nonsense sends a lot of it: one line is enough.
TEST_F(MessagesTest, NonsenseIsRefusedAndLoggedOnce) {
    FireMessage shot;
    shot.DriverID = "somebody";
    shot.WeaponType = int(WeaponType::BigShot);
    ASSERT_TRUE(WebsocketsManager::ReadAct<FireMessage>(Pack(shot)));
    const auto refuses = [&](const auto& change) {
        FireMessage strange = shot;
        change(strange);
        return !WebsocketsManager::ReadAct<FireMessage>(Pack(strange));
    };
    EXPECT_TRUE(refuses([](FireMessage& fire) { fire.RoundNumber = -1; }));
    EXPECT_TRUE(refuses([](FireMessage& fire) { fire.WeaponType = 12345; }));
    EXPECT_TRUE(refuses([](FireMessage& fire) { fire.WeaponDragRatio = 9; }));
    EXPECT_TRUE(refuses([](FireMessage& fire) { fire.Position.x = 1e30f; }));
    EXPECT_TRUE(refuses([](FireMessage& fire) { fire.DriverID = ""; }));
    for (const char* packet :
         {"", "[", "[\"act\",7]", "[\"act\",{\"key\":", "[\"act\",{\"RandomSeeds\":[1]}]"})
        EXPECT_FALSE(WebsocketsManager::ReadAct<SyncMessage>(packet)) << packet;
    EXPECT_EQ(errors.size(), 1u);
}

TEST_F(MessagesTest, NobodyIsPutOutsideOfTheWorld) {
    GeneralFireMessage approval;
    approval.FireMessage = {};
    approval.FireMessage.DriverID = "a";
    approval.FireMessage.WeaponType = int(WeaponType::BigShot);
    approval.FireMessage.WeaponLevel = 1;
    ASSERT_TRUE(approval.IsSound());
    approval.MasterPosition.x = 1e30f;
    EXPECT_FALSE(approval.IsSound());
}

TEST_F(MessagesTest, AMatchNeedsTwoWhoCanBeToldApart) {
    PregameInfoMessage info;
    info.RandomSeeds.resize(50);
    info.TankType = int(TankType::Abrams);
    MultiplayerEventMessageStartingMatch message;
    message.match.id = "match";
    for (const char* id : {"a", "b"}) {
        message.match.players.emplace_back().id = id;
        message.match.players.back().info = info;
        message.match.players.back().masterId = int(message.match.players.size());
    }
    EXPECT_TRUE(message.IsSound());
    message.match.players[1].masterId = 1;
    EXPECT_FALSE(message.IsSound());
    message.match.players[1].masterId = 2;
    message.match.players[0].info.WeaponTypes = {int(WeaponType::BigShot)};
    EXPECT_FALSE(message.IsSound()) << "it has no level";
}

TEST_F(MessagesTest, AccountsKeepWhatIsMissingApartFromWhatIsEmpty) {
    const auto user = JsonConvert::DeserializeObject<MultiplayerUser>(R"({"_id":"7","tanks":[],"new":1})");
    EXPECT_EQ(user._id, "7");
    EXPECT_TRUE(user.tanks);
    EXPECT_FALSE(user.weapons);
    EXPECT_EQ(JsonConvert::DeserializeObject<ChestInfoMessage>(R"({"openTime":1999})").OpenTimeInSeconds(),
              1);
}

TEST(DeviceInfoMultiplayerTest, NamesAPhoneThatIsAboutAsFast) {
    const auto name = [](int megahertz, int cores) {
        return DeviceInfoMultiplayer::GetDeviceKey(
            DeviceInfoMultiplayer::AndroidComputeCPUSpeed(megahertz, cores));
    };
    EXPECT_EQ(name(2000, 4), "iPhone6s");
    EXPECT_EQ(name(2200, 8), "iPhone8");
    EXPECT_EQ(name(3000, 1), "iPhone5s");
}

}
}
