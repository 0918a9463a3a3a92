/*
 * Pins down the JSON form of the online messages, how a received packet is unpacked and which
 * messages the checks accept. Structures of the game are serialized and parsed again before
 * IsValidMessage judges them, so the writer and the rules are tested against each other. Samples
 * from a JSON file are judged too: the good ones must pass, and a copy with one listed change must
 * fail. Raw packets go through WebsocketsManager, which takes off the outer array with the event's
 * name.
 */
#include "battle/online/WebsocketsManager.h"
#include "foundation/kinds/BackgroundType.h"
#include "foundation/kinds/TankType.h"
#include "foundation/kinds/WeaponType.h"
#include "online/AccountRecords.h"
#include "online/ActMessages.h"
#include "online/DeviceInfoMultiplayer.h"
#include "online/KorvaneEncoder.h"
#include "online/MatchMessages.h"
#include "tests/GameTest.h"

#include <fstream>

namespace GameFlow {
namespace {

class MessagesTest : public GameTest {};

// The packet is an array of the event's name and the object, the form that ReadAct takes apart
// again.
template<typename Message>
std::string Pack(const Message& message) {
    return "[\"act\"," + JsonConvert::SerializeObject(message) + "]";
}

// Servers and older versions of the game expect messages in exactly this form.
TEST_F(MessagesTest, AreWrittenInTheFormThatServersExpect) {
    EXPECT_EQ(JsonConvert::SerializeObject(MatchFinish()), R"({"result":{"winner":0,"code":0,"time":0}})");
    // The whole number must come out as 7 and not as 7.0.
    EXPECT_EQ(KorvaneEncoder::Encode({Yaml::FromText("finish"), Yaml::FromNumber(7LL)}), R"(["finish",7])");
    const std::string request = JsonConvert::SerializeObject(MatchRequest());
    EXPECT_NE(request.find(R"("code":0,"time":0)"), std::string::npos);
    EXPECT_EQ(request.find("message"), std::string::npos);

    // An owner that is set but empty must be written, while an unset one is left out, so a reader
    // can tell the two apart.
    BoxInfoMessage free;
    free.driverID = "";
    EXPECT_NE(JsonConvert::SerializeObject(free).find(R"("driverID":"")"), std::string::npos);
    EXPECT_EQ(JsonConvert::SerializeObject(BoxInfoMessage()).find("driverID"), std::string::npos);
}

TEST_F(MessagesTest, AreReadFromAnEvent) {
    EXPECT_EQ(WebsocketsManager::PayloadToJson(R"(["act",{"key":8}])", "act"), R"({"key":8})");
    EXPECT_EQ(WebsocketsManager::PayloadToJson("[]", "act"), "");
    EmojiMessage emoji;
    emoji.key = int(MultiplayerEventCodes::Emoji);
    emoji.DriverID = "somebody";
    emoji.EmojiType = 2;
    EXPECT_EQ(WebsocketsManager::ReadAct<EmojiMessage>(Pack(emoji)).EmojiType, 2);
}

/// Changes a member of a message, such as "Position.x", or removes it if the value is null.
void Change(Yaml& message, const std::string& path, const Yaml* value) {
    // For "Position.x" the name is "Position", and the call repeats itself with "x". Without a
    // dot, find gives npos, so the name is the whole path and the recursion ends.
    const std::string name = path.substr(0, path.find('.'));
    // An object keeps its keys and values in one flat list, so found[1] is the value after the
    // key, and removing a member takes out two items.
    const auto found = std::ranges::find(message.items, name, &Yaml::text);
    if (path != name)
        Change(found[1], path.substr(name.size() + 1), value);
    else if (value)
        found[1] = *value;
    else
        message.items.erase(found, found + 2);
}

// The server's tests use the same sample messages.
TEST_F(MessagesTest, AreJudgedLikeOnTheServer) {
    std::ifstream file(ContentFolder.parent_path() / "tests/online/messages.json");
    const Yaml samples = Json::Parse(std::string(std::istreambuf_iterator(file), {}));
    // Only the sample "search" follows the rules for "match"; the other samples are acts.
    const auto isSound = [](const std::string& name, const Yaml& message) {
        return IsValidMessage(name == "search" ? "match" : "act", message);
    };
    const Yaml& good = *samples.Find("good");
    for (const std::string& name : good.GetKeys())
        EXPECT_TRUE(isSound(name, *good.Find(name))) << name;
    // An entry lists the name of a good sample, the path to change and perhaps a new value. With
    // only two items, the member is removed.
    for (const Yaml& change : samples.Find("bad")->items) {
        const std::string& name = change.items[0].text;
        // A copy, so that a change doesn't carry over to the next entry for the same sample.
        Yaml message = *good.Find(name);
        Change(message, change.items[1].text, change.items.size() > 2 ? &change.items[2] : nullptr);
        EXPECT_FALSE(isSound(name, message)) << Json::ToText(change);
    }
}

TEST_F(MessagesTest, AreValidForEveryTankWeaponAndGround) {
    constexpr const char* Place = " needs a higher maximum in content/settings/MatchMessages.yaml";
    PregameInfoMessage player;
    player.RandomSeeds.resize(50);
    const auto isSound = [&] {
        return IsValidMessage("match", Json::Parse(JsonConvert::SerializeObject(MatchRequest{player})));
    };
    for (const TankType tank : ValuesOf<TankType>()) {
        player.TankType = int(tank);
        EXPECT_EQ(isSound(), tank != TankType::None) << NameOf(tank) << Place;
    }
    // Puts a valid tank back, because the loop has left its last value there, and a wrong tank
    // would spoil the checks of the weapons.
    player.TankType = int(TankType::Abrams);
    for (const WeaponType weapon : ValuesOf<WeaponType>()) {
        player.WeaponTypes = {int(weapon)};
        EXPECT_EQ(isSound(), weapon != WeaponType::None) << NameOf(weapon) << Place;
    }
    MapInfoMessage map;
    map.key = int(MultiplayerEventCodes::Map);
    map.KeyFramePropertiesForCurve = {{0, 0.5f}, {1, 0.5f}};
    for (const BackgroundType ground : ValuesOf<BackgroundType>()) {
        map.BackgroundType = int(ground);
        EXPECT_EQ(IsValidMessage("act", Json::Parse(JsonConvert::SerializeObject(map))),
                  ground != BackgroundType::None)
            << NameOf(ground) << Place;
    }
}

// A device that sends one wrong message usually sends many, so one line in the log is enough.
TEST_F(MessagesTest, AreRefusedIfWrongAndLoggedOnce) {
    for (const char* packet :
         {"", "[", "[\"act\",7]", "[\"act\",{\"key\":", "[\"act\",{\"RandomSeeds\":[1]}]",
          "[\"act\",{\"key\":12}]", "[\"act\",{\"key\":8,\"DriverID\":\"other\",\"key\":12}]",
          "[\"act\",{\"key\":8,\"DriverID\":\"other\",\"EmojiType\":1.0}]"})
        EXPECT_FALSE(WebsocketsManager::ReadValidMessage(packet, "act")) << packet;
    // In UTF-8, the byte 0x80 cannot begin a letter, so the text is invalid although the JSON
    // around it is well formed.
    const std::string brokenLetters(500, '\x80');
    EXPECT_FALSE(WebsocketsManager::ReadValidMessage(
        R"(["act",{"key":8,"DriverID":"a)" + brokenLetters + R"("}])", "act"));
    // Nine packets were refused above, but only one entry may remain.
    EXPECT_EQ(errors.size(), 1u);
}

// Otherwise a value would get past the check of its form.
TEST_F(MessagesTest, SetOnlyFieldsWithExactlyTheirNames) {
    const auto read = [](const char* text) { return JsonConvert::DeserializeObject<SyncMessage>(text); };
    EXPECT_EQ(read(R"({"RandomSeeds":[1]})").RandomSeeds.size(), 1u);
    EXPECT_EQ(read(R"({"_RandomSeeds":[1]})").RandomSeeds.size(), 0u);
}

TEST_F(MessagesTest, AreRefusedIfTwoPlayersHaveTheSameId) {
    MultiplayerEventMessageStartingMatch message;
    for (const char* id : {"a", "b"}) {
        message.match.players.emplace_back().id = id;
        message.match.players.back().masterId = int(message.match.players.size());
    }
    EXPECT_TRUE(message.HasDifferentPlayers());
    message.match.players[1].masterId = 1;
    EXPECT_FALSE(message.HasDifferentPlayers()) << "it is unclear who the master is";
    // Makes the master's number different again, so that only the equal ids can cause the next
    // refusal.
    message.match.players[1].masterId = 2;
    message.match.players[1].id = "a";
    EXPECT_FALSE(message.HasDifferentPlayers()) << "it is unclear whose tank is meant";
}

TEST_F(MessagesTest, MissingListsOfAnAccountAreNotReadAsEmpty) {
    // The list of tanks is given but empty, and the weapons are absent: the first must count as
    // set, the second as unset.
    const auto user = JsonConvert::DeserializeObject<MultiplayerUser>(R"({"_id":"7","tanks":[],"new":1})");
    EXPECT_EQ(user._id, "7");
    EXPECT_EQ(JsonConvert::SerializeObject(StatusUserMessage{"7", {}}), R"({"_id":"7"})");
    EXPECT_TRUE(
        JsonConvert::SerializeObject(InviteToFriends{{}, {}, user}).starts_with(R"({"friend":{"_id":"7")"));
    EXPECT_TRUE(user.tanks);
    EXPECT_FALSE(user.weapons);
    // 1999 divided by 1000 is rounded down to 1, not up to 2.
    EXPECT_EQ(JsonConvert::DeserializeObject<ChestInfoMessage>(R"({"openTime":1999})").OpenTimeInSeconds(),
              1);
}

TEST(DeviceInfoMultiplayerTest, NamesAKnownDeviceWithASimilarSpeed) {
    // The clock and the cores become one speed, which then picks the name. The cores must count:
    // one at 3000 megahertz gives an older device than four at 2000.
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
