#pragma once

#include "game/features/offers/ProductOffer.h"

namespace engine {
class Label;
} // namespace engine

namespace game {

class IInAppsUIService;

/// The price of a product that may be on sale.
class IOfferPriceUIModel : public virtual Object {
public:
    /// The pack that sells it now.
    virtual std::string InAppId() const = 0;
    /// The full price, and the one to pay now.
    virtual std::string Price() const = 0;
    virtual std::string TimedPrice() const = 0;
    virtual bool IsDiscountActive() const = 0;
    /// The percentage taken off.
    virtual float OffValue() const = 0;
};

/// Asks whoever knows a product's offer, anew at each look.
class OfferPrice : public IOfferPriceUIModel {
public:
    OfferPrice(const Ref<IInAppsUIService>& prices, std::function<ProductOffer()> offer)
        : _prices(prices), _offer(std::move(offer)) {}

    std::string InAppId() const override { return _offer().inAppId; }
    std::string Price() const override;
    std::string TimedPrice() const override;
    bool IsDiscountActive() const override { return OffValue() > 0; }
    float OffValue() const override { return _offer().discount * 100; }

private:
    Ref<IInAppsUIService> _prices;
    std::function<ProductOffer()> _offer;
};

/// Gives a model the prices of another.
template <class Model>
class OfferPriceOf : public Model {
public:
    void SetPrices(const Ref<IOfferPriceUIModel>& prices) { _prices = prices; }

    std::string InAppId() const override { return _prices->InAppId(); }
    std::string Price() const override { return _prices->Price(); }
    std::string TimedPrice() const override { return _prices->TimedPrice(); }
    bool IsDiscountActive() const override { return _prices->IsDiscountActive(); }
    float OffValue() const override { return _prices->OffValue(); }

private:
    Ref<IOfferPriceUIModel> _prices;
};

/// Gives a model prices that are set and not looked up: for a sale of one pack, or for a preview.
template <class Model = IOfferPriceUIModel>
class FixedOfferPrice : public Model {
public:
    std::string InAppId() const override { return inAppId; }
    std::string Price() const override { return price; }
    std::string TimedPrice() const override { return timedPrice; }
    bool IsDiscountActive() const override { return offValue > 0; }
    float OffValue() const override { return offValue; }

    /// `discount` is the share taken off.
    void SetPrices(const std::string& full, const std::string& current, float discount) {
        price = full;
        timedPrice = current;
        offValue = discount * 100;
    }

    std::string inAppId;
    std::string price;
    std::string timedPrice;
    float offValue = 0;
};

/// The face of a buy button: a price, or one that is struck out beside the lower one and what that saves.
class OfferPriceView : public Component {
public:
    struct Face {
        std::string inAppId;
        std::string fullPrice;
        std::string currentPrice;
        float discount = 0; ///< The share taken off.

        bool operator==(const Face&) const = default;
    };

    static void Describe(Type<OfferPriceView>& type);

    /// Answers whether that has changed anything.
    bool Show(const IOfferPriceUIModel& model);
    bool Show(const Face& face);
    const Face& Shown() const { return _shown; }

private:
    Ref<Node> _normalButtonVisual;
    Ref<Node> _timedButtonVisual;
    Ref<Label> _priceLabel;
    Ref<Label> _oldPriceLabel;
    Ref<Label> _timedPriceLabel;
    Ref<Label> _offLabel;
    Face _shown;
};

} // namespace game
