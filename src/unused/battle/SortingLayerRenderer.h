#pragma once

#include "foundation/GameFlow.h"

namespace GameFlow {

/// Sets the layer and the order of all drawings on its object, whatever their own fields say.
class SortingLayerRenderer : public Component {
    FIELDS(SortingLayerRenderer, Component, sortingLayerID, sortingOrder)

public:
    Layer sortingLayerID;
    int sortingOrder = 0;  ///< The order of the drawings within the layer.

    void SetSortingLayer(Layer layer);
    void SetSortingOrder(int order);

    void OnCreate() override;
};

}
