/*
 * Presents the park's premium bonus table as a list of read-only records. Each row is wrapped in
 * an adapter that answers from the row's fields, so callers depend on the record interface and not
 * on the table's layout.
 */
#include "game/features/offers/premium_bonuses/PremiumBonusesRepository.h"

#include "game/features/offers/premium_bonuses/IPremiumBonusesSystem.h"
#include "game/features/offers/premium_bonuses/PremiumBonusGameStaticModel.h"
#include "game/park/generators/views/GeneratorViewBase.h"
#include "game/park/tables/MarketGameStaticModel.h"

namespace game {

/// Reads a row of the table.
class PremiumBonusStaticModel : public IPremiumBonusStaticModel {
public:
    explicit PremiumBonusStaticModel(const Ref<PremiumBonusGameStaticModel>& row) : _row(row) {}

    std::string Id() const override { return _row->id; }
    std::string GeneratorId() const override { return _row->generator_id; }
    std::string BonusId() const override { return _row->bonus_id; }
    float BonusValue() const override { return _row->bonus_value; }
    int Price() const override { return _row->price; }

private:
    // Held by reference, so the getters above report what the row contains at the time of the
    // call.
    Ref<PremiumBonusGameStaticModel> _row;
};

DESCRIBE(PremiumBonusesRepository) {
    INJECT(_staticModel);
}

// Makes new wrappers on each call, so compare records by Id and not by reference.
List<Ref<IPremiumBonusStaticModel>> PremiumBonusesRepository::GetPremiumBonusStaticModels() const {
    return _staticModel->premiumBonuses.Values().Select(
        [](const auto& row) -> Ref<IPremiumBonusStaticModel> { return New<PremiumBonusStaticModel>(row); });
}

} // namespace game
