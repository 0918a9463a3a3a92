/*
 * Copies the place of a bone to the transform of its own scene object, looking up the parent's
 * skeleton and the bone anew at each call.
 */
#include "engine/animation/BoneFollower.h"

#include "engine/animation/SkeletonAnimation.h"
#include "engine/core/Log.h"

namespace engine {

COMPONENT(BoneFollower)

void BoneFollower::OnAfterFrame() {
    const SceneObject* parent = GetOwner().GetParent();
    SkeletonAnimation* animation = parent ? parent->Find<SkeletonAnimation>() : nullptr;
    if (!animation || !animation->HasSkeleton())
        return;
    Skeleton& skeleton = animation->GetSkeleton();
    const Bone* found = skeleton.GetData().FindBone(bone);
    if (!found) {
        Log::Error("the skeleton " + skeleton.GetData().name + " has no bone " + bone);
        // Stops the component, so that the error isn't logged again in each frame.
        SetEnabled(false);
        return;
    }
    // The y axis of drawings points down, so rotations of bones have the opposite sign.
    const Matrix& place = skeleton.GetPlace(*found);
    const float turn = place.right.GetAngle();
    const float width = place.right.GetLength();
    // Dividing the determinant by the width keeps the sign of a mirrored bone: 6 / 2 gives 3, and
    // -6 / 2 gives -3.
    const float height = width == 0 ? 0 : place.GetDeterminant() / width;
    auto& transform = GetOwner().transform;
    transform.SetPosition({place.origin.x, -place.origin.y, transform.GetPosition().z});
    transform.SetRotation(-turn);
    transform.SetScale({width, height, 1});
}

}
