/*
 * Tests the gate that decides which acts of the other player may change an online match. The first
 * tests hand single acts to Judge and compare the decision, going through a turn in its real
 * order, because the same act can be refused, delayed or accepted depending on what came before.
 * The later ones play whole matches against an opponent who sends random acts from a seed. They
 * watch that the match goes on, that it does not grow without limit, and that this device stays
 * within the server's limits for its own messages.
 */
#include "battle/BonusManager.h"
#include "engine/core/Random.h"
#include "engine/device/SteadyClock.h"
#include "progress/ContentManager.h"
#include "progress/GUIWeapon.h"
#include "tests/online/OnlineMatchTest.h"

#include <random>
#include <set>

namespace GameFlow {
namespace {

using Code = MultiplayerEventCodes;

// The server's limits for the messages of a player, as in server/limiter.js.
constexpr double MostAllowance = 400;
// An allowance that is used up is full again after 400 / 50 = 8 seconds.
constexpr double AllowancePerSecond = 50;

// Each act costs 0.5 plus its length: a text of 1000 bytes costs 0.5 + 0.5 = 1, so 50 such acts
// per second can go on forever.
double GetPrice(const Yaml& act) {
    return 0.5 + double(Json::ToText(act).size()) / 2000;
}

MovementStateChangeMessage DescribeMove(const Vec3& place, int state = 0) {
    return {{}, "other", state, 0, place, {}};
}

MultiplayerTankInfo DescribeTank(const std::string& player, const Vec3& place, int health) {
    return {player, {{}, player, place, 0, {}}, {}, health};
}

class ActGateTest : public OnlineMatchTest {
protected:
    ActGateTest() {
        // An act that passes the gate is announced through this event, so `announced` tells which
        // acts took effect.
        WebsocketsManager::OnEventCall.Add(
            this, [this](int key, const ActMessage&, const std::string&) { announced.push_back(key); });
    }
    // The event is static and the handler captures this fixture, so it has to be removed with it.
    ~ActGateTest() override { WebsocketsManager::OnEventCall.RemoveAll(this); }

    /// Returns what the gate does with an act: "Due", "Late", or the reason why the act is refused.
    template<typename Message>
    std::string Judge(Code code, const Message& message) {
        // Only the act judged here may count, so earlier announcements are dropped.
        announced.clear();
        Receive(code, message);
        const Lines refused = TakeRefusals();
        return !announced.empty() ? "Due"
               : refused.empty()  ? "Late"
                                  : refused[0].substr(refused[0].find(' ') + 1);
    }

    FireMessage DescribeOthersShot(int round) const {
        return DescribeShot(*GetMatch().GetTankByID("other"), round);
    }

    std::vector<int> announced;
};

TEST_F(ActGateTest, AcceptsOneShotInTheTurnOfTheOtherPlayer) {
    // With true this player is the master of the match, so a state from the other player has the
    // wrong sender below. With false the other player is the master.
    BeginOthersTurn(true);
    const MovementStateChangeMessage move = DescribeMove({});
    const TapActivationMessage tap{{}, "other", {}};
    FireMessage unknown = DescribeOthersShot(1);
    // Everything but the one changed field is valid, so the refusal can only come from that field.
    unknown.WeaponType = 1000;
    FireMessage outside = DescribeOthersShot(1);
    outside.Position.x = 90'000;
    EXPECT_EQ(Judge(Code::Sync, DescribeTurn(1)), "WrongSender");
    EXPECT_EQ(Judge(Code::Emoji, EmojiMessage{{}, run.game.device.GetId()}), "WrongSender");
    EXPECT_EQ(Judge(Code::Emoji, EmojiMessage{{}, "nobody"}), "Impossible");
    EXPECT_EQ(Judge(Code::TapActivation, tap), "WrongTime");
    EXPECT_EQ(Judge(Code::MovementStateChange, move), "Due");
    EXPECT_EQ(Judge(Code::Fire, unknown), "Impossible");
    EXPECT_EQ(Judge(Code::Fire, outside), "Impossible");
    // The match is in round 1, so a shot for any other round is refused, however near or far it
    // is.
    for (const int round : {2, 3, 9999})
        EXPECT_EQ(Judge(Code::Fire, DescribeOthersShot(round)), "WrongTime") << round;
    EXPECT_EQ(Judge(Code::Fire, DescribeOthersShot(1)), "Due");
    EXPECT_EQ(Judge(Code::Fire, DescribeOthersShot(1)), "Repeated");
    // The shot changes what is allowed: a move now comes too late, while the tap that was refused
    // before it is accepted.
    EXPECT_EQ(Judge(Code::MovementStateChange, move), "Late");
    EXPECT_EQ(Judge(Code::TapActivation, tap), "Due");

    ASSERT_TRUE(PlayUntil(LevelState::SecondTeamTargeting));
    EXPECT_EQ(Judge(Code::Fire, DescribeOthersShot(3)), "WrongTime");
    // Round 3 is the other player's next turn. Its shot is refused while this player still aims in
    // round 2, and accepted as soon as this player has fired, even though the shot is still flying
    // here.
    GetMatch().MultiplayerFire(*GetMatch().GetPlayerTank());
    EXPECT_EQ(Judge(Code::TapActivation, tap), "Late");
    EXPECT_EQ(Judge(Code::Fire, DescribeOthersShot(3)), "Due") << "the other device may be faster";
    EXPECT_TRUE(PlayUntil(LevelState::FirstTeamShoot));
}

TEST_F(ActGateTest, AcceptsAStateOncePerRoundAndOncePerRequest) {
    BeginOthersTurn(false);
    // Five states follow that each break one rule: a ground point moved sideways, one far too
    // high, one far too low, the turn of the wrong team, and a tank outside the level.
    SyncMessage otherGround = DescribeTurn(1);
    otherGround.StartTerrainPoints[5].x += 1;
    SyncMessage peak = DescribeTurn(1);
    peak.StartTerrainPoints[5].y = 90'000;
    SyncMessage abyss = DescribeTurn(1);
    abyss.StartTerrainPoints[5].y = -90'000;
    SyncMessage otherSide = DescribeTurn(1);
    otherSide.LevelState = int(LevelState::SecondTeamTargeting);
    SyncMessage outside = DescribeTurn(1);
    outside.TanksInfo.push_back(DescribeTank("other", {90'000, 0, 0}, 50));
    for (const SyncMessage& state : {otherGround, peak, abyss, otherSide, outside})
        EXPECT_EQ(Judge(Code::Sync, state), "Impossible");
    EXPECT_EQ(Judge(Code::Map, DescribeTurn(1).MapInfo), "Repeated");
    // The refused states above have not used up the one state that round 1 allows.
    EXPECT_EQ(Judge(Code::Sync, DescribeTurn(1)), "Due");
    EXPECT_EQ(Judge(Code::Sync, DescribeTurn(1)), "Repeated");
    // This asks the master for the state, so one more is accepted for the same round, and again
    // only one.
    MultiplayerManager::Instance().SendPlayerOnlineInfo(true);
    EXPECT_EQ(Judge(Code::Sync, DescribeTurn(1)), "Due");
    EXPECT_EQ(Judge(Code::Sync, DescribeTurn(1)), "Repeated");
    EXPECT_EQ(Judge(Code::Sync, DescribeTurn(20)), "WrongTime");
    // Round 20 was impossible a moment ago. After 60 seconds it is believable, but from then on
    // round 19 lies in the past.
    SteadyClock::Skip(60);
    EXPECT_EQ(Judge(Code::Sync, DescribeTurn(20)), "Due") << "some rounds can pass during an interruption";
    EXPECT_EQ(Judge(Code::Sync, DescribeTurn(19)), "WrongTime");
}

// After an interruption of the network, the acts about all physics steps of a beam arrive at once.
TEST_F(ActGateTest, AcceptsAllMessagesAboutTheDamageOfABeam) {
    BeginOthersTurn(true);
    for (const Ref<Tank>& tank : GetMatch().tanks) {
        // More health lets the beam go on causing damage, and so messages, for longer.
        // InitializeTank comes after the change so that the tanks start with it.
        tank->hpMultiplier = 4;
        tank->InitializeTank();
    }
    double price = 0;
    std::vector<TankHealthPointsMessage> told;
    // Records what this device sends as the master: the price of all acts, and the messages about
    // health for the second match.
    WebsocketsManager::OnActSent.Add(this, [&](Code code, const Yaml& act) {
        price += GetPrice(act);
        if (code == Code::HealthPoints)
            told.push_back(Json::Deserialize<TankHealthPointsMessage>(act));
    });
    FireMessage fire = DescribeOthersShot(1);
    // The shot starts 120 to the left of this player's tank and without wind, so its course does
    // not depend on chance.
    fire.Position = GetMatch().GetPlayerTank()->GetTransform().GetWorldPosition() - Vec3{120, 0, 0};
    fire.WeaponType = int(WeaponType::DiscoBall);
    fire.WeaponLevel = 6;
    fire.WeaponAngle = fire.BarrelAngle = 89;
    fire.WeaponDragRatio = 0.3f;
    GetMatch().windVelocity = 0;
    Receive(Code::Fire, fire);
    EXPECT_TRUE(PlayUntil(LevelState::SecondTeamTargeting));
    WebsocketsManager::OnActSent.RemoveAll(this);
    EXPECT_GT(told.size(), 50u);
    // The acts fit into a full allowance even if nothing is added to it meanwhile.
    EXPECT_LT(price, MostAllowance);
    Leave();

    // Now the roles are exchanged. The other player is the master, and the recorded messages
    // arrive without any time between them; the gate must not take their number for a fault.
    BeginOthersTurn(false);
    for (const TankHealthPointsMessage& health : told)
        ASSERT_EQ(Judge(Code::HealthPoints, health), "Due");
}

/// Sends all acts that the server lets through, at random and repeatedly. Now and then this player fires.
class RudeOpponentTest : public ActGateTest {
protected:
    RudeOpponentTest() {
        WebsocketsManager::OnActSent.Add(
            this,
            [this](Code, const Yaml& act) {
                // Adds what has been earned since the last act before the price is taken off, so
                // the lowest value is the true one.
                Earn();
                allowance -= GetPrice(act);
                leastAllowance = std::min(leastAllowance, allowance);
            });
        Level::OnLevelStateChanged.Add(this, [this](LevelState, LevelState) { _lastChange = Time::Now(); });
    }
    ~RudeOpponentTest() override {
        WebsocketsManager::OnActSent.RemoveAll(this);
        Level::OnLevelStateChanged.RemoveAll(this);
    }

    void PlayMatch(unsigned seed);

    double allowance = MostAllowance;
    double leastAllowance = MostAllowance;

    double longestStandstill = 0;
    /// The largest number of components by which a match has grown.
    std::size_t mostObjects = 0;
    std::size_t mostCrates = 0;

private:
    // Pays for the time since the last call, up to the maximum: 10 quiet seconds would earn 500
    // but leave at most 400. The cap also makes the first call harmless, when _lastPayment is
    // still 0.
    void Earn() {
        const double seconds = Time::Now() - std::exchange(_lastPayment, Time::Now());
        allowance = std::min(MostAllowance, allowance + seconds * AllowancePerSecond);
    }

    bool Chance(unsigned percent) { return _dice() % 100 < percent; }
    // Gives whole degrees from -360 to 359.
    float DrawAngle() { return float(_dice() % 720) - 360; }
    std::string DrawPlayer() { return Chance(50) ? "other" : run.game.device.GetId(); }

    template<typename T>
    T Pick(std::initializer_list<T> values) {
        // A value that is listed several times is drawn more often. The list must not be empty,
        // because its size is the divisor.
        return values.begin()[_dice() % values.size()];
    }

    int DrawRound() {
        // Four of the nine values mean the current round and two the next one, so many acts are
        // plausible, and the others are early, old or absurd. The result is never negative.
        return std::max(0, GetMatch().GetRoundNumber() + Pick({0, 0, 0, 0, 1, 1, 2, -1, 9000}));
    }

    Vec3 DrawPlace() {
        // Places are drawn relative to a tank; two of the seven offsets are zero, which gives
        // believable places as well.
        return GetMatch().GetTankByID(DrawPlayer())->GetTransform().GetWorldPosition() +
               Pick<Vec3>({{}, {}, {300, 0, 0}, {0, -990, 0}, {0, 50'000, 0}, {0, 0, 9000}, {9000, 0, 0}});
    }

    FireMessage DrawShot(const std::string& player);
    SyncMessage DrawState();
    std::function<void()> DrawAct(bool isOfMaster);
    void Wait(double seconds);
    // Has to be asked before GetMatch is used, because a match can end at any time.
    static bool GoesOn() { return (Is(GameState::Game) || Is(GameState::Versus)) && !IsBroken(); }
    std::size_t CountObjects() { return run.game.GetRoot().FindAllInChildren<Component>().size(); }

    std::mt19937 _dice;
    double _lastPayment = 0;
    double _lastChange = 0;
};

FireMessage RudeOpponentTest::DrawShot(const std::string& player) {
    FireMessage fire = DescribeShot(*GetMatch().GetTankByID(player), DrawRound());
    const auto kinds = ValuesOf<WeaponType>();
    // At least 40 percent of the shots use the one weapon, so that acts about taps find a shot to
    // belong to. Kinds below 1 are raised to 1.
    fire.WeaponType =
        Chance(40) ? int(WeaponType::TapTwins) : std::max(1, int(kinds[_dice() % kinds.size()]));
    fire.WeaponLevel = Pick({0, 1, 6, 100});
    fire.WeaponDragRatio = Pick({0.0f, 0.5f, 1.0f});
    fire.WeaponAngle = DrawAngle();
    fire.Position = DrawPlace();
    return fire;
}

SyncMessage RudeOpponentTest::DrawState() {
    SyncMessage state = DescribeTurn(DrawRound());
    state.TanksInfo.push_back(DescribeTank(DrawPlayer(), DrawPlace(), Pick({1, 50, 1'000'000})));
    state.TimeMessage.currentTimerTime = Pick({0, 31, 3600});
    // One state brings 50 crates and 50 effects, whose kinds run from 1 to 6 again and again. The
    // final test allows no more than 50 crates in the match.
    for (int i = 0; i < 50; ++i) {
        state.BonusBoxes.push_back({{}, int(_dice() % 100'000), "", DrawPlace()});
        state.EffectOnTerrainInfos.push_back({0, DrawPlayer(), 1 + i % 6, 1, 0, DrawPlace()});
    }
    return state;
}

std::function<void()> RudeOpponentTest::DrawAct(bool isOfMaster) {
    const auto say = [this](Code code, auto message) -> std::function<void()> {
        // The message is copied into the returned function, so calling it again sends exactly the
        // same act.
        return [this, code, message] { Receive(code, message); };
    };
    // With only four numbers, acts about taking a crate often name one that was announced before.
    const int crate = int(_dice() % 4);
    // The first seven kinds may come from any player. The other seven are drawn only while the
    // opponent is the master.
    switch (_dice() % (isOfMaster ? 14 : 7)) {
        case 0:
            return say(Code::BarrelTransform, BarrelTransformMessage{{}, "other", DrawAngle()});
        case 1:
            return say(Code::Fire, DrawShot("other"));
        case 2:
            return say(
                Code::TapActivation,
                TapActivationMessage{{}, "other", DrawPlace(), DrawAngle(), Pick({0.0f, 900.0f, -1e5f})});
        case 3:
            return say(Code::Emoji, EmojiMessage{{}, "other", int(_dice() % 5)});
        case 4:
            return say(Code::MovementStateChange, DescribeMove(DrawPlace(), int(_dice() % 4)));
        case 5:
            return say(Code::ShootingInfo,
                       ShootingInfoMessage{
                           {},
                           "other",
                           ContentManager::Instance().GetWeaponByType(WeaponType::BigShot)->GetWeaponName()});
        case 6:
            return say(Code::PlayerOnline, PlayerOnlineMessage{{0, std::string(100, '\1')}, "other", true});
        case 7:
            return say(Code::StartTimer, TimeMessage{{}, 0, Pick({0.0, 30.0, 3600.0}), DrawRound()});
        case 8:
            return say(Code::Map, DescribeTurn(1).MapInfo);
        case 9:
            return say(Code::BonusBox, BoxInfoMessage{{}, crate, DrawPlayer(), DrawPlace(), 0, Chance(30)});
        case 10:
            return say(Code::Sync, DrawState());
        case 11:
            return say(Code::GeneralFire, GeneralFireMessage{{}, DrawShot(DrawPlayer()), DrawPlace(), {}});
        case 12:
            return say(Code::HealthPoints,
                       TankHealthPointsMessage{{}, DrawPlayer(), Pick({1, 100, 1'000'000})});
        default:
            return say(Code::GetBonusBox, GetBoxInfoMessage{{}, crate, DrawPlayer()});
    }
}

void RudeOpponentTest::Wait(double seconds) {
    Tank& own = *GetMatch().GetPlayerTank();
    // The chance is drawn only while this player can fire. On average the player lets several
    // waits pass first, so turns of different lengths occur.
    if (own.IsTargetingTank() && !own.IsReadyForShot() && Chance(20)) {
        own.AngleOnChange(0.4f, float(_dice() % 180));
        own.SetReadyForShot(true);
        GetMatch().MultiplayerFire(own);
    }
    run.Play(seconds);
    // Measures the time since the level last changed its state, which grows when the match hangs.
    longestStandstill = std::max(longestStandstill, Time::Now() - _lastChange);
    mostCrates = std::max(mostCrates, BonusManager::Instance().bonusBoxes.size());
}

// In the end the opponent sends nothing any more. The match then has to go on without the opponent, or end.
void RudeOpponentTest::PlayMatch(unsigned seed) {
    // Both generators get the seed, so a seed that fails can be played again.
    _dice.seed(seed);
    Random::Seed(seed);
    const bool isMaster = seed % 2 == 1;
    const std::string own = run.game.device.GetId();
    othersWeapons.assign(_dice() % 2, int(WeaponType::TapTwins));
    Begin(isMaster,
          seed % 4 < 2 ? std::vector<std::string>{own, "other"} : std::vector<std::string>{"other", own});
    if (!isMaster)
        ReceiveMap();
    run.Play(0.5);
    // Counted after half a second, when the match has been set up, so only later growth is
    // measured.
    const std::size_t objects = CountObjects();
    for (const double end = Time::Now() + 30; Time::Now() < end && GoesOn();) {
        const std::function<void()> act = DrawAct(!isMaster);
        // One of the six choices repeats the act 30 times at once, like a burst after an
        // interruption.
        for (int copies = Pick({1, 1, 1, 2, 2, 30}); copies > 0; --copies)
            act();
        // Half of the acts are followed by the next one without any time between them.
        if (Chance(50))
            Wait(0.1);
        if (Chance(10))
            mostObjects = std::max(mostObjects, std::max(CountObjects(), objects) - objects);
    }
    // Without further acts, two more rounds have to pass or the match has to end. The limit of 100
    // seconds lies above the 92 that the test allows, so a match that hangs ends this loop and
    // fails the test.
    const int round = GoesOn() ? GetMatch().GetRoundNumber() : 0;
    while (GoesOn() && GetMatch().GetRoundNumber() < round + 2 && longestStandstill < 100)
        Wait(1);
    Leave();
}

TEST_F(RudeOpponentTest, CannotStopOrOverloadTheMatch) {
    // The number of matches can be set, because more matches find more faults.
    const char* wanted = std::getenv("MATCHES");
    // By default 12 matches are played, three for each combination of master and first player. The
    // loop ends at the first seed that fails.
    for (unsigned seed = 0; seed < unsigned(wanted ? std::atoi(wanted) : 12) && !HasFailure(); ++seed) {
        SCOPED_TRACE("seed " + std::to_string(seed));
        PlayMatch(seed);
        EXPECT_LT(longestStandstill, 92);
        EXPECT_GT(leastAllowance, 0);
        EXPECT_LT(mostObjects, 1000u);
        EXPECT_LE(mostCrates, 50u);
        EXPECT_EQ(errors, Lines());
    }
    // DrawAct knows 14 kinds of acts, and this fixture calls Receive directly, so `announced`
    // collects the keys of all matches. It shows that the gate does not keep the match going by
    // refusing everything.
    EXPECT_EQ(std::set(announced.begin(), announced.end()).size(), 14u)
        << "acts with every key were accepted";
    EXPECT_GT(TakeRefusals().size(), 1000u);
}

}
}
