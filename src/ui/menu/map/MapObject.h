#pragma once

#include "engine/ui/Rectangle.h"
#include "foundation/GameFlow.h"

namespace GameFlow {

/// The base class of everything on the story map that has a position and a picture.
class MapObjectBase : public Component {
    FIELDS(MapObjectBase, Component)

public:
    virtual Rectangle& GetRectTransform() const = 0;
    virtual void SetImage(const std::string& drawing) = 0;
};

/// A picture on the story map.
class MapObject : public MapObjectBase {
    FIELDS(MapObject, MapObjectBase, rectTransform, image)

public:
    Ref<Rectangle> rectTransform;
    Ref<Sprite> image;

    Rectangle& GetRectTransform() const override { return *rectTransform; }
    void SetImage(const std::string& drawing) override { image->SetDrawing(drawing); }
};

}
