#pragma once

#include "engine/core/Enum.h"
#include "engine/core/Ref.h"

namespace GameFlow {

DECLARE_ENUM(AdActionResultType)
DECLARE_ENUM(ReviveType)
class Level;
class Tank;
class YouDiedPopup;

/// Lets the player buy the lost tank back, for gems or for a video. As long as it is open, nothing is lost.
class ReviveOffer {
public:
    explicit ReviveOffer(Level& level) : _level(level) {}

    /// The player will be asked. Until then no answer counts.
    void Open();
    bool IsOpen() const { return _isOpen; }
    void Show();

    /// So much life a lost tank comes back with.
    static int GetHealthPoints(const Tank& tank);

    /// Takes it away without waiting for an answer.
    void Close();

private:
    void SetButtons(bool hasVideo, const char* reason);
    void PayGems();
    void WatchVideo();
    void TellNoVideo(AdActionResultType result);
    void Revive(ReviveType type);
    void Decline();

    Level& _level;
    bool _isOpen = false;
    engine::Ref<YouDiedPopup> _popup;
};

}
