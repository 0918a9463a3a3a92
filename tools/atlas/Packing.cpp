/*
 * Arranges drawings on as few and small pages as a greedy search finds. Pack sorts them by their
 * longer side and fills page after page; FillSmallest tries page sizes, and Fill places the
 * drawings on one page of a given size. Fill keeps a list of free rectangles, from which Take
 * removes each place that is used. Positions are written straight into the drawings, so the last
 * call of Fill decides.
 */
#include "tools/atlas/Packing.h"

#include <algorithm>
#include <cstdio>
#include <limits>

namespace {

constexpr int LongestSide = 2048;

// Right and bottom are exclusive, so areas that merely share an edge don't touch.
struct Area {
    int left, top, right, bottom;

    bool Contains(const Area& other) const {
        return left <= other.left && top <= other.top && right >= other.right && bottom >= other.bottom;
    }
    bool Touches(const Area& other) const {
        return left < other.right && right > other.left && top < other.bottom && bottom > other.top;
    }
};

// Removes an area from the free areas of a page. These overlap: each one is as large as possible.
void Take(const Area& taken, std::vector<Area>& free) {
    std::vector<Area> parts;
    for (const Area& area : free) {
        if (!area.Touches(taken)) {
            parts.push_back(area);
            continue;
        }
        // Up to four strips remain around the taken area, each over the full length of the free
        // one. Taking 0,0 to 4,4 from 0,0 to 10,10 leaves 4,0 to 10,10 and 0,4 to 10,10, which
        // overlap in the corner.
        if (area.left < taken.left)
            parts.push_back({area.left, area.top, taken.left, area.bottom});
        if (area.right > taken.right)
            parts.push_back({taken.right, area.top, area.right, area.bottom});
        if (area.top < taken.top)
            parts.push_back({area.left, area.top, area.right, taken.top});
        if (area.bottom > taken.bottom)
            parts.push_back({area.left, taken.bottom, area.right, area.bottom});
    }
    free.clear();
    for (auto part = parts.begin(); part != parts.end(); ++part) {
        const auto contains = [&](const Area& other) { return other.Contains(*part); };
        // Parts inside another part are dropped, or the list would keep growing. Comparing with
        // the kept parts and the later ones means that of several equal parts exactly one
        // survives, the last.
        const bool isNeeded =
            std::none_of(free.begin(), free.end(), contains) && std::none_of(part + 1, parts.end(), contains);
        if (isNeeded)
            free.push_back(*part);
    }
}

// Places each drawing where the remaining gap is narrowest. Returns the drawings for which there is no room.
std::vector<Drawing*> Fill(const std::vector<Drawing*>& drawings, int width, int height) {
    // The page's left and top edges get their gap here, while each drawing brings one at its right
    // and bottom. So there is a gap on every side.
    std::vector<Area> free{{Gap, Gap, width, height}};
    std::vector<Drawing*> left;
    for (Drawing* drawing : drawings) {
        const int neededWidth = drawing->pixels.width + Gap;
        const int neededHeight = drawing->pixels.height + Gap;
        const Area* best = nullptr;
        int narrowest = std::numeric_limits<int>::max();
        for (const Area& area : free) {
            const int across = area.right - area.left - neededWidth;
            const int down = area.bottom - area.top - neededHeight;
            // A gap of 0 is a perfect fit. On a tie the earlier area wins, so the result is
            // repeatable.
            if (std::min(across, down) >= 0 && std::min(across, down) < narrowest) {
                narrowest = std::min(across, down);
                best = &area;
            }
        }
        if (!best) {
            left.push_back(drawing);
            continue;
        }
        // The position has to be copied before Take, which rebuilds the list that "best" points
        // into.
        drawing->x = best->left;
        drawing->y = best->top;
        Take({drawing->x, drawing->y, drawing->x + neededWidth, drawing->y + neededHeight}, free);
    }
    return left;
}

// Fills the smallest page on which all drawings fit, or else the largest page, and returns the rest.
std::vector<Drawing*> FillSmallest(const std::vector<Drawing*>& drawings) {
    // The sum of all areas with their gaps is a lower limit for the page, even if nothing were
    // wasted.
    int needed = 0;
    for (const Drawing* drawing : drawings)
        needed += (drawing->pixels.width + Gap) * (drawing->pixels.height + Gap);
    int smallest = std::numeric_limits<int>::max();
    int bestWidth = LongestSide;
    int bestHeight = LongestSide;
    // The height starts near that limit: for 10000 pixels and a width of 64, 10000 / 64 is 156,
    // rounded down to 144. It grows only while the page would be smaller than the best so far.
    for (int width = 32; width <= LongestSide; width += 32)
        for (int height = needed / width / 16 * 16; height <= LongestSide && width * height < smallest;
             height += 16)
            if (Fill(drawings, width, height).empty()) {
                smallest = width * height;
                bestWidth = width;
                bestHeight = height;
            }
    // The trials have overwritten the positions, so the best size is filled once more.
    return Fill(drawings, bestWidth, bestHeight);
}

}

int Pack(std::vector<Drawing*> drawings) {
    // Large drawings go first, as small ones still fit into the gaps. The stable sort keeps the
    // caller's order among equal sizes.
    std::ranges::stable_sort(drawings, std::greater(), [](const Drawing* drawing) {
        return std::max(drawing->pixels.width, drawing->pixels.height);
    });
    int page = 0;
    for (; !drawings.empty(); ++page) {
        // Drawings that don't fit get a higher page number in the next round.
        for (Drawing* drawing : drawings)
            drawing->page = page;
        const std::vector<Drawing*> left = FillSmallest(drawings);
        // If not even one drawing was placed, the loop would never end. The message names the one
        // with the longest side.
        if (left.size() == drawings.size()) {
            std::fprintf(stderr, "%s is larger than a page\n", left.front()->name.c_str());
            std::exit(1);
        }
        drawings = left;
    }
    return page;
}
