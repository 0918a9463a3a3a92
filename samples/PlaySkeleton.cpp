#include "engine/render/Camera.h"
#include "samples/Sample.h"

namespace samples {

// Every three seconds, a tank shoots three times and then returns to its idle animation.
static const Sample sample("Play a skeleton", [](SceneObject& stage) {
    stage.Add<Camera>();
    SceneObject& tank = stage.AddChild("Tank");
    tank.transform.SetPosition({0, -200});
    SkeletonAnimation& animation = tank.Add<SkeletonAnimation>();
    animation.SetSkeleton("dumpling");
    animation.Every(3, [&animation] {
        Skeleton& skeleton = animation.GetSkeleton();
        skeleton.Play("shot");
        skeleton.Queue("shot");
        skeleton.Queue("shot");
        skeleton.Queue("idle", {.loop = true});
    });
});

}
