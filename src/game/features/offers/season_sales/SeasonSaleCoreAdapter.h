#pragma once

#include "game/Game.h"

namespace game {

class IMessageBus;
class ISeasonSaleEventListener;
class ISeasonSaleInAppValidator;
class ISeasonSaleParametersChecker;
class ISeasonSalePersistentDataProvider;
class ISeasonSaleStaticDataProvider;
class ISeasonSaleTimeReader;
class MarketSystem;
class SeasonSaleSystem;
struct InAppRecoveredEvent;

/// Builds the system of season sales over the park, once.
class SeasonSaleCoreAdapter : public virtual Object {
public:
    static void Describe(Type<SeasonSaleCoreAdapter>& type);

    /// Also the way to reach it later.
    SeasonSaleSystem& Initialize();
    /// Ends the sale whose pack was bought, and counts that among the park's statistics.
    void RecordPurchase(const std::string& saleId, const std::string& inAppId, int paidAt);

private:
    void OnInAppRecovered(const InAppRecoveredEvent& event);

    Inject<ISeasonSaleTimeReader> _timeReader;
    Inject<ISeasonSaleStaticDataProvider> _staticData;
    Inject<ISeasonSalePersistentDataProvider> _persistentData;
    Inject<ISeasonSaleEventListener> _listener;
    Inject<ISeasonSaleParametersChecker> _parametersChecker;
    Inject<ISeasonSaleInAppValidator> _inAppValidator;
    Inject<MarketSystem> _marketSystem;
    Inject<IMessageBus> _messageBus;

    Ref<SeasonSaleSystem> _system;
};

} // namespace game
