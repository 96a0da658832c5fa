/*
 * Holds the implementations that tie the currencies to the rest of the game, and the installer
 * that binds them to their interfaces. The repository turns rows of the table into currencies, and
 * the factory makes a controller from such a currency. Changes then flow out through the two
 * listeners, to the minigame tickets, the ride menu and the analytics, while the statistics
 * classes swallow what they are told. The conversor copies a currency to and from its save record.
 * The classes sit in an unnamed namespace, so other code reaches them through the bindings alone.
 */
#include "game/park/currencies/CurrenciesServices.h"

#include "game/base/data/model/IGameStaticModel.h"
#include "game/base/server/game_events/BiGameEventUseCases.h"
#include "game/features/minigames/tickets/IMinigamesTicketsService.h"
#include "game/park/analytics/GemsProgressUseCases.h"
#include "game/park/currencies/GalvoraResourceStaticModel.h"
#include "game/park/currencies/ResourceUtils.h"
#include "game/ui/GalvoraUISystem.h"
#include "game/ui/menus/MarketMenu.h"

namespace game {

namespace {

/// A row of the table of resources, seen as a currency.
class ResourceStaticModel : public IResourceStaticModel {
public:
    // The game:: prefix is needed: inside this class the bare name means the adapter itself, while
    // the prefixed one means the row of the table that it wraps.
    explicit ResourceStaticModel(const Ref<game::ResourceStaticModel>& record) : _record(record) {}

    std::string Id() const override { return _record->id; }
    std::string Resource() const override { return _record->resource; }
    int InitialAmount() const override { return _record->initial; }
    bool IsPremium() const override { return _record->premium; }
    std::string Icon() const override { return _record->icon; }

private:
    Ref<game::ResourceStaticModel> _record;
};

/// One currency for each row of the table of resources.
class CurrenciesRepository : public ICurrenciesRepository {
public:
    static void Describe(Type<CurrenciesRepository>& type) { INJECT(_staticModel); }

    List<Ref<IResourceStaticModel>> GetResourceStaticModels() const override {
        List<Ref<IResourceStaticModel>> models;
        // Only the row is used, as it carries its own id. No row is filtered out here, so premium
        // and local currencies come in one list and are told apart by IsPremium.
        for (const auto& [id, record] : _staticModel->resources) {
            // The bare name here finds the adapter of this namespace, not the row type, so each
            // row gets wrapped.
            models.Add(New<ResourceStaticModel>(record));
        }
        return models;
    }

private:
    Inject<IGameStaticModel> _staticModel;
};

/// Makes the park's controllers and has them injected.
class CurrenciesControllersFactory : public ICurrenciesControllersFactory {
public:
    static void Describe(Type<CurrenciesControllersFactory>& type) { INJECT(_container); }

    Ref<IGalvoraCurrencyController> CreateCurrencyController(const Ref<IResourceStaticModel>& resource) override {
        const auto controller = _container->Create<GalvoraCurrencyController>(resource);
        // Done before the controller is returned, so that the caller can use it at once.
        controller->Initialize();
        return controller;
    }

    Ref<IGalvoraPremiumCurrencyController>
    CreatePremiumCurrencyController(const Ref<IResourceStaticModel>& resource) override {
        // Unlike the local kind, a premium controller is returned without a call to Initialize.
        return _container->Create<GalvoraPremiumCurrencyController>(resource);
    }

private:
    Inject<Container> _container;
};

/// Tells the minigames, the ride menu and the analytics that a local currency has changed.
class CurrenciesEventListener : public ICurrencyEventListener {
public:
    static void Describe(Type<CurrenciesEventListener>& type) { INJECT(_ticketsListener, _uiSystem, _biGameEvents); }

    void OnAmountAdded(double delta, double total, const std::string& currencyType, const List<std::string>& context,
                       const std::string& tag) override {
        // Only tickets concern this listener, and it is told before the menu is refreshed in
        // Announce.
        if (IsMinigameTicket(currencyType)) {
            _ticketsListener->OnTicketsAdded(currencyType, delta);
        }
        Announce(eResourceEventType::EARN, delta, currencyType, context);
    }

    void OnAmountSpent(double delta, double total, const std::string& currencyType, const List<std::string>& context,
                       const std::string& tag) override {
        if (IsMinigameTicket(currencyType)) {
            _ticketsListener->OnTicketsSpent(currencyType, delta);
        }
        // The delta stays as it came, not negated; SINK is what marks it as a spend.
        Announce(eResourceEventType::SINK, delta, currencyType, context);
    }

private:
    static bool IsMinigameTicket(const std::string& currencyType) {
        return ResourceUtils::IsMinigameTicket(ResourceUtils::ToResource(currencyType));
    }

    // The part that gains and spends share. The total and the tag are not passed in, because
    // neither the menu nor the analytics event takes them.
    void Announce(eResourceEventType kind, double delta, const std::string& currencyType,
                  const List<std::string>& context) {
        // The lookup is made anew each time and may find nothing, in which case the refresh is
        // skipped and the analytics still get their event.
        if (const Ref<MarketMenu> rideMenu = _uiSystem->FindVisibleMenu("RideMenu")) {
            rideMenu->Refresh();
        }
        // A change without a context refreshes the menu but leaves no analytics event.
        // CurrencyController::SetAmount reports its changes this way.
        if (!context.IsEmpty()) {
            _biGameEvents->EnqueueResourceEvent(kind, delta, currencyType, context);
        }
    }

    Inject<IMinigamesTicketsEventsListener> _ticketsListener;
    Inject<GalvoraUISystem> _uiSystem;
    Inject<BiGameEventUseCases> _biGameEvents;
};

/// Reports the gems that were spent to the analytics.
class PremiumCurrenciesEventsListener : public IPremiumCurrencyEventsListener {
public:
    static void Describe(Type<PremiumCurrenciesEventsListener>& type) { INJECT(_gemsProgress); }

    void OnGemsSpent(int delta, int total, const std::string& currencyType, const List<std::string>& context) override {
        // Only the delta and the context are reported; the remaining total and the currency's type
        // are dropped.
        _gemsProgress->AddGemsSinkEvent(delta, context);
    }
    // A failed attempt to spend is deliberately left unreported: the interface asks for the
    // method, and its body is empty.
    void OnGemsSpentError(int total, const std::string& currencyType) override {}

private:
    Inject<GemsProgressUseCases> _gemsProgress;
};

/// The park keeps no statistics of its local currencies.
class CurrenciesStatistics : public ICurrencyStatistic {
public:
    // CurrencyController calls these methods after a change whenever a statistic has been
    // injected, so they must exist even though they do nothing.
    void SetCurrentAmount(double amount, const std::string& type) override {}
    void SetMaxReachedAmount(double amount, const std::string& type) override {}
    void AddToAccumulatedAmount(double amount, const std::string& type) override {}
};

/// Nor of its premium ones.
class PremiumCurrencyStatistic : public IPremiumCurrencyStatistic {
public:
    void SetCurrentPremiumCurrency(int amount) override {}
    void SetMaxSpentPremiumCurrency(int amount) override {}
};

/// A currency and its save record have the same members.
class CurrencyModelConversor : public ICurrencyModelConversor {
public:
    Ref<CurrencyModel> FromSaveToModel(const CurrencySaveModel& record) const override {
        return CopyAs<CurrencyModel>(record);
    }
    Ref<CurrencySaveModel> FromModelToSave(const CurrencyModel& model) const override {
        return CopyAs<CurrencySaveModel>(model);
    }

private:
    // One template serves both directions, so saving and loading cannot drift apart. A member
    // added to both models must be added here too, or it would come out with its default value
    // after each conversion.
    template <class To, class From>
    static Ref<To> CopyAs(const From& from) {
        // A fresh object is made on each call, so later changes to the currency do not reach a
        // record already taken from it, nor the other way round.
        const Ref<To> to = New<To>();
        to->currencyType = from.currencyType;
        to->amount = from.amount;
        to->amountPending = from.amountPending;
        to->accumulatedAmount = from.accumulatedAmount;
        to->lifetimeAmount = from.lifetimeAmount;
        return to;
    }
};

} // namespace

// The four classes registered here are those with a Describe, which have fields to inject. The
// statistics, the conversor and the persistence service have none.
REGISTER(CurrenciesRepository);
REGISTER(CurrenciesControllersFactory);
REGISTER(CurrenciesEventListener);
REGISTER(PremiumCurrenciesEventsListener);

// Must run before anything asks the container for one of these interfaces. The listener and the
// statistic are optional to CurrencyController, but the conversor and the persistence service are
// not.
void CurrenciesServicesInstaller::InstallBindings(Container& container) {
    container.Bind<ICurrenciesRepository>().To<CurrenciesRepository>();
    container.Bind<ICurrenciesControllersFactory>().To<CurrenciesControllersFactory>();
    container.Bind<ICurrencyEventListener>().To<CurrenciesEventListener>();
    container.Bind<ICurrencyStatistic>().To<CurrenciesStatistics>();
    container.Bind<IPremiumCurrencyStatistic>().To<PremiumCurrencyStatistic>();
    container.Bind<IPremiumCurrencyEventsListener>().To<PremiumCurrenciesEventsListener>();
    container.Bind<ICurrencyModelConversor>().To<CurrencyModelConversor>();
    container.Bind<ICurrencyPersistenceService>().To<CurrenciesPersistenceService>();
}

} // namespace game
