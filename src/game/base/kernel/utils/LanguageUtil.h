#pragma once

#include "engine/core/locale/Localization.h"
#include "game/Game.h"

namespace game {

/// The languages of a device that the game tells apart.
enum class SystemLanguage {
    English,
    Basque,
    Catalan,
    Chinese,
    ChineseSimplified,
    ChineseTraditional,
    French,
    German,
    Italian,
    Japanese,
    Portuguese,
    Russian,
    Spanish
};
ENUM_NAMES(SystemLanguage, English, Basque, Catalan, Chinese, ChineseSimplified, ChineseTraditional, French, German,
           Italian, Japanese, Portuguese, Russian, Spanish);

/// Chooses the game's language from the device's.
class LanguageUtil {
public:
    /// English for any that is not listed.
    static SystemLanguage GetDeviceLanguage();
    static LanguageCode GetLanguageCode(SystemLanguage language);
};

} // namespace game
