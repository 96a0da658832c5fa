#pragma once

#include "game/park/currencies/CurrencyController.h"
#include "game/park/currencies/IPremiumCurrencyController.h"

namespace game {

class CallFactory;
class UserModel;

/// What the table of resources says of one currency.
class IResourceStaticModel : public virtual Object {
public:
    virtual std::string Id() const = 0;

    /// The currency's static id.
    virtual std::string Resource() const = 0;
    virtual int InitialAmount() const = 0;
    virtual bool IsPremium() const = 0;
    virtual std::string Icon() const = 0;
};

/// A local currency that travels in the park's save.
class IGalvoraCurrencyController : public virtual ICurrencyController {
public:
    virtual Ref<CurrencySaveModel> GeneratePersistentData() const = 0;
    virtual void LoadPersistentData(const Ref<CurrencySaveModel>& record) = 0;
};

/// A local currency of the park.
class GalvoraCurrencyController : public CurrencyController, public IGalvoraCurrencyController {
public:
    explicit GalvoraCurrencyController(const Ref<IResourceStaticModel>& staticModel)
        : CurrencyController(staticModel->Resource()), _staticModel(staticModel) {}

    const Ref<IResourceStaticModel>& StaticModel() const { return _staticModel; }

    /// Gives it what a new player starts with.
    void Initialize() { SetAmount(_staticModel->InitialAmount()); }

    Ref<CurrencySaveModel> GeneratePersistentData() const override {
        return CurrencyController::GeneratePersistentData();
    }
    void LoadPersistentData(const Ref<CurrencySaveModel>& record) override {
        CurrencyController::LoadPersistentData(record);
    }

private:
    Ref<IResourceStaticModel> _staticModel;
};

/// A premium currency of the park: it reads the player's account, and spends through the server.
class GalvoraPremiumCurrencyController : public IGalvoraPremiumCurrencyController {
public:
    static void Describe(Type<GalvoraPremiumCurrencyController>& type);

    explicit GalvoraPremiumCurrencyController(const Ref<IResourceStaticModel>& staticModel)
        : _staticModel(staticModel) {}

    const Ref<IResourceStaticModel>& StaticModel() const { return _staticModel; }
    std::string CurrencyType() const override { return _staticModel->Resource(); }
    bool CanAffordPremiumPrice(int amount) const override { return amount <= GetPremiumAmount(); }
    int GetPremiumAmount() const override;

    void SpendPremiumCurrency(int amount, const List<std::string>& context, const Action<>& onSuccess = {},
                              const Action<>& onError = {}) override;
    RoutineOf<bool> SpendPremiumCurrencyAsync(int amount, List<std::string> context) override;

private:
    Ref<IResourceStaticModel> _staticModel;
    Inject<UserModel> _userModel;
    Inject<CallFactory> _callFactory;
    Inject<IPremiumCurrencyEventsListener> _eventsListener;
};

} // namespace game
