#pragma once

#include "engine/ui/Rectangle.h"
#include "foundation/GameFlow.h"

namespace GameFlow {

/// A picture with a place on the story map.
class MapObject : public Component {
    FIELDS(MapObject, Component, rectTransform, image)

public:
    Ref<Rectangle> rectTransform;
    Ref<Sprite> image;

    virtual Rectangle& GetRectTransform() const { return *rectTransform; }
    virtual void SetImage(const std::string& drawing);
};

}
