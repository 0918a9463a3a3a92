#pragma once

#include "engine/animation/Skeleton.h"
#include "engine/render/Drawable.h"

#include <optional>

namespace engine {

struct Drawing;

/// Shows a skeleton and plays its animations, which begin again when it is switched on. In an area it stands
/// in the middle of the lower edge.
class SkeletonAnimation : public Drawable {
    FIELDS(SkeletonAnimation, Drawable, _skeleton, _animation, speed)

public:
    float speed = 1;  ///< 0 stands still.

    /// Everything a skeleton can do, such as GetSkeleton().Play("shot").
    Skeleton& GetSkeleton() {
        EnsureCreated();
        return *_body;
    }

    /// False as long as nobody has said which one to show.
    bool HasSkeleton() const { return _body.has_value(); }

    /// Turns into another skeleton, whose animations of the same names go on from where they are.
    void SetSkeleton(const std::string& name);

    Event<const Notice&> OnNotice;

    void OnCreate() override;
    void OnEnable() override;
    void OnAnimate() override;
    void Draw(const Brush& brush) override;
    void Fill(const Rect& area) override { _foot = {area.GetCenter().x, area.y}; }

private:
    std::string _skeleton;
    std::string _animation = "idle";  // Plays from the start, again and again.
    std::optional<Skeleton> _body;
    std::vector<const Drawing*> _drawings;
    Vec2 _foot;
};

}
