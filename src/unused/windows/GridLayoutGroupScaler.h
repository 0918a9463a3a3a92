#pragma once

#include "engine/ui/Grid.h"
#include "foundation/GameFlow.h"

namespace GameFlow {

/// Gives the cells of a grid the size with which they fill the screen between its margins.
class GridLayoutGroupScaler : public Component {
    FIELDS(GridLayoutGroupScaler, Component, grid, cellsCount, leftIndent, rightIndent, topIndent,
           bottomIndent)

public:
    Ref<Grid> grid;
    int cellsCount = 0;

    // Shares of the width or height of the screen.
    float leftIndent = 0;
    float rightIndent = 0;
    float topIndent = 0;
    float bottomIndent = 0;

    void RescaleGrid(int cellsCount);

    void OnStart() override { RescaleGrid(cellsCount); }
};

}
