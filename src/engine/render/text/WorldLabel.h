#pragma once

#include "engine/render/flat/WorldFlat.h"
#include "engine/render/text/Lettering.h"

namespace engine {

/// A text in the world, in a box centred on its node. It is measured like a menu's label, a hundred units to the node's
/// one, so a font size of 100 makes letters of about a metre.
class WorldLabel : public WorldFlat, public Lettering {
public:
    static void Describe(Type<WorldLabel>& type);

    void Draw(DrawList& list, const Ink& ink) override;

private:
    /// In the node's units.
    Vec2 _size{10, 2};
};

} // namespace engine
