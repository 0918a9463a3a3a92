#pragma once

#include "engine/physics/Contact.h"
#include "foundation/GameFlow.h"

namespace GameFlow {

/// A piece of a hill that a blast has undercut. It rolls about, and most crumble on the ground.
class Stone : public Component, public ContactListener {
    FIELDS(Stone, Component, decomposeEffectTemplate, tankPushStone)

public:
    Template<SceneObject> decomposeEffectTemplate;
    float tankPushStone = 1100;  ///< How hard a driving tank kicks it.

    bool WasForced = false;     ///< Blasts push a stone only once.
    bool IsStartStone = false;  ///< It stays on the ground.

    void OnContactBegin(const Contact& contact) override;

private:
    void Decompose();
};

}
