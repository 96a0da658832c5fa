/*
 * Fills the two labels of a message from keys. Both setters go through ShowKey, and both labels
 * are dereferenced unchecked, so they must be assigned before a setter is called.
 */
#include "game/ui/popups/MessagePopup.h"

#include "engine/ui/graphics/Label.h"
#include "game/base/services/audio/AudioSystem.h"
#include "game/ui/GalvoraUISystem.h"

namespace game {

namespace {

void ShowKey(Label& label, const std::string& key) {
    // An empty key blanks the label instead of being looked up.
    if (key.empty()) {
        label.SetText({});
    } else {
        label.SetKey(key);
    }
}

} // namespace

DESCRIBE(MessagePopup) {
    FIELDS(_titleLabel, _descriptionLabel);
}

void MessagePopup::SetTitleKey(const std::string& key) {
    ShowKey(*_titleLabel, key);
}

void MessagePopup::SetDescriptionKey(const std::string& key) {
    ShowKey(*_descriptionLabel, key);
}

} // namespace game
