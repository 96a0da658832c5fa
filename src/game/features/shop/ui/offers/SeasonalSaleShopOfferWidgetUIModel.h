/*
 * Declares what a season sale's banner reads and the model that answers it. The sale arrives
 * through the constructor, and the static record only at injection. OffValue therefore works only
 * after OnInject, while the other getters need just the sale.
 */
#pragma once

#include "game/Game.h"

namespace game {

class MarketGameStaticModel;
class SeasonSaleModel;
class SeasonSaleStaticModel;

/// The season's sale, as its banner in the shop shows it.
class ISeasonalSaleShopOfferWidgetUIModel : public virtual Object {
public:
    virtual std::string SeasonSaleId() const = 0;
    virtual int TimeLeft() const = 0;

    /// The percentage taken off.
    virtual float OffValue() const = 0;
    virtual std::string SeasonSaleVisualId() const = 0;
};

class SeasonalSaleShopOfferWidgetUIModel : public ISeasonalSaleShopOfferWidgetUIModel {
public:
    static void Describe(Type<SeasonalSaleShopOfferWidgetUIModel>& type);

    // The sale must not be null, as OnInject already reads its id.
    explicit SeasonalSaleShopOfferWidgetUIModel(const Ref<SeasonSaleModel>& sale) : _seasonSaleModel(sale) {}

    std::string SeasonSaleId() const override;
    int TimeLeft() const override;
    float OffValue() const override;
    std::string SeasonSaleVisualId() const override;

private:
    void OnInject() override;

    Inject<MarketGameStaticModel> _gameStaticModel;
    Ref<SeasonSaleModel> _seasonSaleModel;
    Ref<SeasonSaleStaticModel> _seasonSaleStaticModel;
};

} // namespace game
