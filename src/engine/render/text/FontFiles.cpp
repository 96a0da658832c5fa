/*
 * Builds the path of each typeface below one folder and throws if no file is there.
 */
#include "engine/render/text/FontFiles.h"

#include "engine/core/Error.h"

#include <filesystem>

namespace engine::FontFiles {
namespace {

constexpr const char* SystemFolder = "/usr/share/fonts/truetype";

std::string Find(const char* name) {
    // The variable replaces the system's folder altogether: a font that is missing there is not
    // looked for in the other one. The subfolders in the names below are expected in either.
    const char* chosenFolder = std::getenv("GALVORA_FONT_FOLDER");
    const std::filesystem::path file = std::filesystem::path(chosenFolder ? chosenFolder : SystemFolder) / name;
    if (!std::filesystem::exists(file)) {
        throw Error("There is no font {} in the folder {}", file.filename().string(), file.parent_path().string());
    }
    return file;
}

} // namespace

std::string Rounded() {
    return Find("quicksand/Quicksand-Bold.ttf");
}

std::string Plain() {
    return Find("dejavu/DejaVuSans-Bold.ttf");
}

std::string Emoji() {
    return Find("noto/NotoColorEmoji.ttf");
}

void RequireAll() {
    Rounded();
    Plain();
    Emoji();
}

} // namespace engine::FontFiles
