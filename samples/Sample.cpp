/*
 * Collects all samples in one list.
 */
#include "samples/Sample.h"

#include <algorithm>

namespace samples {

Sample::Sample(std::string title, Start start) : title(std::move(title)), start(start) {
    GetAll().push_back(*this);
    std::ranges::sort(GetAll(), {}, &Sample::title);
}

std::vector<Sample>& Sample::GetAll() {
    // Created on first use, so static samples in other files can register in any order.
    static std::vector<Sample> all;
    return all;
}

}
