/*
 * Undoes changes of scale: OnCreate remembers the scales, and OnAfterFrame compares them with the
 * current ones and resets what differs. Without a drawing, only the object itself and the list are
 * handled.
 */
#include "legacy/toolkit/effects/ForceScaler.h"

#include "engine/core/Log.h"
#include "foundation/extensions/StringExtension.h"
#include "foundation/extensions/VectorExtension.h"

namespace GameFlow {

COMPONENT(ForceScaler)

namespace {

bool Differs(const Vec3& a, const Vec3& b) {
    return !VectorExtension::CompareTo(a, b, 1e-5f);
}

}

Vec3 ForceScaler::GetMeshRendererSize() const {
    return _meshRenderer ? _meshRenderer->GetTransform().GetWorldScale() : Vec3();
}

void ForceScaler::OnCreate() {
    _defaultMeshRendererBounds = GetMeshRendererSize();
    _defaultTransformScale = GetTransform().GetScale();
}

void ForceScaler::OnAfterFrame() {
    // The world scale also depends on the parents, so a change of theirs leads here as well.
    if (_meshRenderer && Differs(GetMeshRendererSize(), _defaultMeshRendererBounds))
        _meshRenderer->GetTransform().SetScale({1, 1, 1});
    if (Differs(GetTransform().GetScale(), _defaultTransformScale)) {
        // Logged before the reset, so that the message shows the scale that was found.
        const Vec3& scale = GetTransform().GetScale();
        Log::Info("[Force scaler] Local scale for " +
                  (_meshRenderer ? _meshRenderer->GetOwner() : GetOwner()).name + " was (" +
                  StringExtension::FormatNumber(scale.x) + ", " + StringExtension::FormatNumber(scale.y) +
                  ", " + StringExtension::FormatNumber(scale.z) + ")");
        GetTransform().SetScale(_defaultTransformScale);
    }
    // These are set without a comparison, whatever their scale was at the start.
    for (const auto& object : toOneScale)
        if (object)
            object->transform.SetScale({1, 1, 1});
}

}
