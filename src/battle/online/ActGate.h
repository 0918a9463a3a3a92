#pragma once

#include "engine/core/Enum.h"
#include "engine/core/Event.h"
#include "online/ActMessages.h"
#include "online/MultiplayerEventCodes.h"

#include <map>

namespace GameFlow {

/// What the gate thinks of an act. An honest one is due, or a slow line has made it late: then there is
/// nothing to do about it any more. All others are refused.
NAMED_ENUM(ActVerdict, int, Due = 0, Late = 1, Nonsense = 2, WrongSender = 3, WrongTime = 4, Repeated = 5,
           TooMany = 6, Impossible = 7)

/// Every act of another device comes through here, and is announced only if an honest device can have sent it
/// now. So whoever listens to WebsocketsManager::OnEventCall checks nothing. The rules are a table at the top
/// of ActGate.cpp.
///
/// It follows the match by what is said, not by what is shown: after a silence an act may be due although
/// this device has yet to show the shot before it.
class ActGate {
public:
    inline static Event<int, ActVerdict> OnRefused;  ///< With the key of the act.

    void ExpectMatch();  ///< The server has found an opponent.
    void BeginBattle();  ///< The tanks are there: what has come for them is judged now.
    void ForgetMatch();

    void Receive(const ActMessage& message, const std::string& packet);

    /// This device has said something, which others may answer.
    void NoteSent(MultiplayerEventCodes code);

private:
    enum class Stage { NoMatch, NoGround, NoTanks, Battle };

    /// What has been taken of one key.
    struct Tally {
        int round = 0;
        int inRound = 0;
        double busyUntil = -1e9;  ///< When the last one would have come, at the highest pace.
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
    int _openRound = 1;     // The first one whose shot is not decided yet,
    double _openSince = 0;  // and since when.
    int _statesAskedFor = 0;
    bool _hasRefused = false;
    std::map<MultiplayerEventCodes, Tally> _tallies;
    std::vector<std::pair<ActMessage, std::string>> _earlyActs;
};

}
