#pragma once

#include "game/park/currencies/GalvoraCurrencyController.h"

namespace game {

class BiGameEventUseCases;
class GalvoraUISystem;
class GemsProgressUseCases;
class IMinigamesTicketsEventsListener;

/// Tells the minigames, the ride menu and the analytics that a local currency has changed.
class CurrenciesEventListener : public ICurrencyEventListener {
public:
    static void Describe(Type<CurrenciesEventListener>& type);

    void OnAmountAdded(double delta, double total, const std::string& currencyType, const List<std::string>& context,
                       const std::string& tag) override;
    void OnAmountSpent(double delta, double total, const std::string& currencyType, const List<std::string>& context,
                       const std::string& tag) override;

private:
    void RefreshRideMenu();

    Inject<IMinigamesTicketsEventsListener> _ticketsListener;
    Inject<GalvoraUISystem> _uiSystem;
    Inject<BiGameEventUseCases> _biGameEvents;
};

/// Reports the gems that were spent to the analytics.
class PremiumCurrenciesEventsListener : public IPremiumCurrencyEventsListener {
public:
    static void Describe(Type<PremiumCurrenciesEventsListener>& type);

    void OnGemsSpent(int delta, int total, const std::string& currencyType, const List<std::string>& context) override;
    void OnGemsSpentError(int total, const std::string& currencyType) override {}

private:
    Inject<GemsProgressUseCases> _gemsProgress;
};

} // namespace game
