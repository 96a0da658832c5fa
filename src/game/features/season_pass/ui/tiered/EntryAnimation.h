#pragma once

#include "engine/tween/Tween.h"
#include "game/ui/widgets/base/BaseWidget.h"

namespace game {

class UIVisibilityAnimationBase;

/// A grander way to come in, which a menu or a page plays only the first time.
class EntryAnimation : public BaseWidget {
public:
    static void Describe(Type<EntryAnimation>& type);

    bool IsDue() const { return !_menuShownInThisSession; }
    float Delay() const { return _delay; }
    /// Adds it to the usual way in, if it is due.
    Sequence AddTo(const Sequence& show);
    /// For its owner to call when it first hides.
    void Retire();

protected:
    void InitializeInternal() override;
    void DisposeInternal() override;

private:
    Ref<UIVisibilityAnimationBase> _animation;
    float _delay = 0.1f;
    bool _menuShownInThisSession = false;
};

} // namespace game
