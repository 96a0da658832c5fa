#pragma once

#include "engine/core/Callback.h"
#include "engine/core/locale/Format.h"

namespace engine {

/// The languages that texts can be written in. A text file names them in lower case.
enum class LanguageCode { EN, ES, DE, FR, JA, RU, ZH, ZH_TW };
ENUM_NAMES(LanguageCode, EN, ES, DE, FR, JA, RU, ZH, ZH_TW);

/// The game's texts, by key and table, in the player's language.
///
/// Every file below content/texts adds keys, each with its languages side by side. They go into the table "UI", or
/// into the one that the last "$table" before them names:
///
///     {"$table": "COMMON", "CM_DAY": {"en": "day", "es": "día"}}
class Localization {
public:
    static constexpr const char* DefaultTable = "UI";

    /// A text that lacks the current language is given in English. A missing key is a fault, and gives the key.
    static std::string Get(const std::string& key, const std::string& table = DefaultTable);
    static bool Has(const std::string& key, const std::string& table = DefaultTable);

    /// A text of the default table with its places filled: `Localization::GetFormatted("UI_LEVEL", level)`.
    template <class... Arguments>
    static std::string GetFormatted(const std::string& key, const Arguments&... arguments) {
        return Format(Get(key), arguments...);
    }

    static LanguageCode CurrentLanguage();

    /// English, and every other language that some text is written in.
    static List<LanguageCode> AvailableLanguages();

    /// False, and nothing changes, for a language that is not available.
    static bool SwitchLanguage(LanguageCode language);
    static Event<>& LanguageChanged();

    /// For the content's test: the keys that have two different texts, or lack an available language.
    static List<std::string> Audit();
};

} // namespace engine
