#pragma once

#include "foundation/pool/SingleTemplatePool.h"
#include "ui/menu/map/ChunkView.h"

namespace GameFlow {

/// Pools that keep the parts of the story map, so that they needn't be created each time the map is shown.
class ChunkPool : public SingleTemplatePool<ChunkView> {
    FIELDS(ChunkPool, Component, parent, templateObject)
};

class LevelButtonPool : public SingleTemplatePool<LevelMarker> {
    FIELDS(LevelButtonPool, Component, parent, templateObject)
};

class MapObjectPool : public SingleTemplatePool<MapObject> {
    FIELDS(MapObjectPool, Component, parent, templateObject)
};

class PathViewPool : public SingleTemplatePool<PathView> {
    FIELDS(PathViewPool, Component, parent, templateObject)
};

}
