#pragma once

#include "engine/core/locale/Localization.h"
#include "engine/render/Screen.h"
#include "engine/ui/RectTransform.h"

#include <ostream>

namespace support {

/// A player's language and screen, in pixels.
struct Device {
    const char* name;
    engine::LanguageCode language;
    int width;
    int height;
    engine::Insets unsafe;

    /// Gives its notches and its language to a game that was started at its size.
    void Apply() const {
        using engine::Screen;
        Screen::SetSafeArea(engine::Rect::Between(unsafe.Min(), Screen::Size() - unsafe.Max()));
        engine::Localization::SwitchLanguage(language);
    }
};

inline void PrintTo(const Device& device, std::ostream* out) {
    *out << device.name;
}

inline const Device Devices[] = {
    {"en", engine::LanguageCode::EN, 540, 960},
    {"es", engine::LanguageCode::ES, 540, 960},
    {"notched", engine::LanguageCode::ES, 1080, 2400, {.top = 130, .bottom = 110}},
    {"tablet", engine::LanguageCode::EN, 1536, 2048},
};

} // namespace support
