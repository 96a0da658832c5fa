/*
 * Presents the table of resources as a list of currencies, by wrapping each row in an adapter that
 * answers the currency's questions from that row.
 */
#include "game/park/currencies/CurrenciesRepository.h"

#include "game/base/data/model/IGameStaticModel.h"
#include "game/park/currencies/GalvoraResourceStaticModel.h"

namespace game {

namespace {

/// A row of the table of resources, seen as a currency.
class ResourceOfTable : public IResourceStaticModel {
public:
    explicit ResourceOfTable(const Ref<ResourceStaticModel>& record) : _record(record) {}

    std::string Id() const override { return _record->id; }
    std::string Resource() const override { return _record->resource; }
    int InitialAmount() const override { return _record->initial; }
    bool IsPremium() const override { return _record->premium; }
    std::string Icon() const override { return _record->icon; }

private:
    // The row is held by reference and read again by each getter, so the adapter keeps no values
    // of its own that could fall out of step with it.
    Ref<ResourceStaticModel> _record;
};

} // namespace

DESCRIBE(CurrenciesRepository) {
    INJECT(_staticModel);
}

List<Ref<IResourceStaticModel>> CurrenciesRepository::GetResourceStaticModels() const {
    List<Ref<IResourceStaticModel>> models;
    // The table's key is not used: a currency takes its id from the row. An empty table gives an
    // empty list.
    for (const auto& [id, record] : _staticModel->resources) {
        models.Add(New<ResourceOfTable>(record));
    }
    return models;
}

} // namespace game
