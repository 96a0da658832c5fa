#pragma once

#include "game/base/server/ServerTimeController.h"
#include "game/features/store/OfferTakingResult.h"

namespace game {

class IMessageBus;
class InAppGrantService;
class InAppStaticModel;
class IProgressGoalsExtraDataSystem;
class ISaleDependencyResolver;
class MarketSystem;
class SaleService;
class SalesSystem;

struct InAppRecoveredEvent;

/// Takes the offer of a sale, and grants what the park adds to the server's prizes. During a long session it asks the
/// server now and then what is on sale.
class GalvoraSalesSystem : public IInitializable {
public:
    static void Describe(Type<GalvoraSalesSystem>& type);

    void Initialize() override;

    /// Takes the sale's first pack, the one named, or the one at that place.
    void Purchase(const std::string& id, const OfferAction& onSuccess, const Action<>& onFailure);
    void Purchase(const std::string& id, const std::string& inappId, const OfferAction& onSuccess,
                  const Action<>& onFailure);
    void Purchase(const std::string& id, int inappIndex, const OfferAction& onSuccess, const Action<>& onFailure);
    void Purchase(const std::string& saleId, const Ref<InAppStaticModel>& saleInApp, const OfferAction& onSuccess,
                  const Action<>& onFailure);

private:
    void OnSecondElapsed(const ServerTimeController::SecondElapsedEvent& event);
    void OnInAppRecovered(const InAppRecoveredEvent& event);

    Inject<SalesSystem> _salesSystem;
    Inject<SaleService> _saleService;
    Inject<ISaleDependencyResolver> _dependencyResolver;
    Inject<InAppGrantService> _grants;
    Inject<MarketSystem> _marketSystem;
    Inject<IProgressGoalsExtraDataSystem> _progressGoalsExtraData;
    Inject<IMessageBus> _messageBus;

    int _secondsSinceRefresh = 0;
};

} // namespace game
