/*
 * Turns a live currency into its save record and back, through one template that copies the shared
 * members by name.
 */
#pragma once

#include "game/park/currencies/GalvoraCurrencyController.h"

namespace game {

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
    // A member added to both classes must be copied here too, or it is back at its default after a
    // save and a load.
    template <class To, class From>
    static Ref<To> CopyAs(const From& from) {
        const Ref<To> to = New<To>();
        to->currencyType = from.currencyType;
        to->amount = from.amount;
        to->amountPending = from.amountPending;
        to->accumulatedAmount = from.accumulatedAmount;
        to->lifetimeAmount = from.lifetimeAmount;
        return to;
    }
};

} // namespace game
