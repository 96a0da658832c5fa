/*
 * Declares a strip that reports taps through a listener, so that it need not know what follows
 * them.
 */
#pragma once

#include "game/ui/widgets/base/BaseWidget.h"

namespace game {

class MarketButton;

class IWeekdayEventVipWidgetEventsListener : public virtual Object {
public:
    virtual void OnVipButtonClicked() = 0;
};

/// The strip that offers the event's pass.
class WeekdayEventVipWidget : public BaseWidget {
public:
    static void Describe(Type<WeekdayEventVipWidget>& type);

    void SetListener(const Ref<IWeekdayEventVipWidgetEventsListener>& listener) { _listener = listener; }

protected:
    void SubscribeToEventsInternal() override;

private:
    Ref<MarketButton> _button;
    // Weak, so the strip does not keep its listener alive and something else must own it.
    Weak<IWeekdayEventVipWidgetEventsListener> _listener;
};

} // namespace game
