/*
 * Changes layers and drawing order in a whole tree of objects, and draws such a tree a second time
 * elsewhere. The setters walk down from the given object and accept null, while Render takes the
 * drawables one by one and leaves their own transforms as they are.
 */
#include "foundation/extensions/SceneObjectExtension.h"

#include "engine/render/Drawable.h"
#include "engine/render/Painter.h"

namespace GameFlow {

void SceneObjectExtension::SetLayerRecursively(SceneObject* object, Layer layer) {
    if (!object)
        return;
    object->layer = layer;
    for (const auto& child : object->GetChildren())
        SetLayerRecursively(child.get(), layer);
}

void SceneObjectExtension::SetSortingLayerRecursively(SceneObject* object, Layer layer,
                                                      std::optional<int> order) {
    SetLayerRecursively(object, layer);
    if (object && order)
        for (Drawable* drawable : object->FindAllInChildren<Drawable>(Inactive::Include))
            drawable->order = *order;
}

void SceneObjectExtension::Render(const SceneObject& object, const engine::Brush& brush, Vec2 position,
                                  float rotation, Vec2 scale) {
    for (Drawable* drawable : object.FindAllInChildren<Drawable>()) {
        engine::Matrix own = drawable->GetTransform().GetShownWorldMatrix();
        // Takes the origin out of the matrix, so that only the distance to the object counts. With
        // the object at (10, 0), a drawable at (12, 0) and position (50, 50), it is drawn at (52,
        // 50).
        const Vec2 way = std::exchange(own.origin, {}) - object.transform.GetShownWorldMatrix().origin;
        const engine::Matrix place = engine::Matrix(position + way, rotation, scale) * own;
        const bool wasGrey = brush.painter.SetGrey(replaceShader.value_or(drawable->isGrey));
        drawable->Draw({brush.painter, brush.place * place, brush.tint});
        brush.painter.SetGrey(wasGrey);
    }
}

}
