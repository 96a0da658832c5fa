#pragma once

#include "engine/render/text/TextBlock.h"

#include <climits>

namespace engine {

class DrawList;
struct Ink;

/// How a text is coloured. Lengths are in ems, so they shrink with the text.
struct TextLook {
    /// At most 0.2.
    float outline = 0;
    Color outlineColor = Color::Rgb(0x3B2F4A);
    /// How far a copy of the outlined letters lies below them, which makes them stand out like the buttons' lips.
    float shadow = 0;
    /// Fattens every stroke.
    float weight = 0.012f;
    int visibleCharacters = INT_MAX;
};

/// Draws a text in a box. The ink's colour is that of the letters that no tag colours.
void DrawText(DrawList& list, TextBlock& text, const Rect& box, const TextLook& look, const Ink& ink);

} // namespace engine
