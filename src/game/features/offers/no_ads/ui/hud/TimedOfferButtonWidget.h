#pragma once

#include "game/ui/widgets/base/BaseWidget.h"

namespace engine {
class Label;
} // namespace engine

namespace game {

class GalvoraUISystem;
class MarketButton;
class TimedOfferController;

/// The base of an offer's button, which counts down while the offer is timed.
class TimedOfferButtonWidget : public BaseWidget {
public:
    static void Describe(Type<TimedOfferButtonWidget>& type);

    virtual void Refresh();

protected:
    /// Nothing while no timed offer runs.
    virtual std::optional<int> SecondsLeft() const = 0;
    virtual void OnButtonClicked() = 0;
    static std::optional<int> SecondsLeftOf(const TimedOfferController& offer);

    Inject<GalvoraUISystem> _uiSystem;

private:
    void SubscribeToEventsInternal() override;

    Ref<MarketButton> _marketButton;
    List<Ref<Node>> _toActivateWhenTimed;
    Ref<Label> _timerLabel;
};

} // namespace game
