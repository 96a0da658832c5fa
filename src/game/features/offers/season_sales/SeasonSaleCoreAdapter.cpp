#include "game/features/offers/season_sales/SeasonSaleCoreAdapter.h"

#include "game/base/kernel/bus/IMessageBus.h"
#include "game/base/kernel/diagnostics/Debug.h"
#include "game/base/kernel/json/IJsonSystem.h"
#include "game/base/server/ServerTimeController.h"
#include "game/features/figures/PremiumResearchStaticModel.h"
#include "game/features/offers/no_ads/NoAdsSaleController.h"
#include "game/features/offers/season_sales/GalvoraSeasonSaleEventListener.h"
#include "game/features/offers/season_sales/SeasonSaleStaticModel.h"
#include "game/features/store/IGalvoraInAppPurchaseAdapter.h"
#include "game/park/market/MarketSystem.h"
#include "game/park/tables/MarketGameDynamicModel.h"
#include "game/park/tables/MarketGameStaticModel.h"
#include "platform/device/Preferences.h"

namespace game {

/// Reads the server's clock.
class SeasonSaleTimeReaderCore : public ISeasonSaleTimeReader {
public:
    static void Describe(Type<SeasonSaleTimeReaderCore>& type);

    int GetCurrentTimestamp() const override { return _serverTime->Time(); }

private:
    Inject<ServerTimeController> _serverTime;
};

DESCRIBE(SeasonSaleTimeReaderCore) {
    INJECT(_serverTime);
}

/// Reads the table of season sales, and knows which packs exist.
class SeasonSaleStaticDataProviderCore : public ISeasonSaleStaticDataProvider, public ISeasonSaleInAppValidator {
public:
    static void Describe(Type<SeasonSaleStaticDataProviderCore>& type);

    List<Ref<SeasonSaleStaticModel>> GetSeasonSaleStaticModelList() const override {
        return _staticModel->GetStaticSeasonSales().Values();
    }

    bool AreInAppsValid(const List<std::string>& inAppIds) const override {
        const List<std::string> known = _staticModel->GetInApps();
        return !inAppIds.IsEmpty() && inAppIds.All([&](const std::string& id) { return known.Contains(id); });
    }

private:
    Inject<MarketGameStaticModel> _staticModel;
};

DESCRIBE(SeasonSaleStaticDataProviderCore) {
    INJECT(_staticModel);
}

/// Keeps the purchases with the preferences.
class GalvoraSeasonSalesPersistentDataController : public ISeasonSalePersistentDataProvider {
public:
    static void Describe(Type<GalvoraSeasonSalesPersistentDataController>& type);

    SeasonSalePersistentModel Load(const std::string& saleId) const override {
        return GetPersistentSeasonSales().GetOr(saleId, {.id = saleId});
    }

    void Save(const SeasonSalePersistentModel& record) override {
        Records records = GetPersistentSeasonSales();
        records.Set(record.id, record);
        platform::Preferences::SetString(Key, _jsonSystem->SerializeObject(records));
    }

private:
    using Records = Map<std::string, SeasonSalePersistentModel>;

    static constexpr const char* Key = "PersistentSales";

    /// A damaged text counts as none.
    Records GetPersistentSeasonSales() const {
        try {
            return _jsonSystem->DeserializeObject<Records>(platform::Preferences::GetString(Key, "{}"));
        } catch (const JsonError& error) {
            Debug::LogException(error);
            return {};
        }
    }

    Inject<IJsonSystem> _jsonSystem;
};

DESCRIBE(GalvoraSeasonSalesPersistentDataController) {
    INJECT(_jsonSystem);
}

/// Keeps a sale from players who have not come far enough, or who own what it sells.
class GalvoraSeasonSaleParameterChecker : public ISeasonSaleParametersChecker {
public:
    static void Describe(Type<GalvoraSeasonSaleParameterChecker>& type);

    bool IsSaleAvailableForUser(const std::string& saleId) const override {
        const Ref<GalvoraSeasonSaleStaticModel> sale = _staticModel->GetSeasonSale(saleId);
        return sale && _marketSystem->UserMeetRequirements(sale->requirement_parameters, sale->requirement_values) &&
               !sale->exclude_parameters.Any([this](const std::string& id) { return Excludes(id); });
    }

private:
    /// A sale of no-ads also waits until the player has met that offer.
    bool Excludes(const std::string& researchId) const {
        const Ref<PremiumResearchDynamicModel> research = _dynamicModel->GetPremiumResearch(researchId);
        if (research && (research->level > 0 || research->tokens > 0)) {
            return true;
        }
        return researchId == NoAdsSaleController::NoAdsResearchID &&
               !(_noAdsSale->hasShownOffer() && _noAdsSale->HasSeenEnoughAdsForNoAds());
    }

    Inject<MarketGameStaticModel> _staticModel;
    Inject<MarketGameDynamicModel> _dynamicModel;
    Inject<MarketSystem> _marketSystem;
    Inject<NoAdsSaleController> _noAdsSale;
};

DESCRIBE(GalvoraSeasonSaleParameterChecker) {
    INJECT(_staticModel, _dynamicModel, _marketSystem, _noAdsSale);
}

DESCRIBE(SeasonSaleCoreAdapter) {
    INJECT(_timeReader, _staticData, _persistentData, _listener, _parametersChecker, _inAppValidator, _marketSystem,
           _messageBus);
}

SeasonSaleSystem& SeasonSaleCoreAdapter::Initialize() {
    if (!_system) {
        _system = New<SeasonSaleSystem>();
        _system->Initialize(
            {_timeReader, _staticData, _persistentData, _listener, _parametersChecker, _inAppValidator});
        _messageBus->SubscribeAll(this, &SeasonSaleCoreAdapter::OnInAppRecovered);
    }
    return *_system;
}

void SeasonSaleCoreAdapter::RecordPurchase(const std::string& saleId, const std::string& inAppId) {
    Initialize().Purchased(inAppId);
    _system->Refresh();
    _marketSystem->AddToStatistic(saleId, 1, /*ignoreEvent=*/true);
}

void SeasonSaleCoreAdapter::OnInAppRecovered(const InAppRecoveredEvent& event) {
    for (const Ref<SeasonSaleStaticModel>& sale : _staticData->GetSeasonSaleStaticModelList()) {
        if (sale->in_apps.Contains(event.inAppId)) {
            RecordPurchase(sale->id, event.inAppId);
        }
    }
}

void GalvoraSeasonSaleInstaller::InstallBindings(Container& container) {
    container.Bind<SeasonSaleCoreAdapter>();
    container.BindWithInterfaces<SeasonSaleTimeReaderCore>();
    container.BindWithInterfaces<SeasonSaleStaticDataProviderCore>();
    container.BindWithInterfaces<GalvoraSeasonSalesPersistentDataController>();
    container.BindWithInterfaces<GalvoraSeasonSaleEventListener>();
    container.BindWithInterfaces<GalvoraSeasonSaleParameterChecker>();
}

} // namespace game
