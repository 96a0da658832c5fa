/*
 * Connects the season sale system, which knows only its own ISeasonSale... interfaces, to the
 * services of the game. Each small class here implements one of those interfaces on top of one
 * injected service and keeps no state of its own. The core installer binds these classes; the
 * park's installer runs the core one and adds the park's implementations behind them. A call thus
 * goes from the system through one of these classes to the game.
 */
#include "game/features/offers/season_sales/GalvoraSeasonSaleInstaller.h"

#include "game/base/server/ServerTimeController.h"
#include "game/features/offers/season_sales/GalvoraSeasonSaleEventListener.h"
#include "game/features/offers/season_sales/GalvoraSeasonSaleParameterChecker.h"
#include "game/features/offers/season_sales/GalvoraSeasonSalesPersistentDataController.h"
#include "game/features/offers/season_sales/IGameSeasonSaleStaticDataReader.h"
#include "game/features/offers/season_sales/SeasonSaleCoreAdapter.h"
#include "game/features/offers/season_sales/SeasonSaleModel.h"
#include "game/features/offers/season_sales/SeasonSaleStaticModel.h"
#include "game/features/offers/season_sales/SeasonSaleSystem.h"

namespace game {

/// Reads the server's clock.
class SeasonSaleTimeReaderCore : public ISeasonSaleTimeReader {
public:
    static void Describe(Type<SeasonSaleTimeReaderCore>& type);

    // Seconds since the Unix epoch, as the system turns them into dates.
    int GetCurrentTimestamp() const override { return _serverTime->Time(); }

private:
    Inject<ServerTimeController> _serverTime;
};

DESCRIBE(SeasonSaleTimeReaderCore) {
    INJECT(_serverTime);
}

/// Lists the game's table of season sales.
class SeasonSaleStaticDataProviderCore : public ISeasonSaleStaticDataProvider {
public:
    static void Describe(Type<SeasonSaleStaticDataProviderCore>& type);

    // Only the records matter here; their keys in the table are dropped, as each record carries
    // its own id.
    List<Ref<SeasonSaleStaticModel>> GetSeasonSaleStaticModelList() const override {
        return _reader->GetStaticSeasonSales().Values();
    }

private:
    Inject<IGameSeasonSaleStaticDataReader> _reader;
};

DESCRIBE(SeasonSaleStaticDataProviderCore) {
    INJECT(_reader);
}

/// Finds and replaces one sale's record among those that the game keeps.
class SeasonSalePersistentDataProviderCore : public ISeasonSalePersistentDataProvider {
public:
    static void Describe(Type<SeasonSalePersistentDataProviderCore>& type);

    // A sale that has no record yet gets a blank one with its id filled in; its purchase time of 0
    // means never bought.
    SeasonSalePersistentModel Load(const std::string& saleId) const override {
        return _controller->GetPersistentSeasonSales().GetOr(saleId, {.id = saleId});
    }

    void Save(const SeasonSalePersistentModel& record) override {
        // The game keeps the whole map as one, so a single record is saved by reading all,
        // replacing this one and writing all back. Writing this record alone would lose the
        // others.
        PersistentSeasonSales sales = _controller->GetPersistentSeasonSales();
        sales.Set(record.id, record);
        _controller->SavePersistentSeasonSales(sales);
    }

private:
    Inject<IGameSeasonSalePersistentDataController> _controller;
};

DESCRIBE(SeasonSalePersistentDataProviderCore) {
    INJECT(_controller);
}

/// Passes the news on to the game.
class SeasonSaleEventListenerCore : public ISeasonSaleEventListener {
public:
    static void Describe(Type<SeasonSaleEventListenerCore>& type);

    void OnSeasonSaleShow(const Ref<SeasonSaleModel>& sale) override { _listener->OnSeasonSaleShow(sale); }
    void OnSeasonSaleHide(const Ref<SeasonSaleModel>& sale) override { _listener->OnSeasonSaleHide(sale); }
    void OnSeasonSaleRefresh(const Ref<SeasonSaleModel>& sale) override { _listener->OnSeasonSaleRefresh(sale); }

private:
    Inject<IGameSeasonSaleEventListener> _listener;
};

DESCRIBE(SeasonSaleEventListenerCore) {
    INJECT(_listener);
}

/// Asks the game.
class SeasonSaleParametersCheckerCore : public ISeasonSaleParametersChecker {
public:
    static void Describe(Type<SeasonSaleParametersCheckerCore>& type);

    // The verdict is the game's; the system asks only about sales that their window and purchases
    // leave open.
    bool IsSaleAvailableForUser(const std::string& saleId) const override {
        return _checker->IsSaleAvailableForUser(saleId);
    }

private:
    Inject<IGameSeasonSaleParametersChecker> _checker;
};

DESCRIBE(SeasonSaleParametersCheckerCore) {
    INJECT(_checker);
}

/// A sale needs at least one pack, and all its packs must exist.
class SeasonSaleInAppValidatorCore : public ISeasonSaleInAppValidator {
public:
    static void Describe(Type<SeasonSaleInAppValidatorCore>& type);

    bool AreInAppsValid(const List<std::string>& inAppIds) const override {
        const List<std::string> known = _reader->GetInApps();
        // The check for an empty list is needed because All() holds for one. With packs "a" and
        // "b" known, {"a"} passes, while {"a", "c"} and {} fail.
        return !inAppIds.IsEmpty() && inAppIds.All([&](const std::string& id) { return known.Contains(id); });
    }

private:
    Inject<IGameSeasonSaleInAppStaticDataReader> _reader;
};

DESCRIBE(SeasonSaleInAppValidatorCore) {
    INJECT(_reader);
}

void SeasonSaleCoreInstaller::InstallBindings(Container& container) {
    container.Bind<SeasonSaleCoreAdapter>();
    container.BindWithInterfaces<SeasonSaleTimeReaderCore>();
    container.BindWithInterfaces<SeasonSaleStaticDataProviderCore>();
    container.BindWithInterfaces<SeasonSalePersistentDataProviderCore>();
    container.BindWithInterfaces<SeasonSaleEventListenerCore>();
    container.BindWithInterfaces<SeasonSaleParametersCheckerCore>();
    container.BindWithInterfaces<SeasonSaleInAppValidatorCore>();
}

// The core's classes depend on the three types bound here, for saved purchases, events and
// availability; the static data readers have to be bound elsewhere.
void GalvoraSeasonSaleInstaller::InstallBindings(Container& container) {
    container.Install<SeasonSaleCoreInstaller>();
    container.BindWithInterfaces<GalvoraSeasonSalesPersistentDataController>();
    container.BindWithInterfaces<GalvoraSeasonSaleEventListener>();
    container.BindWithInterfaces<GalvoraSeasonSaleParameterChecker>();
}

} // namespace game
