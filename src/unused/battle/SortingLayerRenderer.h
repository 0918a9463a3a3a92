#pragma once

#include "foundation/GameFlow.h"

namespace GameFlow {

/// Says before what the drawings of its object lie, whatever they say themselves.
class SortingLayerRenderer : public Component {
    FIELDS(SortingLayerRenderer, Component, sortingLayerID, sortingOrder)

public:
    Layer sortingLayerID;
    int sortingOrder = 0;  ///< Within the layer.

    void SetSortingLayer(Layer layer);
    void SetSortingOrder(int order);

    void OnCreate() override;
};

}
