/*
 * Turns SVG files into trimmed pixel images for the atlas. LoadDrawings shares the files out among
 * threads; for each file, Load reads the layout attributes from the SVG's text, works out the size
 * in pixels, and gets the image from the cache or from librsvg. The empty margin is then cut off
 * unless the drawing repeats. The threads share only the counter of the next file and the cache
 * folder, which has to exist before they start.
 */
#include "tools/atlas/Drawing.h"

#include "engine/render/PackedPixels.h"

#include <librsvg/rsvg.h>

#include <algorithm>
#include <atomic>
#include <cmath>
#include <cstring>
#include <filesystem>
#include <fstream>
#include <iterator>
#include <memory>
#include <sstream>
#include <thread>
#include <unistd.h>

namespace fs = std::filesystem;
using engine::Pixels;

namespace {

std::string ReadText(const fs::path& file) {
    std::ifstream stream(file);
    return {std::istreambuf_iterator<char>(stream), {}};
}

// Reads the numbers of an attribute such as name="1 2 3", and changes nothing if there is none.
template<std::size_t Count>
void ReadNumbers(const std::string& svg, const std::string& name, std::array<double, Count>& numbers) {
    // This is a plain text search, so the first match in the file counts, whichever element it
    // belongs to.
    const std::string start = name + "=\"";
    const std::size_t found = svg.find(start);
    if (found == std::string::npos)
        return;
    // The text isn't cut at the closing quote, because reading a number stops there anyway.
    std::istringstream text(svg.substr(found + start.size()));
    for (double& number : numbers)
        text >> number;
}

Pixels Render(const fs::path& file, int width, int height) {
    const std::unique_ptr<RsvgHandle, void (*)(gpointer)> svg(
        rsvg_handle_new_from_file(file.c_str(), nullptr), g_object_unref);
    const std::unique_ptr<cairo_surface_t, void (*)(cairo_surface_t*)> surface(
        cairo_image_surface_create(CAIRO_FORMAT_ARGB32, width, height), cairo_surface_destroy);
    const std::unique_ptr<cairo_t, void (*)(cairo_t*)> cairo(cairo_create(surface.get()), cairo_destroy);
    const RsvgRectangle viewport{0, 0, double(width), double(height)};
    rsvg_handle_render_document(svg.get(), cairo.get(), &viewport, nullptr);
    // Cairo may hold back drawing operations, so it must finish them before the pixels are read
    // directly.
    cairo_surface_flush(surface.get());

    Pixels pixels{width, height, std::vector<std::uint8_t>(std::size_t(width) * height * 4)};
    const unsigned char* source = cairo_image_surface_get_data(surface.get());
    const int stride = cairo_image_surface_get_stride(surface.get());
    // Cairo may pad its rows, so they are copied one by one: the stride steps through the source,
    // the plain width through the target.
    for (int y = 0; y < height; ++y)
        std::memcpy(&pixels.data[std::size_t(y) * width * 4], source + std::size_t(y) * stride, width * 4);
    // Cairo stores a pixel as one 32-bit word, which on a little-endian machine means the bytes
    // blue, green, red, alpha. Swapping the first and third gives RGBA; the colours stay
    // premultiplied.
    for (std::size_t i = 0; i < pixels.data.size(); i += 4)
        std::swap(pixels.data[i], pixels.data[i + 2]);
    return pixels;
}

fs::path FindCache() {
    const char* cache = std::getenv("XDG_CACHE_HOME");
    const char* home = std::getenv("HOME");
    // A relative XDG_CACHE_HOME is ignored, as the XDG standard demands. Without a HOME, the cache
    // goes below /tmp.
    const fs::path base =
        cache && *cache == '/' ? fs::path(cache) : fs::path(home && *home ? home : "/tmp") / ".cache";
    return base / "tanks-for-tea" / "drawings";
}

// The name contains all that determines the pixels: the SVG text, the size and the renderer's version.
std::string NameInCache(const std::string& svg, int width, int height) {
    // This is the 64-bit FNV-1a hash. It relies on unsigned overflow wrapping around, and on
    // unsigned letters, as negative ones would change the upper bits too.
    std::uint64_t hash = 14695981039346656037u;
    for (const unsigned char letter : svg)
        hash = (hash ^ letter) * 1099511628211u;
    // 16 hex digits, four numbers of at most 11 characters and four separators make 64, so the
    // name always fits.
    char name[80];
    std::snprintf(name, sizeof name, "%016llx-%dx%d-%d.%d", static_cast<unsigned long long>(hash), width,
                  height, LIBRSVG_MAJOR_VERSION, LIBRSVG_MINOR_VERSION);
    return name;
}

// Several builds may write to the cache at once, so a file gets its final name only when it is complete.
Pixels RenderOnce(const fs::path& file, const std::string& svg, int width, int height) {
    const fs::path cached = FindCache() / NameInCache(svg, width, height);
    Pixels pixels = engine::ReadPacked(cached);
    // Empty pixels mean that the cache has no usable file. If writing or renaming fails, the
    // drawing is still returned, and is just rendered again next time.
    if (pixels.data.empty()) {
        pixels = Render(file, width, height);
        // The process id keeps builds that run at the same time from writing to the same
        // unfinished file.
        const fs::path unfinished = cached.string() + "." + std::to_string(getpid());
        std::error_code error;
        if (engine::WritePacked(pixels, unfinished))
            fs::rename(unfinished, cached, error);
    }
    return pixels;
}

// Cuts away the empty margin and remembers how much was cut.
void Trim(Drawing& drawing) {
    const Pixels& whole = drawing.pixels;
    const auto* pixel = reinterpret_cast<const std::uint32_t*>(whole.data.data());
    // The right and bottom edges are exclusive. If columns 3 to 5 are visible, left is 3, right is
    // 6 and the width is 3. The start values are reversed, so that any visible pixel replaces
    // them.
    int left = whole.width, top = whole.height, right = 0, bottom = 0;
    for (int y = 0; y < whole.height; ++y) {
        for (int x = 0; x < whole.width; ++x) {
            // With premultiplied colours, a fully transparent pixel is zero in all four bytes.
            if (*pixel++ != 0) {
                left = std::min(left, x);
                right = std::max(right, x + 1);
                top = std::min(top, y);
                bottom = std::max(bottom, y + 1);
            }
        }
    }
    // Nothing is visible, so the drawing keeps its full size and a trim of 0.
    if (right <= left)
        return;
    Pixels visible{right - left, bottom - top, {}};
    for (int y = top; y < bottom; ++y) {
        const auto row = whole.data.begin() + (std::ptrdiff_t(y) * whole.width + left) * 4;
        visible.data.insert(visible.data.end(), row, row + visible.width * 4);
    }
    drawing.trimX = left;
    drawing.trimY = top;
    // This must come last, since "whole" refers to these same pixels.
    drawing.pixels = std::move(visible);
}

Drawing Load(const fs::path& file, double pixelsPerUnit) {
    const std::string svg = ReadText(file);
    Drawing drawing;
    drawing.name = file.stem();
    ReadNumbers(svg, "viewBox", drawing.viewBox);
    const auto [left, top, width, height] = drawing.viewBox;
    // The middle is set first, because ReadNumbers leaves it alone if there is no data-pivot.
    drawing.pivot = {left + width / 2, top + height / 2};
    ReadNumbers(svg, "data-pivot", drawing.pivot);
    ReadNumbers(svg, "data-slice", drawing.slice);
    drawing.repeats = svg.find("data-repeat") != std::string::npos;
    // Without a width attribute the density is simply pixelsPerUnit. With a viewBox 200 wide, a
    // width of 100 and 2 pixels per unit, it is 2 * 100 / 200 = 1, so the image is 200 pixels wide
    // instead of 400. The space before "width" keeps stroke-width from matching.
    std::array<double, 1> storedWidth{width};
    ReadNumbers(svg, " width", storedWidth);
    drawing.density = pixelsPerUnit * storedWidth[0] / width;
    drawing.pixels = RenderOnce(file, svg, int(std::ceil(width * drawing.density)),
                                int(std::ceil(height * drawing.density)));
    // The margin of a repeated drawing is part of its pattern, so cutting it would move the copies
    // closer together.
    if (!drawing.repeats)
        Trim(drawing);
    return drawing;
}

}

std::vector<Drawing> LoadDrawings(const std::vector<fs::path>& files, double pixelsPerUnit) {
    std::error_code error;
    fs::create_directories(FindCache(), error);
    // The vector has its full size from the start, so each thread writes to its own elements
    // without a lock, and the results keep the order of the files.
    std::vector<Drawing> drawings(files.size());
    std::atomic<std::size_t> next = 0;
    const auto load = [&] {
        // The atomic counter gives each index to just one thread, and a thread that finishes early
        // takes more files.
        for (std::size_t i = next++; i < files.size(); i = next++)
            drawings[i] = Load(files[i], pixelsPerUnit);
    };
    std::vector<std::thread> helpers;
    for (unsigned i = 0; i < std::min(3u, std::thread::hardware_concurrency()); ++i)
        helpers.emplace_back(load);
    // The threads use local variables of this function, so they must end before it returns.
    for (std::thread& helper : helpers)
        helper.join();
    return drawings;
}
