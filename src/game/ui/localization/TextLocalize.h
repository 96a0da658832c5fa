#pragma once

#include "engine/core/locale/Localization.h"
#include "game/Game.h"

namespace game {

/// Writes the text of a key, which code may change, into the label on its node.
class TextLocalize : public Component {
public:
    static void Describe(Type<TextLocalize>& type);

    /// An empty key writes an empty text.
    void Localize();
    void SwitchLanguage(LanguageCode code) { Localize(); }
    void ChangedLanguage(LanguageCode code) { Localize(); }

    /// Writes a text as it is.
    void ForceText(const std::string& text);
    void SetColor(Color color);

    std::string key;
    std::string sheet; ///< Empty for the default table.

protected:
    void OnStart() override { Localize(); }
};

/// The same for a label that stands in the park.
class TextLocalizeWorldLabel : public TextLocalize {};

} // namespace game
