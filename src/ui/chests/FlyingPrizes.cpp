/*
 * Sends copies of a prize along a curved path to the goal. Fly staggers their starts, and a copy
 * destroys itself on arrival.
 */
#include "ui/chests/FlyingPrizes.h"

#include "foundation/tweens/MoveObject.h"

namespace GameFlow {

COMPONENT(FlyingPrizes)

void FlyingPrizes::Fly() {
    for (int i = 0; i < count; ++i)
        Run(After(
            double(pause) * i, [this] { FlyOne(); }));
}

SceneObject& FlyingPrizes::FlyOne(const std::function<void()>& callback) {
    SceneObject& flying = Instantiate(*prize, GetOwner());
    const Vec2 end =
        GetTransform().GetWorldMatrix().GetInverse() * goal->transform.GetWorldPosition().GetFlat();
    // The factor 4 * share * (1 - share) is 0 at both ends and 1 at share 0.5, so halfway the copy
    // is at end / 2 + arc.
    const auto move = [&flying, end, arc = arc](float share) {
        MoveObject(flying, Vec3::From(end * share + arc * (4 * share * (1 - share))));
    };
    Tween(flying)
        .Value(0.0f, 1, Duration(seconds), move)
        .Ease(InQuad)
        .With()
        .Turn(360, Duration(seconds))
        .Then([&flying, callback] {
            flying.Destroy();
            if (callback)
                callback();
        });
    return flying;
}

}
