#pragma once

#include "game/ui/menus/PopupMenu.h"

namespace engine {
class Label;
}

namespace game {

/// A title over a few lines of text.
class MessagePopup : public PopupMenu {
public:
    static void Describe(Type<MessagePopup>& type);

    void SetTitleKey(const std::string& key);
    void SetDescriptionKey(const std::string& key);

protected:
    Ref<Label> _titleLabel;
    Ref<Label> _descriptionLabel;
};

} // namespace game
