#pragma once

#include <string>

/// Where the game's typefaces lie: in the system's folder of fonts, or in the one that GALVORA_FONT_FOLDER names.
/// Each function throws, naming the folder that it has looked in, when a font is not there.
namespace engine::FontFiles {

std::string Rounded();
std::string Plain();
std::string Emoji();

/// For the start of a program, since the fonts are opened only when the first text is set.
void RequireAll();

} // namespace engine::FontFiles
