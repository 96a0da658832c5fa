#pragma once

#include "game/ui/buttons/MarketButton.h"

namespace game {

class GalvoraUISystem;
class ISeasonPassEventSystem;
class IUISeasonPassBonusService;
class MarketSystem;

/// The older design's button for the offers of the season pass.
class SeasonPassOffersButton : public MarketButton {
public:
    static void Describe(Type<SeasonPassOffersButton>& type);

    void SuscribeToEvents();
    void UnSuscribeToEvents();
    void Refresh();

private:
    Inject<GalvoraUISystem> _uiSystem;
    Inject<ISeasonPassEventSystem> _seasonPassSystem;
    Inject<IUISeasonPassBonusService> _uiSeasonPassBonusService;
    Inject<MarketSystem> _marketSystem;
};

} // namespace game
