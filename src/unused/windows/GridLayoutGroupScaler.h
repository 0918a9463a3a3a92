#pragma once

#include "engine/ui/Grid.h"
#include "foundation/GameFlow.h"

namespace GameFlow {

/// Sets the size of a grid's cells so that they fill the screen between the margins.
class GridLayoutGroupScaler : public Component {
    FIELDS(GridLayoutGroupScaler, Component, grid, cellsCount, leftIndent, rightIndent, topIndent,
           bottomIndent)

public:
    Ref<Grid> grid;
    int cellsCount = 0;  ///< The number of all cells. Must be a multiple of the grid's columns.

    // Margins as shares of the screen's width or height.
    float leftIndent = 0;
    float rightIndent = 0;
    float topIndent = 0;
    float bottomIndent = 0;

    void RescaleGrid(int cellsCount);

    void OnStart() override { RescaleGrid(cellsCount); }
};

}
