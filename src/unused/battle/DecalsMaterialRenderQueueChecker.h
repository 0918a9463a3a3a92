#pragma once

#include "engine/render/DrawingName.h"
#include "foundation/GameFlow.h"

namespace GameFlow {

struct DecalMaterialInfo {
    FIELDS(DecalMaterialInfo, void, material, renderQueue)

    DrawingName material;  ///< The drawing of a mark.
    int renderQueue = 0;   ///< Marks with a higher number lie above others.
};

/// Decides which marks of weapons lie above others. Belongs in the template on which all marks are based.
class DecalsMaterialRenderQueueChecker : public Component {
    FIELDS(DecalsMaterialRenderQueueChecker, Component, decalsInfos)

public:
    std::vector<DecalMaterialInfo> decalsInfos;

    void OnStart() override;
};

}
