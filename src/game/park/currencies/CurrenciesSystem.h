/*
 * Declares the system through which the game reads, changes and saves its currencies, and the
 * installer that binds it. Money is passed to the market and takes an optional island; other
 * currencies are found by resource name in one of two maps, local or premium. The maps are filled
 * by Initialize from the repository and the factory, and looked up by nearly everything else, so
 * it has to run before the other methods are of use.
 */
#pragma once

#include "game/park/currencies/ICurrenciesSystem.h"

namespace game {

// Forward declarations are enough, as this header only names these types inside references and
// injected fields.
class ICurrenciesControllersFactory;
class ICurrenciesRepository;
class IGalvoraCurrencyController;
class MarketSystem;

/// Hands money to the market, and every other currency to its controller.
class CurrenciesSystem : public ICurrenciesSystem {
public:
    using ICurrenciesSystem::Add;
    using ICurrenciesSystem::Subtract;

    static void Describe(Type<CurrenciesSystem>& type);

    void Initialize() override;
    // Drops both maps, after which lookups find nothing until Initialize runs again. Money is
    // unaffected, as the market holds it.
    void Dispose() override;

    List<Ref<ICurrencyController>> Controllers() const override;
    List<Ref<IPremiumCurrencyController>> PremiumControllers() const override;
    Ref<ICurrencyController> GetCurrencyController(const std::string& resourceId) const override;
    Ref<IPremiumCurrencyController> GetPremiumCurrencyController(const std::string& resourceId) const override;

    double GetAmount(const std::string& currencyType, const Island& islandId) const override;
    double GetAccumulatedAmount(const std::string& currencyType, const Island& islandId) const override;
    // Differs from the accumulated amount for money only.
    double GetRecordAmount(const std::string& currencyType, const Island& islandId) const override;

    void Add(const std::string& currencyType, double amount, const Context& context, const Island& islandId,
             bool skipEventProgressCheck, const std::string& source) override;
    void Subtract(const std::string& currencyType, double amount, const Context& context,
                  const Island& islandId) override;
    void SetAmount(const std::string& currencyType, double amount, const Island& islandId) override;

    Ref<CurrenciesPersistentModel> GeneratePersistentData() const override;
    // Restores local currencies into controllers that already exist; it does not create any.
    void LoadPersistentData(const Ref<CurrenciesPersistentModel>& record) override;

private:
    double GetPremiumAmount(const std::string& currencyType) const;
    std::string GetIslandToChange(const Island& islandId) const;

    /// Empty, and logged, for all but a local currency.
    Ref<ICurrencyController> FindControllerToChange(const std::string& currencyType) const;

    Inject<MarketSystem> _marketSystem;
    // The repository and the factory are used by Initialize alone, while the market is needed on
    // each call about money.
    Inject<ICurrenciesRepository> _repository;
    Inject<ICurrenciesControllersFactory> _controllersFactory;

    // Both are empty while it is not initialised.
    Map<std::string, Ref<IGalvoraCurrencyController>> _controllers;
    // Kept apart from the local ones because the two kinds have different interfaces, and because
    // changes and saves must reach the local map only.
    Map<std::string, Ref<IGalvoraPremiumCurrencyController>> _premiumControllers;
};

/// Binds the currencies' system.
struct CurrenciesDomainInstaller {
    static void InstallBindings(Container& container);
};

} // namespace game
