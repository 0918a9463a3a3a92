#pragma once

#include "engine/render/Sprite.h"
#include "foundation/tweens/Tweener.h"

namespace GameFlow {

/// Changes the scale of a picture on another object.
class TweenSpriteScale : public Tweener {
    FIELDS(TweenSpriteScale, Tweener, sprite, beginScale, endScale)

public:
    Ref<Sprite> sprite;
    Vec2 beginScale = {1, 1};
    Vec2 endScale = {1, 1};

protected:
    void TweenUpdateRuntime(float factor, bool isFinished) override;
};

}
