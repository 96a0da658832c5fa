#pragma once

#include "game/Game.h"

namespace engine {
class Label;
}

namespace game {

/// Puts the text of a label on the clipboard.
class CopyToClipboard : public Component {
public:
    static void Describe(Type<CopyToClipboard>& type);

    /// Takes the plain label if there is one, and otherwise the rich one.
    void Copy();

private:
    Ref<Label> _plainLabel;
    Ref<Label> _richLabel;
};

} // namespace game
