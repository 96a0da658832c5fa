/*
 * Declares a button widget that knows its owner only through a small listener interface.
 */
#pragma once

#include "game/ui/widgets/base/BaseWidget.h"

namespace game {

class GalvoraButton;

/// Hears its button.
class IQuestRotatingEventVipWidgetEventsListener : public virtual Object {
public:
    virtual void OnVipButtonClicked() = 0;
};

/// The progress menu's way to the pass.
class QuestRotatingEventVipWidget : public BaseWidget {
public:
    static void Describe(Type<QuestRotatingEventVipWidget>& type);

    void SetListener(const Ref<IQuestRotatingEventVipWidgetEventsListener>& listener) { _listener = listener; }

protected:
    void SubscribeToEventsInternal() override;

private:
    Ref<GalvoraButton> _button;
    // Weak because the menu that listens also holds this widget by Ref; a strong reference back
    // would keep both alive.
    Weak<IQuestRotatingEventVipWidgetEventsListener> _listener;
};

} // namespace game
