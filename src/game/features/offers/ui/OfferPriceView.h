#pragma once

#include "game/Game.h"

namespace engine {
class Label;
} // namespace engine

namespace game {

/// The price of a pack that may be on sale.
class IOfferPriceUIModel : public virtual Object {
public:
    /// The full price, and the one to pay now.
    virtual std::string Price() const = 0;
    virtual std::string TimedPrice() const = 0;
    virtual bool IsDiscountActive() const = 0;
    /// The percentage taken off.
    virtual float OffValue() const = 0;
};

/// Gives a model prices that are set and not looked up: for a snapshot, or for a preview.
template <class Model = IOfferPriceUIModel>
class FixedOfferPrice : public Model {
public:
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

    void SetPrices(const IOfferPriceUIModel& other) {
        price = other.Price();
        timedPrice = other.TimedPrice();
        offValue = other.OffValue();
    }

    std::string price;
    std::string timedPrice;
    float offValue = 0;
};

/// The face of a buy button: a price, or one that is struck out beside the lower one and what that saves.
class OfferPriceView : public Component {
public:
    static void Describe(Type<OfferPriceView>& type);

    void Show(const IOfferPriceUIModel& model);
    /// `discount` is the share taken off.
    void Show(const std::string& fullPrice, const std::string& currentPrice, float discount);

private:
    Ref<Node> _normalButtonVisual;
    Ref<Node> _timedButtonVisual;
    Ref<Label> _priceLabel;
    Ref<Label> _oldPriceLabel;
    Ref<Label> _timedPriceLabel;
    Ref<Label> _offLabel;
};

} // namespace game
