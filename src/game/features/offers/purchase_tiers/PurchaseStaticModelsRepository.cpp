/*
 * Looks up purchase tiers by id in the market's table and wraps each row found in a read-only
 * model. The wrapper copies nothing: it holds the row and reads its fields on demand.
 */
#include "game/features/offers/purchase_tiers/PurchaseStaticModelsRepository.h"

#include "game/base/kernel/diagnostics/Debug.h"
#include "game/features/offers/purchase_tiers/PurchaseTierGameStaticModel.h"
#include "game/park/tables/MarketGameStaticModel.h"

namespace game {

/// Reads a row of the table.
class PurchaseTierStaticModel : public IPurchaseTierStaticModel {
public:
    explicit PurchaseTierStaticModel(const Ref<PurchaseTierGameStaticModel>& row) : _row(row) {}

    std::string Id() const override { return _row->id; }
    // Handed out by reference to the row's own list, so a caller who lets go of this model should
    // copy it.
    const List<float>& TierLimits() const override { return _row->tier_limits; }
    int Decrement() const override { return _row->decrement; }
    int Duration() const override { return _row->duration; }

private:
    Ref<PurchaseTierGameStaticModel> _row;
};

DESCRIBE(PurchaseStaticModelsRepository) {
    INJECT(_staticModel);
}

Ref<IPurchaseTierStaticModel> PurchaseStaticModelsRepository::GetStaticModel(const std::string& id) const {
    const Ref<PurchaseTierGameStaticModel> row = _staticModel->purchaseTiers.GetOr(id);
    // Callers must allow for null when the id may be unknown; ids from GetStaticModelIds are keys
    // of this same table.
    if (!row) {
        Debug::LogError("Static model not found for purchase tier " + id);
        return nullptr;
    }
    return New<PurchaseTierStaticModel>(row);
}

List<std::string> PurchaseStaticModelsRepository::GetStaticModelIds() const {
    return _staticModel->purchaseTiers.Keys();
}

} // namespace game
