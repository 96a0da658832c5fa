#pragma once

#include "game/park/currencies/CurrencyModel.h"

namespace game {

/// Stores one currency on its own.
class ICurrencyPersistenceService : public virtual Object {
public:
    /// Empty when nothing is stored.
    virtual Ref<CurrencySaveModel> Load() = 0;
    virtual void Save(const Ref<CurrencySaveModel>& record) = 0;
};

/// Stores nothing: the park's currencies travel in the park's own save.
class CurrenciesPersistenceService : public ICurrencyPersistenceService {
public:
    Ref<CurrencySaveModel> Load() override { return nullptr; }
    void Save(const Ref<CurrencySaveModel>& record) override {}
};

} // namespace game
