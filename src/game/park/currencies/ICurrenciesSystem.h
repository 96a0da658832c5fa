#pragma once

#include "game/park/currencies/CurrencyAmount.h"
#include "game/park/currencies/CurrencyModel.h"
#include "game/park/currencies/ICurrencyController.h"
#include "game/park/currencies/IPremiumCurrencyController.h"

namespace game {

/// The local currencies as the park's save holds them.
class CurrenciesPersistentModel : public virtual Object {
public:
    static void Describe(Type<CurrenciesPersistentModel>& type);

    List<Ref<CurrencySaveModel>> currencies;
};

/// Every currency by its static id. Money lives in the islands, and is the current island's unless another is named.
/// Premium currencies live on the server, and are only read here. All others are kept and saved here.
class ICurrenciesSystem : public virtual Object {
public:
    /// Why an amount changes, for the analytics: a generator's id and "SPEED_LEVEL", say. It may be empty.
    using Context = List<std::string>;
    using Island = std::optional<std::string>;

    /// Makes every currency anew, at its initial amount.
    virtual void Initialize() = 0;
    virtual void Dispose() = 0;

    virtual List<Ref<ICurrencyController>> Controllers() const = 0;
    virtual List<Ref<IPremiumCurrencyController>> PremiumControllers() const = 0;

    // Empty for an id of another kind.
    virtual Ref<ICurrencyController> GetCurrencyController(const std::string& resourceId) const = 0;
    virtual Ref<IPremiumCurrencyController> GetPremiumCurrencyController(const std::string& resourceId) const = 0;

    // 0 for an id that is no currency.
    virtual double GetAmount(const std::string& currencyType, const Island& islandId = {}) const = 0;
    virtual double GetAccumulatedAmount(const std::string& currencyType, const Island& islandId = {}) const = 0;

    /// The most money that the island has held; of a local currency, its accumulated amount.
    virtual double GetRecordAmount(const std::string& currencyType, const Island& islandId = {}) const = 0;

    bool HasAmount(const std::string& currencyType, double amount, const Island& islandId = {}) const;
    bool HasRecordAmount(const std::string& currencyType, double amount, const Island& islandId = {}) const;

    // Each entry is tested on its own island.
    bool HasAmount(const List<CurrencyAmount>& amounts) const;
    bool HasRecordAmount(const List<CurrencyAmount>& amounts) const;

    // A negative amount, or a currency that is premium or unknown, is logged and changes nothing.
    virtual void Add(const std::string& currencyType, double amount, const Context& context,
                     const Island& islandId = {}, bool skipEventProgressCheck = false,
                     const std::string& source = "UNDEFINED") = 0;
    virtual void Subtract(const std::string& currencyType, double amount, const Context& context,
                          const Island& islandId = {}) = 0;
    virtual void SetAmount(const std::string& currencyType, double amount, const Island& islandId = {}) = 0;

    // All money goes to the island of the call, whatever the entries name.
    void Add(const List<CurrencyAmount>& amounts, const Context& context, const Island& islandId = {},
             bool skipEventProgressCheck = false, const std::string& source = "UNDEFINED");
    void Subtract(const List<CurrencyAmount>& amounts, const Context& context, const Island& islandId = {});

    virtual Ref<CurrenciesPersistentModel> GeneratePersistentData() const = 0;

    /// A currency that the record lacks stays as it is.
    virtual void LoadPersistentData(const Ref<CurrenciesPersistentModel>& record) = 0;
};

/// Binds the currencies.
struct CurrenciesModuleInstaller {
    static void InstallBindings(Container& container);
};

} // namespace game
