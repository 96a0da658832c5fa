#pragma once

#include "engine/tween/Tween.h"
#include "game/Game.h"

namespace engine {
class CanvasGroup;
} // namespace engine

namespace game {

/// How a message box comes and goes.
class DialogAnimation : public Component {
public:
    virtual void Initialize() = 0;
    virtual void Dispose() = 0;
    virtual Sequence Show() = 0;
    virtual Sequence Hide() = 0;
};

/// Pops the box up from half its size.
class DefaultDialogAnimation : public DialogAnimation {
public:
    static void Describe(Type<DefaultDialogAnimation>& type);

    void Initialize() override {}
    void Dispose() override {}
    Sequence Show() override;
    Sequence Hide() override;

private:
    Ref<Node> _content;
    Ref<CanvasGroup> _canvasGroup;
};

} // namespace game
