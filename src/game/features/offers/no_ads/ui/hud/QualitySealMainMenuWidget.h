#pragma once

#include "game/features/offers/no_ads/ui/hud/TimedOfferButtonWidget.h"

namespace game {

class MarketSystem;
class QualitySealController;

/// Leads to the seal's offer. An event's seal has an icon of its own.
class QualitySealMainMenuWidget : public TimedOfferButtonWidget {
public:
    static void Describe(Type<QualitySealMainMenuWidget>& type);

    void Refresh() override;
    void RefreshIcon();

private:
    std::optional<int> SecondsLeft() const override;
    void OnButtonClicked() override;

    Inject<QualitySealController> _qualitySealController;
    Inject<MarketSystem> _marketSystem;
    Ref<Node> _icon;
    Ref<Node> _eventIcon;
};

} // namespace game
