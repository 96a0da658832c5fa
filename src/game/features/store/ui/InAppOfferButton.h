/*
 * Declares a buy button that changes its face with the pack's discount. The model decides the
 * state, the button passes that on in RefreshInternal, and the state widget tied to that enum
 * value writes the prices. Both faces share a base that shows the regular price, and the discount
 * face adds the price to pay and the percentage.
 */
#pragma once

#include "game/ui/widgets/base/WidgetWithStates.h"

namespace engine {
class Label;
} // namespace engine

namespace game {

class GalvoraButton;
class GalvoraInAppStaticModel;
class IInAppsUIService;

/// The price of a pack, with or without a discount.
class IInAppOfferButtonUIModel : public virtual Object {
public:
    enum class eState { REGULAR, DISCOUNT };

    // Follows the flag alone: an off value above 0 does not bring up the discount face while
    // IsDiscountActive is false.
    eState State() const { return IsDiscountActive() ? eState::DISCOUNT : eState::REGULAR; }
    virtual bool IsDiscountActive() const = 0;
    /// The percentage taken off.
    virtual float OffValue() const = 0;
    /// What is paid, and what it was before.
    virtual std::string DiscountedPrice() const = 0;
    // The regular face shows this one and never DiscountedPrice, so it must be filled even when
    // there is no discount.
    virtual std::string RegularPrice() const = 0;
};
ENUM_NAMES(IInAppOfferButtonUIModel::eState, REGULAR, DISCOUNT);

/// Answers what it was given.
class InAppOfferButtonUIModel : public IInAppOfferButtonUIModel {
public:
    /// With the pack's own discount.
    static Ref<InAppOfferButtonUIModel> Of(const IInAppsUIService& prices, const std::string& inAppId);

    // Leaves a regular, undiscounted model with empty texts, for a caller that sets the public
    // fields itself.
    InAppOfferButtonUIModel() = default;
    InAppOfferButtonUIModel(bool isDiscountActive, float offValue, std::string discountedPrice,
                            std::string regularPrice)
        : isDiscountActive(isDiscountActive),
          offValue(offValue),
          discountedPrice(std::move(discountedPrice)),
          regularPrice(std::move(regularPrice)) {}

    bool IsDiscountActive() const override { return isDiscountActive; }
    float OffValue() const override { return offValue; }
    std::string DiscountedPrice() const override { return discountedPrice; }
    std::string RegularPrice() const override { return regularPrice; }

    bool isDiscountActive = false;
    // In percent, not as a share: a quarter off is 25, not 0.25.
    float offValue = 0;
    std::string discountedPrice;
    std::string regularPrice;
};

/// The button that buys a pack.
class InAppOfferButton : public WidgetWithStates<IInAppOfferButtonUIModel> {
public:
    static void Describe(Type<InAppOfferButton>& type);

    Event<>& onClick() const;
    bool Interactable() const;

protected:
    // The state is taken from the model on each refresh, so a model whose discount has ended turns
    // the button back to its regular face.
    void RefreshInternal() override { SetState(_model->State()); }

private:
    Ref<GalvoraButton> _button;
};

/// A face of that button.
class InAppOfferButtonBaseState : public StateWidget<IInAppOfferButtonUIModel> {
public:
    static void Describe(Type<InAppOfferButtonBaseState>& type);

    void Refresh() override;

private:
    Ref<Label> _regularPriceLabel;
};

// Needs nothing beyond the base, whose single label is the price to pay when there is no discount.
class InAppOfferButtonRegularState
    : public StateFor<InAppOfferButtonBaseState, IInAppOfferButtonUIModel::eState::REGULAR> {};

class InAppOfferButtonDiscountState
    : public StateFor<InAppOfferButtonBaseState, IInAppOfferButtonUIModel::eState::DISCOUNT> {
public:
    static void Describe(Type<InAppOfferButtonDiscountState>& type);

    void Refresh() override;

private:
    Ref<Label> _discountedPriceLabel;
    Ref<Label> _offLabel;
};

} // namespace game
