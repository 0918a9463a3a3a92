#pragma once

#include "foundation/GameFlow.h"
#include "progress/MapTypes.h"
#include "ui/menu/map/animations/CompositeAnimation.h"

namespace GameFlow {

/// The clouds of one size on the story map.
struct CloudsRefs {
    FIELDS(CloudsRefs, void, size, clouds)

    CloudSize size = CloudSize::None;
    std::vector<Ref<SceneObject>> clouds;
};

/// The clouds over a land that the player has not reached.
class CloudsView : public Component {
    FIELDS(CloudsView, Component, cloudsRefs)

public:
    std::vector<CloudsRefs> cloudsRefs;

    void SetColorPreset(const CloudsColorPreset& preset);
};

}
