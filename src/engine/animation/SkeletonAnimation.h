#pragma once

#include "engine/animation/Skeleton.h"
#include "engine/render/Drawable.h"

#include <optional>

namespace engine {

struct Drawing;

/// Shows a skeleton and plays its animations, which start again when the component is enabled. If the object
/// has a Rectangle, the skeleton stands in the middle of its lower edge.
class SkeletonAnimation : public Drawable {
    FIELDS(SkeletonAnimation, Drawable, _skeleton, _animation, speed)

public:
    float speed = 1;  ///< Factor for the speed of animations; 0 stops them.

    /// To play animations or find bones. The template or SetSkeleton must have named a skeleton.
    Skeleton& GetSkeleton() {
        EnsureCreated();
        return *_body;
    }

    /// False until OnCreate or SetSkeleton has found a skeleton.
    bool HasSkeleton() const { return _body.has_value(); }

    /// Like Skeleton::SetData. If there is no such skeleton, logs an error and keeps the old one.
    void SetSkeleton(const std::string& name);

    Event<const Notice&> OnNotice;

    void OnCreate() override;
    void OnEnable() override;
    void OnAnimate() override;
    void Draw(const Brush& brush) override;
    void Fill(const Rect& area) override { _foot = {area.GetCenter().x, area.y}; }

private:
    std::string _skeleton;
    std::string _animation = "idle";  // Plays in a loop from the start on.
    std::optional<Skeleton> _body;
    std::vector<const Drawing*> _drawings;
    Vec2 _foot;
};

}
