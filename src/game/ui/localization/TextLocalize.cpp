/*
 * Writes a translated key, a plain text or a colour to the label on the same node.
 */
#include "game/ui/localization/TextLocalize.h"

#include "engine/ui/graphics/Label.h"

namespace game {

DESCRIBE(TextLocalize) {
    FIELDS(key, sheet);
}

REGISTER(TextLocalizeWorldLabel);

void TextLocalize::Localize() {
    const Ref<Lettering> label = GetComponent<Lettering>();
    if (!label) {
        return;
    }
    // Sheet "Menu" and key "ok" give "Menu:ok"; without a sheet the key goes in alone.
    if (key.empty()) {
        label->SetText({});
    } else {
        // A label that has a key follows the language by itself.
        label->SetKey(sheet.empty() ? key : sheet + ":" + key);
    }
}

void TextLocalize::ForceText(const std::string& text) {
    // The node must have a label here. A later Localize replaces this text.
    GetComponent<Lettering>()->SetText(text);
}

void TextLocalize::SetColor(Color color) {
    GetComponent<Label>()->SetColor(color);
}

} // namespace game
