#pragma once

#include "foundation/GameFlow.h"

namespace GameFlow {

class Level;

/// Sinks into the ground with all that burns on it, and is gone.
class SinkingObject : public Component {
    FIELDS(SinkingObject, Component, speed, depth)

public:
    float speed = 700;
    float depth = 600;  ///< As deep as a wreck is high.

    /// Makes room where somebody arrives in the middle of a match: wrecks, tombstones and rubble sink
    /// away.
    static void ClearPlace(const Level& level, float x);

    void OnStart() override;
    void OnStep() override;

private:
    float _way = 0;
};

}
