#pragma once

#include "foundation/GameFlow.h"

namespace GameFlow {

class NormalButton;

/// Stands where players would see a film that somebody pays for. They may close it at any time, but only
/// those who wait get their reward.
class AdvertisementCard : public Component {
    FIELDS(AdvertisementCard, Component, seconds, waitingText, finishedText, label, closeButton)

public:
    Event<bool> OnClosed;  ///< Whether the player has waited long enough.

    int seconds = 5;  ///< Until it counts as seen.
    std::string waitingText;
    std::string finishedText;
    Ref<Text> label;
    Ref<NormalButton> closeButton;

    void Close();

    void OnEnable() override;
    void OnFrame() override;

private:
    float _elapsed = 0;
};

}
