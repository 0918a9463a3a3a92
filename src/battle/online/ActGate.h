#pragma once

#include "engine/core/Enum.h"
#include "engine/core/Event.h"
#include "online/ActMessages.h"
#include "online/MultiplayerEventCodes.h"

#include <map>

namespace GameFlow {

/// What the ActGate decides about an act. Due acts are accepted. Late ones are ignored, because a slow
/// connection may have delayed them. All others are refused: honest devices don't send them.
NAMED_ENUM(ActVerdict, int, Due = 0, Late = 1, Nonsense = 2, WrongSender = 3, WrongTime = 4, Repeated = 5,
           TooMany = 6, Impossible = 7)

/// Checks the acts of the other device, and raises WebsocketsManager::OnEventCall only for those that an
/// honest device can have sent at this moment. The rules are a table at the top of ActGate.cpp.
///
/// The gate follows the acts, not the screen: an act may be due although this device still has to show the
/// shot before it.
class ActGate {
public:
    inline static Event<int, ActVerdict> OnRefused;  ///< Passes the key of the act.

    void ExpectMatch();  ///< Called when the server has found an opponent.
    void BeginBattle();  ///< Called when the tanks exist. Judges the acts that have come before.
    void ForgetMatch();

    void Receive(const ActMessage& message, const std::string& packet);

    /// Called for each act that this device sends. After the master's shot, for example, acts of the next
    /// turn are due.
    void NoteSent(MultiplayerEventCodes code);

private:
    enum class Stage { NoMatch, NoGround, NoTanks, Battle };

    /// Counts the accepted acts of one kind in the latest turn that had such an act.
    struct Tally {
        int round = 0;
        int inRound = 0;
        /// A rate limit (leaky bucket): each accepted act moves this time forward, but never into the future.
        double busyUntil = -1e9;
    };

    struct Rule;
    struct Claim;

    ActVerdict Judge(int key, const std::string& packet);
    ActVerdict JudgeOutsideBattle(const Rule& rule, const Claim& claim);
    ActVerdict JudgeTime(const Rule& rule, const Claim& claim) const;
    ActVerdict Count(const Rule& rule, int round);
    void OpenRound(int round);
    void Refuse(int key, ActVerdict verdict);

    static const Rule Rules[];

    Stage _stage = Stage::NoMatch;
    int _openRound = 1;     // The current turn. Its shot begins the next one.
    double _openSince = 0;  // The time at which the current turn began.
    int _statesAskedFor = 0;
    bool _hasRefused = false;
    std::map<MultiplayerEventCodes, Tally> _tallies;
    std::vector<std::pair<ActMessage, std::string>> _earlyActs;
};

}
