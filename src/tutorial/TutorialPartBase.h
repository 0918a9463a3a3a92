#pragma once

#include "engine/container/SignalBus.h"
#include "foundation/GameFlow.h"

namespace GameFlow {

// FIELDS declares a friend function. GCC warns about that in a class template, but it is intended.
#pragma GCC diagnostic push
#pragma GCC diagnostic ignored "-Wnon-template-friend"

/// Something that a tutorial shows. T enumerates the parts. A completed part sends the completion signal.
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
