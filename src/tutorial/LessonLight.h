#pragma once

#include "foundation/GameFlow.h"

namespace GameFlow {

/// Shines behind the control that the player needs now.
class LessonLight : public Component {
    FIELDS(LessonLight, Component)

public:
    /// As large as suits it. It has to hang below an object that the control lies on.
    void ShineBehind(SceneObject& control);

    void OnAfterFrame() override;

private:
    Ref<SceneObject> _control;
};

}
