#pragma once

#include "game/features/offers/season_sales/SeasonSaleModel.h"

namespace game {

// What the season sales need of the game.

class ISeasonSaleTimeReader : public virtual Object {
public:
    virtual int GetCurrentTimestamp() const = 0;
};

class ISeasonSaleStaticDataProvider : public virtual Object {
public:
    virtual List<Ref<SeasonSaleStaticModel>> GetSeasonSaleStaticModelList() const = 0;
};

class ISeasonSalePersistentDataProvider : public virtual Object {
public:
    /// A sale that was never bought gets a fresh record.
    virtual SeasonSalePersistentModel Load(const std::string& saleId) const = 0;
    virtual void Save(const SeasonSalePersistentModel& record) = 0;
};

class ISeasonSaleEventListener : public virtual Object {
public:
    virtual void OnSeasonSaleShow(const Ref<SeasonSaleModel>& sale) = 0;
    virtual void OnSeasonSaleHide(const Ref<SeasonSaleModel>& sale) = 0;
    virtual void OnSeasonSaleRefresh(const Ref<SeasonSaleModel>& sale) = 0;
};

class ISeasonSaleParametersChecker : public virtual Object {
public:
    virtual bool IsSaleAvailableForUser(const std::string& saleId) const = 0;
};

class ISeasonSaleInAppValidator : public virtual Object {
public:
    virtual bool AreInAppsValid(const List<std::string>& inAppIds) const = 0;
};

/// The sales that come once a year. It knows nothing of the park. A sale is open to whoever qualifies for it, from the
/// second in which they do.
class SeasonSaleSystem : public virtual Object {
public:
    struct Ports {
        Ref<ISeasonSaleTimeReader> timeReader;
        Ref<ISeasonSaleStaticDataProvider> staticData;
        Ref<ISeasonSalePersistentDataProvider> persistentData;
        Ref<ISeasonSaleEventListener> listener;
        Ref<ISeasonSaleParametersChecker> parametersChecker;
        Ref<ISeasonSaleInAppValidator> inAppValidator;
    };

    void Initialize(const Ports& ports);
    /// Tells the listener of each sale that has opened, still runs, or has ended.
    void Refresh() { RefreshSalesState(); }
    /// Records the purchase for every sale of that pack. The next refresh hides them.
    void Purchased(const std::string& inAppId, int paidAt);

private:
    void InitSalesState();
    void ReadDataFromProviders();
    void RefreshSalesState();
    void RefreshSale(const Ref<SeasonSaleModel>& sale, int now);
    void UpdateState(SeasonSaleModel& sale, int now) const;

    Ports _ports;
    List<Ref<SeasonSaleModel>> _sales;
};

} // namespace game
