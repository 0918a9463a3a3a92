#pragma once

#include "engine/render/Pixels.h"

#include <array>
#include <filesystem>

/// An SVG file as pixels, and what it says about itself in the attributes of its root element:
///   data-pivot="x y"            point it turns around and is placed by; the middle when absent
///   data-slice="l t r b"        borders that keep their size when the drawing is stretched
///   data-repeat="true"          tiles endlessly, so it gets a page of its own
/// A drawing whose width is smaller than its viewBox is stored at that lower resolution.
struct Drawing {
    std::string name;
    std::array<double, 4> viewBox{};  // X, y, width, height in art units.
    std::array<double, 2> pivot{};
    std::array<double, 4> slice{};
    bool repeats = false;
    double density = 1;       // Pixels for one art unit.
    engine::Pixels pixels{};  // Premultiplied, without the empty margin.
    int trimX = 0;            // Where the visible part starts, in pixels.
    int trimY = 0;

    // Its place in the atlas.
    const Drawing* twin = nullptr;  // An earlier drawing that looks the same, whose place it shares.
    int page = 0;
    int x = 0;
    int y = 0;
};

/// Loads many drawings at once. What was drawn before, in any copy of the repository, comes out of a cache.
std::vector<Drawing> LoadDrawings(const std::vector<std::filesystem::path>& files, double pixelsPerUnit);
