#pragma once

#include "engine/container/SignalBus.h"
#include "foundation/GameFlow.h"

namespace GameFlow {

// Each kind of part has a description of its own, as intended.
#pragma GCC diagnostic push
#pragma GCC diagnostic ignored "-Wnon-template-friend"

/// Something that a tutorial shows. T lists the parts of that tutorial. When the player has done what is
/// wanted, the part tells it with the tutorial's completion signal.
template<typename T>
class TutorialPartBase : public Component {
    FIELDS(TutorialPartBase, Component, tutorialPart)

public:
    T tutorialPart = T::None;

    virtual void Show() = 0;
    virtual void Hide() = 0;

    void Construct(SignalBus* signalBus) { _signalBus = signalBus; }

protected:
    SignalBus* _signalBus = nullptr;
};

#pragma GCC diagnostic pop

}
