#pragma once

#include "engine/core/Content.h"
#include "engine/render/models/Scope.h"
#include "engine/render/models/Solid.h"

namespace engine::models {

using Palette = std::map<std::string, Vec4, std::less<>>;

/// Reads `#rgb`, `#rrggbb`, `#rrggbbaa` or a palette name; each `+` after it is lighter and each `-` darker.
Vec4 ParseModelColor(std::string_view word, const Palette& palette);

/// One element of a model file, with its attributes worked out in a scope. A bad value throws `invalid_argument`.
class Element {
public:
    Element(const XmlElement& node, const Scope& scope, const Palette& palette)
        : _node(node), _scope(scope), _palette(palette) {}

    std::string_view Tag() const { return _node.tag; }
    bool Has(const char* attribute) const { return _node.Find(attribute) != nullptr; }

    bool IsOneWord(const char* attribute) const { return WordsOf(attribute).size() == 1; }
    std::string Word(const char* attribute, std::string fallback = {}) const;
    bool Flag(const char* attribute) const;
    std::vector<float> Numbers(const char* attribute) const;
    float Number(const char* attribute, float fallback) const;
    int Count(const char* attribute, int fallback, int least = 1) const;

    /// One number stands for all of the vector's.
    Vec2 Pair(const char* attribute, Vec2 fallback) const;
    Vec3 Triple(const char* attribute, Vec3 fallback) const;

    /// Points are separated by commas. One of two numbers is (x, z) on the ground.
    std::vector<Vec3> Points(const char* attribute) const;

    std::vector<Vec4> Colors(const char* attribute) const;
    std::optional<Vec4> OptionalColor(const char* attribute) const;

private:
    Words WordsOf(const char* attribute) const { return _scope.Expand(_node.GetOr(attribute)); }
    float ToNumber(const std::string& word, const char* attribute) const;
    [[noreturn]] void Refuse(const char* attribute, std::string_view expectation) const;

    const XmlElement& _node;
    const Scope& _scope;
    const Palette& _palette;
};

} // namespace engine::models
