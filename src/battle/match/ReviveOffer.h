#pragma once

#include "battle/ReviveType.h"
#include "engine/core/Ref.h"

namespace GameFlow {

DECLARE_ENUM(AdActionResultType)
class Level;
class YouDiedPopup;

/// The offer to revive the player's tank for gems or a video. The match isn't lost while the offer is open.
class ReviveOffer {
public:
    explicit ReviveOffer(Level& level) : _level(level) {}

    /// Keeps the match from ending until the player has answered.
    void Open();
    bool IsOpen() const { return _isOpen; }
    void Show();      ///< Opens the popup with the offer.
    void Withdraw();  ///< Lets the tank stay dead without an answer of the player.

    /// Whether the player was offered a revival in this match, also in an earlier turn.
    bool WasMade() const { return _wasMade; }

    /// How the player has revived the tank in this match: for gems, for a video, or not at all.
    ReviveType GetReviveType() const { return _reviveType; }

    /// Closes the popup without an answer of the player. Called when the match is removed.
    void Close();

private:
    /// Whether the popup waits for an answer. The video of an earlier offer may end before the popup opens.
    bool IsAsking() const { return _isOpen && _popup; }
    void SetButtons(bool hasVideo);
    void PayGems();
    void WatchVideo();
    void TellNoVideo(AdActionResultType result);
    void Revive(ReviveType type);
    void Decline();

    Level& _level;
    bool _isOpen = false;
    bool _wasMade = false;
    ReviveType _reviveType = ReviveType::None;
    engine::Ref<YouDiedPopup> _popup;
};

}
