#pragma once

#include "game/Game.h"

namespace engine {
class Image;
class Label;
} // namespace engine

namespace game {

class GalvoraUISystem;
class MarketSystem;

/// The island's incomes and crowds. The colour behind a crowd tells whether it needs the player's care.
class OfficeManagerStatsSummary : public Component {
public:
    static void Describe(Type<OfficeManagerStatsSummary>& type);

    void Refresh();

private:
    void RefreshIncomes() const;
    void RefreshEntranceQueue() const;
    void RefreshParking() const;

    Inject<MarketSystem> _marketSystem;
    Inject<GalvoraUISystem> _uiSystem;

    Ref<Label> _ridesIncomeLabel;
    Ref<Label> _entranceIncomeLabel;
    Ref<Label> _parkingIncomeLabel;
    List<Ref<Image>> _moneyIcons;
    Ref<Label> _visitorsLabel;
    Ref<Label> _rideCapacityLabel;
    Ref<Label> _entranceQueueLabel;
    Ref<Label> _freePlacesLabel;
    Ref<Image> _rideCapacityBackground;
    Ref<Image> _entranceQueueBackground;
    Ref<Image> _freePlacesBackground;
    Color normalBackground;
    Color warningBackground;
    Color criticalBackground;
};

} // namespace game
