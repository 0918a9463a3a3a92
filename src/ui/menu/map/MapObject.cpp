#include "ui/menu/map/MapObject.h"

namespace GameFlow {

COMPONENT(MapObject)

void MapObject::SetImage(const std::string& drawing) {
    image->SetDrawing(drawing);
}

}
