#pragma once

#include "engine/render/Pixels.h"

#include <array>
#include <filesystem>

/// An SVG file as pixels, with the attributes of its root element:
///   data-pivot="x y"        the point that is placed, and around which the drawing turns; else the middle
///   data-slice="l t r b"    the borders that keep their size when the drawing is stretched
///   data-repeat="true"      the drawing is repeated side by side, so it gets a page of its own
/// A drawing whose width is smaller than that of its viewBox is stored at that lower resolution.
struct Drawing {
    std::string name;
    std::array<double, 4> viewBox{};  // The area of the drawing: x, y, width and height in units.
    std::array<double, 2> pivot{};
    std::array<double, 4> slice{};
    bool repeats = false;
    double density = 1;       // Pixels for one unit of the drawing.
    engine::Pixels pixels{};  // The premultiplied pixels, without the empty margin.
    int trimX = 0;            // Where the visible part starts in the whole drawing, in pixels.
    int trimY = 0;

    // An earlier drawing with the same pixels, which shares its position in the atlas, or null.
    const Drawing* twin = nullptr;
    // The position in the atlas: the index of the page, and pixels from its upper left corner.
    int page = 0;
    int x = 0;
    int y = 0;
};

/// Loads drawings in several threads. Drawings that any checkout has rendered before come from a cache.
std::vector<Drawing> LoadDrawings(const std::vector<std::filesystem::path>& files, double pixelsPerUnit);
