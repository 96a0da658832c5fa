#pragma once

#include "game/ui/widgets/base/BaseWidget.h"

namespace engine {
class Label;
} // namespace engine

namespace game {

class GalvoraUISystem;
class MarketButton;
class NoAdsItemsService;
class NoAdsSaleController;

/// Says whether ads are off: for good, for a while, or not at all. It shows while a no-ads item runs, until the chip of
/// the permanent boost is there to count it down.
class NoAdsManagerWidget : public BaseWidget {
public:
    static void Describe(Type<NoAdsManagerWidget>& type);

    void Refresh();

private:
    void InitializeInternal() override;
    void SubscribeToEventsInternal() override;
    void TickInternal(float deltaTime) override { Refresh(); }

    Inject<GalvoraUISystem> _uiSystem;
    Inject<NoAdsSaleController> _noAdsSaleController;
    Inject<NoAdsItemsService> _noAdsItemsService;
    Ref<MarketButton> _disabledButton;
    Ref<MarketButton> _temporaryButton;
    Ref<MarketButton> _permanentButton;
    List<Ref<Label>> _timerLabels;
};

} // namespace game
