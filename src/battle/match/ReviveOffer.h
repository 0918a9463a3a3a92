#pragma once

#include "engine/core/Enum.h"
#include "engine/core/Ref.h"

namespace GameFlow {

DECLARE_ENUM(ReviveType)
class Level;
class YouDiedPopup;

/// Lets the player buy the lost tank back, for gems or for a video. As long as it is open, nothing is lost.
class ReviveOffer {
public:
    explicit ReviveOffer(Level& level) : _level(level) {}

    /// The player will be asked. Until then no answer counts.
    void Open();
    bool IsOpen() const { return _isOpen; }
    void Show();

    /// Takes it away without waiting for an answer.
    void Close();

private:
    void SetButtons(bool hasVideo);
    void PayGems();
    void WatchVideo();
    void TellNoVideo();
    void TakeVideoAway();
    void Revive(ReviveType type);
    void Decline();

    Level& _level;
    bool _isOpen = false;
    engine::Ref<YouDiedPopup> _popup;
};

}
