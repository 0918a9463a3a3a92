#pragma once

#include "engine/core/Enum.h"
#include "engine/core/Event.h"
#include "online/ActMessages.h"
#include "online/MultiplayerEventCodes.h"

#include <map>

namespace GameFlow {

/// The judgement of the ActGate on an act, which is a message from the other device. Due messages are
/// accepted. Late messages, which a slow connection has delayed, are ignored. Messages with any other verdict
/// are refused: honest devices don't send them.
NAMED_ENUM(ActVerdict, int, Due = 0, Late = 1, Nonsense = 2, WrongSender = 3, WrongTime = 4, Repeated = 5,
           TooMany = 6, Impossible = 7)

/// Checks all acts, which are the messages from the other device of a match, and raises
/// WebsocketsManager::OnEventCall only if an honest device can have sent the message at this moment. So
/// subscribers of that event need no checks. The rules are a table at the top of ActGate.cpp.
///
/// The gate follows the match by its messages, not by what the screen shows. After an interruption a message
/// may be due although this device still has to show the shot before it.
class ActGate {
public:
    inline static Event<int, ActVerdict> OnRefused;  ///< Raised with the key of the refused message.

    /// Prepares for the messages of a new match. Called when the server has found an opponent.
    void ExpectMatch();
    /// Judges the messages that have arrived before the tanks existed. Called when the tanks exist.
    void BeginBattle();
    void ForgetMatch();

    void Receive(const ActMessage& message, const std::string& packet);

    /// Notes that this device has sent a message, because some messages allow the other device to send new
    /// ones.
    void NoteSent(MultiplayerEventCodes code);

private:
    enum class Stage { NoMatch, NoGround, NoTanks, Battle };

    /// Counts the accepted messages of one kind, such as shots or emojis, in the latest round of the match
    /// that had such a message. A round is one team's turn.
    struct Tally {
        int round = 0;
        int inRound = 0;
        /// Each accepted message moves this time forward by the shortest allowed pause. Messages that would
        /// move it into the future are refused.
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
    // The current round, which is one team's turn. The message about its shot begins the next round.
    int _openRound = 1;
    double _openSince = 0;  // The time at which the current round (one team's turn) began.
    int _statesAskedFor = 0;
    bool _hasRefused = false;
    std::map<MultiplayerEventCodes, Tally> _tallies;
    std::vector<std::pair<ActMessage, std::string>> _earlyActs;
};

}
