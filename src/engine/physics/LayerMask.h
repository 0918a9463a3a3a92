/*
 * Holds a set of layers as bits of one integer, so that a query can test a collider's layer with a
 * single mask.
 */
#pragma once

#include "engine/core/Layer.h"

#include <cstdint>
#include <initializer_list>

namespace engine {

/// A set of layers. Contains all layers if it is created without names.
class LayerMask {
public:
    LayerMask() = default;
    LayerMask(std::initializer_list<std::string_view> names) : _bits(0) {
        for (const std::string_view name : names)
            Add(Layer(name));
    }
    static LayerMask Nothing() {
        LayerMask none;
        none._bits = 0;
        return none;
    }

    void Add(Layer layer) { _bits |= Bit(layer); }
    bool Has(Layer layer) const { return _bits & Bit(layer); }

private:
    // The remainder keeps the shift below 64, since a wider one is undefined.
    static std::uint64_t Bit(Layer layer) { return std::uint64_t(1) << (layer.GetIndex() % 64); }

    std::uint64_t _bits = ~std::uint64_t(0);
};

}
