/*
 * Runs both sides of a match in one process by handing hand-built messages straight to
 * MultiplayerManager and WebsocketsManager. A test calls Begin, adds ReceiveMap when this device
 * is not the master, then alternates run.Play, which moves the game on, with Receive, which
 * delivers acts. The Describe methods fill in act messages from the live match, so they depend on
 * how far it has been played. Refusals from ActGate gather throughout and must have been taken by
 * the time the fixture is destroyed.
 */
#pragma once

#include "battle/online/ActGate.h"
#include "battle/online/LevelMultiplayer.h"
#include "battle/online/MultiplayerManager.h"
#include "battle/online/WebsocketsManager.h"
#include "battle/tanks/Tank.h"
#include "battle/terrain/TerrainBase.h"
#include "battle/terrain/TerrainManager.h"
#include "foundation/kinds/GameState.h"
#include "foundation/kinds/LevelState.h"
#include "foundation/kinds/TankType.h"
#include "foundation/kinds/WeaponType.h"
#include "foundation/windows/UiManager.h"
#include "gameflow/GameManager.h"
#include "gameflow/LevelManager.h"
#include "tests/GameRunTest.h"
#include "ui/menu/messages/UniversalPopup.h"

namespace GameFlow {

/// Plays online matches on one device. The test sends the acts of the other device and of the server.
class OnlineMatchTest : public GameRunTest {
protected:
    // The server option is set before Start so that the game starts with it. The handler is added
    // only after the first Play, so refusals during startup are not recorded.
    explicit OnlineMatchTest(const std::string& server = LocalServer::Nowhere) {
        run.game.device.options.server = server;
        run.Start();
        run.Play(8);
        ActGate::OnRefused.Add(this, [this](int key, ActVerdict verdict) {
            refusals.push_back(std::to_string(key) + ' ' + std::string(NameOf(verdict)));
        });
    }

    // The handler captures this, so it is removed before the fixture goes away. A test that
    // expects refusals must collect them with TakeRefusals, or this check fails.
    ~OnlineMatchTest() override {
        ActGate::OnRefused.RemoveAll(this);
        EXPECT_EQ(refusals, Lines()) << "The gate has refused these acts";
    }

    // Empties the list as it returns it, so a second call gives only the refusals that came in
    // between.
    Lines TakeRefusals() { return std::exchange(refusals, {}); }

    static bool IsBroken() { return UiManager::Instance().IsWidgetCreated<UniversalPopup>(); }

    static bool Is(GameState state) { return GameManager::Instance().GetCurrentGameState() == state; }

    /// Starts a match in which this device's player is on the left.
    void Begin(bool isMaster) { Begin(isMaster, {run.game.device.GetId(), "other"}); }

    void Begin(bool isMaster, const std::vector<std::string>& fromLeft) {
        MultiplayerEventMessageStartingMatch message;
        message.match.id = "match";
        for (const std::string& id : fromLeft) {
            MultiplayerEventPlayer& player = message.match.players.emplace_back();
            player.id = id;
            // The master gets 3 and the other player 7. With isMaster true, "other" compares true
            // == true and gets 7, while this device gets 3; with false they swap.
            player.masterId = (id == "other") == isMaster ? 7 : 3;
            player.info.TankType = int(id == "other" ? othersTank : TankType::Abrams);
            player.info.nickname = PregameInfoMessage::NoNickname;
            if (id == "other") {
                player.info.WeaponTypes = othersWeapons;
                player.info.WeaponLevels.assign(othersWeapons.size(), 1);
            }
            // Seeds follow from masterId, 300 to 349 or 700 to 749, so the two players share none
            // and each run repeats the same values.
            for (int i = 0; i < 50; ++i)
                player.info.RandomSeeds.push_back(player.masterId * 100 + i);
        }
        MultiplayerManager::Instance().HandleStartMatchMessage(message);
    }

    /// Starts a match with the other player on the left, who has the first turn, and waits for that turn.
    void BeginOthersTurn(bool isMaster) {
        Begin(isMaster, {"other", run.game.device.GetId()});
        if (!isMaster)
            ReceiveMap();
        run.Play(2);
        // A failed ASSERT_TRUE leaves only this method, so the calling test still carries on.
        ASSERT_TRUE(PlayUntil(LevelState::FirstTeamTargeting));
        run.Play(0.1);
    }

    void Leave() {
        if (IsBroken())
            UiManager::Instance().Get<UniversalPopup>().Hide();
        GameManager::Instance().SetCurrentGameState(GameState::Menu);
        run.Play(1);
    }

    template<typename Message>
    void Receive(MultiplayerEventCodes code, Message message) {
        // The key is set on the by-value copy before serializing, so the object and its JSON text
        // agree and the caller's message stays unchanged.
        message.key = int(code);
        WebsocketsManager::Instance().HandleMultiplayerEventMessage(
            message, "[\"act\"," + JsonConvert::SerializeObject(message) + "]");
    }

    void ReceiveMap() {
        MapInfoMessage map;
        map.BackgroundType = int(BackgroundType::Chinatown);
        map.KeyFramePropertiesForCurve = {{0, 0.5f}, {0.5f, 0.6f}, {1, 0.5f}};
        Receive(MultiplayerEventCodes::Map, map);
    }

    /// Describes a turn with the current ground or, if no match is running, with that of an earlier call.
    SyncMessage DescribeTurn(int round) {
        if (const Ref<TerrainBase>& ground = TerrainManager::Instance().currentTerrain)
            _ground = ground->startTerrainPoints;
        SyncMessage message;
        message.RandomSeeds.assign(50, 5);
        message.StartTerrainPoints = _ground;
        message.MapInfo.BackgroundType = int(BackgroundType::Chinatown);
        message.MapInfo.KeyFramePropertiesForCurve = {{0, 0.5f}, {1, 0.5f}};
        // Odd rounds belong to the first team: round 3 gives 3 % 2 == 1, round 2 gives the second
        // team.
        message.LevelState =
            int(round % 2 == 1 ? LevelState::FirstTeamTargeting : LevelState::SecondTeamTargeting);
        message.RoundNumber = round;
        return message;
    }

    /// Plays a short match, whose ground DescribeTurn then uses until the test's own match begins.
    void LearnGround() {
        Begin(false);
        ReceiveMap();
        run.Play(1);
        // Called only to store the ground in _ground, so it must come before Leave; the returned
        // message is dropped.
        DescribeTurn(1);
        Leave();
    }

    static Level& GetMatch() { return *LevelManager::Instance().GetLevel(); }

    // Looks at the state once per 0.25 step, so a state that comes and goes within one step can be
    // missed. Returns at once if the state is already reached.
    bool PlayUntil(LevelState state, double longest = 60) {
        for (double time = 0; time < longest && GetMatch().GetCurrentLevelState() != state; time += 0.25)
            run.Play(0.25);
        return GetMatch().GetCurrentLevelState() == state;
    }

    FireMessage DescribeShot(const Tank& tank, int round) const {
        FireMessage fire;
        fire.DriverID = tank.DriverID;
        fire.WeaponDragRatio = 0.5f;
        // The right tank's angle mirrors the left one's: 180 - 45 = 135.
        fire.WeaponAngle = fire.BarrelAngle = tank.IsRightTank ? 135 : 45;
        fire.WeaponType = int(WeaponType::BigShot);
        fire.WeaponLevel = 1;
        fire.Position = tank.GetTransform().GetWorldPosition();
        fire.Rotation = Quaternion::FromAngle(tank.GetTransform().GetWorldRotation());
        fire.RoundNumber = round;
        return fire;
    }

    Run run{folder};
    // Begin reads this and othersWeapons when it builds the message, so set them before it.
    TankType othersTank = TankType::Mark7;
    std::vector<int> othersWeapons;
    Lines refusals;

private:
    // Four default points stand in until DescribeTurn first finds a terrain.
    std::vector<Vec2> _ground = std::vector<Vec2>(4);
};

}
