/*
 * Changes the balance of a currency and tells those who listen. The model is always updated first,
 * so the listener and then the statistics get the new total. A spend that exceeds the balance
 * changes nothing and tells nobody, while a reset or a load replaces values without any
 * announcement.
 */
#include "game/park/currencies/CurrencyController.h"

#include "game/park/currencies/CurrenciesPersistenceService.h"
#include "game/park/currencies/FiniteSum.h"

namespace game {

DESCRIBE(CurrencyController) {
    // These two may be missing, so each use below tests for them first. The two on the next line
    // are used without a test and must be bound.
    INJECT_OPTIONAL(_eventListener, _statistic);
    INJECT(_persistenceService, _modelConversor);
}

CurrencyController::CurrencyController(const std::string& currencyType) {
    SetCurrencyType(currencyType);
}

void CurrencyController::AddAmount(double amount, const List<std::string>& context, const std::string& tag) {
    _model->amount = FiniteSum(_model->amount, amount);
    _model->accumulatedAmount = FiniteSum(_model->accumulatedAmount, amount);
    _model->lifetimeAmount = FiniteSum(_model->lifetimeAmount, amount);
    if (_eventListener) {
        _eventListener->OnAmountAdded(amount, _model->amount, _model->currencyType, context, tag);
    }
    if (_statistic) {
        // This one takes the amount just added; the two calls after it take the new balance.
        _statistic->AddToAccumulatedAmount(amount, _model->currencyType);
        _statistic->SetCurrentAmount(_model->amount, _model->currencyType);
        _statistic->SetMaxReachedAmount(_model->amount, _model->currencyType);
    }
}

bool CurrencyController::SpendAmount(double amount, const List<std::string>& context, const std::string& tag) {
    // The whole price or nothing: with a balance of 50, a price of 50 passes and leaves 0, while
    // 51 returns false.
    if (!CanAffordCurrencyPrice(amount)) {
        return false;
    }
    _model->amount -= amount;
    if (_eventListener) {
        _eventListener->OnAmountSpent(amount, _model->amount, _model->currencyType, context, tag);
    }
    if (_statistic) {
        _statistic->SetCurrentAmount(_model->amount, _model->currencyType);
    }
    return true;
}

void CurrencyController::SetAmount(double amount, const std::string& tag) {
    _model->amount = 0;
    // Going through AddAmount gets the new balance announced. The context is empty, which
    // CurrenciesEventListener takes as a sign to send no analytics event.
    AddAmount(amount, {}, tag);
}

void CurrencyController::ResetCurrency() {
    // The lifetime amount is left out on purpose of the reset, so it keeps counting across resets.
    _model->amount = 0;
    _model->amountPending = 0;
    _model->accumulatedAmount = 0;
}

void CurrencyController::LoadPersistentData(const Ref<CurrencySaveModel>& record) {
    if (record) {
        // The whole model is replaced, so the currency's type comes from the record along with the
        // amounts.
        _model = _modelConversor->FromSaveToModel(*record);
    }
}

} // namespace game
