#pragma once

#include "game/Game.h"

namespace game {

/// Colours by key.
class IColorLibrary : public virtual Object {
public:
    virtual Color GetAssociatedColor(const std::string& key) const = 0;
};

struct ColorLibraryNode {
    static void Describe(Type<ColorLibraryNode>& type);

    std::string key;
    Color color;
};

/// Colours from a settings file, with one for the keys that it lacks.
class ColorLibrary : public IColorLibrary {
public:
    static void Describe(Type<ColorLibrary>& type);

    Color GetAssociatedColor(const std::string& key) const override;

    Color defaultColor;
    Array<ColorLibraryNode> colors;
};

} // namespace game
