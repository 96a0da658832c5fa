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

/// For previews.
class TestSeasonalSaleShopOfferWidgetUIModel : public ISeasonalSaleShopOfferWidgetUIModel {
public:
    std::string SeasonSaleId() const override { return saleId; }
    int TimeLeft() const override { return timeLeft; }
    float OffValue() const override { return offValue; }
    std::string SeasonSaleVisualId() const override { return visualId; }

    std::string saleId;
    int timeLeft = 0;
    float offValue = 0;
    std::string visualId;
};

} // namespace game
