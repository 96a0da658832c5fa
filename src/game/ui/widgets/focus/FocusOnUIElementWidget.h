#pragma once

#include "game/Game.h"

namespace engine {
class CanvasGroup;
}

namespace game {

/// Darkens the screen and lays a copy of one part of a menu on top.
class FocusOnUIElementWidget : public Component {
public:
    static constexpr float OLD_SCALE_FACTOR = 1.042067f;

    static void Describe(Type<FocusOnUIElementWidget>& type);

    void FocusOn(Node& element, bool isInOldUIContainer);
    void HideFocus();

private:
    void DestroyCopy();

    Inject<Container> _container;
    Ref<CanvasGroup> _background;
    Ref<Node> _content;
    Ref<Node> _elementCopy;
};

} // namespace game
