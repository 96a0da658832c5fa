/*
 * Keeps one currency's amounts in a single model, which the getters read and the add, spend, set
 * and reset methods change. Changes are reported to an optional listener and statistic. For
 * saving, the conversor turns the model into a record and back; the record goes either through the
 * persistence service, with Load and Save, or directly to a caller such as CurrenciesSystem that
 * gathers several currencies into one save.
 */
#pragma once

#include "game/park/currencies/CurrenciesPersistenceService.h"
#include "game/park/currencies/CurrencyAnalyticsService.h"
#include "game/park/currencies/CurrencyModel.h"
#include "game/park/currencies/ICurrencyController.h"

namespace game {

/// Turns a currency into its save record and back.
class ICurrencyModelConversor : public virtual Object {
public:
    virtual Ref<CurrencyModel> FromSaveToModel(const CurrencySaveModel& record) const = 0;
    virtual Ref<CurrencySaveModel> FromModelToSave(const CurrencyModel& model) const = 0;
};

/// Keeps the balance of one currency, and reports its changes to the listener and the statistics if there are any.
class CurrencyController : public virtual ICurrencyController {
public:
    static void Describe(Type<CurrencyController>& type);

    // Sets only the type; the amounts start as a new model has them.
    explicit CurrencyController(const std::string& currencyType);

    std::string CurrencyType() const override { return _model->currencyType; }
    void SetCurrencyType(const std::string& currencyType) { _model->currencyType = currencyType; }

    /// The type without its underscores.
    std::string CurrencyTypeForAnalytics() const { return _analyticsService.NameOf(_model->currencyType); }

    double GetAmount() const override { return _model->amount; }
    double GetAmountPending() const override { return _model->amountPending; }
    double GetAccumulatedAmount() const override { return _model->accumulatedAmount; }
    double GetLifeTimeAmount() const override { return _model->lifetimeAmount; }
    // A price equal to the balance can be paid. SpendAmount relies on this test to keep a spend
    // from taking more than there is.
    bool CanAffordCurrencyPrice(double amount) const override { return amount <= _model->amount; }

    void AddAmount(double amount, const List<std::string>& context, const std::string& tag = {}) override;
    bool SpendAmount(double amount, const List<std::string>& context, const std::string& tag = {}) override;
    void SetAmount(double amount, const std::string& tag = {}) override;
    // Only stores the number: the balance stays as it is, and neither the listener nor the
    // statistic is told.
    void SetAmountPending(double amount) override { _model->amountPending = amount; }
    void ResetCurrency() override;

    // With CurrenciesPersistenceService bound, the record is empty and the balance stays as it is,
    // and Save has no effect.
    void Load() override { LoadPersistentData(_persistenceService->Load()); }
    void Save() override { _persistenceService->Save(GeneratePersistentData()); }
    // Converts the model as it is at this moment.
    Ref<CurrencySaveModel> GeneratePersistentData() const { return _modelConversor->FromModelToSave(*_model); }

    /// An absent record leaves the currency as it is.
    void LoadPersistentData(const Ref<CurrencySaveModel>& record);

protected:
    // Made together with the object, since the constructor already writes the type into it. The
    // methods use it without a check, so it must never be empty, and a conversor must always
    // return a model.
    Ref<CurrencyModel> _model = New<CurrencyModel>();

private:
    Inject<ICurrencyEventListener> _eventListener;
    Inject<ICurrencyStatistic> _statistic;
    Inject<ICurrencyPersistenceService> _persistenceService;
    Inject<ICurrencyModelConversor> _modelConversor;
    CurrencyAnalyticsService _analyticsService;
};

} // namespace game
