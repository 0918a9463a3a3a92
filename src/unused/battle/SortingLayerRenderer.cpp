/*
 * Copies its two fields onto the owner on creation and again through the setters: the layer goes
 * to the owner itself, the order to each Drawable among its components.
 */
#include "unused/battle/SortingLayerRenderer.h"

#include "engine/render/Drawable.h"

namespace GameFlow {

COMPONENT(SortingLayerRenderer)

void SortingLayerRenderer::OnCreate() {
    SetSortingLayer(sortingLayerID);
    SetSortingOrder(sortingOrder);
}

void SortingLayerRenderer::SetSortingLayer(Layer layer) {
    sortingLayerID = layer;
    GetOwner().layer = layer;
}

void SortingLayerRenderer::SetSortingOrder(int order) {
    sortingOrder = order;
    // Drawables added later keep their own order until this runs again.
    for (const auto& component : GetOwner().GetComponents())
        if (auto* drawable = component->As<Drawable>())
            drawable->order = order;
}

}
