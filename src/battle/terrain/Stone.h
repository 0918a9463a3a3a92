#pragma once

#include "engine/physics/Contact.h"
#include "foundation/GameFlow.h"

namespace GameFlow {

/// A stone from a hill that an explosion has undercut. Most stones crumble when they touch the ground.
class Stone : public Component, public ContactListener {
    FIELDS(Stone, Component, decomposeEffectTemplate, tankPushStone)

public:
    Template<SceneObject> decomposeEffectTemplate;
    float tankPushStone = 1100;  ///< Strength of the kick that a driving tank gives the stone.

    bool WasForced = false;     ///< Whether there was an explosion. Only the first one can push the stone.
    bool IsStartStone = false;  ///< If true, the stone stays on the ground instead of crumbling.

    void OnContactBegin(const Contact& contact) override;

private:
    void Decompose();
};

}
