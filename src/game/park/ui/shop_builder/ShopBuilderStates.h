#pragma once

#include "game/park/ui/construction/UnderConstructionListeners.h"
#include "game/park/ui/shop_builder/IShopBuilderWidgetUIModel.h"
#include "game/ui/widgets/base/WidgetWithStates.h"

namespace engine {
class CanvasGroup;
class Image;
class Label;
} // namespace engine

namespace game {

class BuyButtonBasic;
class GalvoraButton;
class UnderConstructionWidget;

/// What every layout of a ride's card shows: its name, its description and its picture.
class ShopBuilderBaseState : public StateWidget<IShopBuilderWidgetUIModel> {
public:
    using eState = IShopBuilderWidgetUIModel::eState;
    using ShopAction = Action<std::string>;

    static void Describe(Type<ShopBuilderBaseState>& type);

    /// Each is given the ride's id. Until they are set, clicks do nothing.
    virtual void SetListener(const ShopAction& onPurchaseClicked, const ShopAction& onOpenEvolutionsClicked,
                             const ShopAction& onStartConstructionClicked,
                             const ShopAction& onFinishConstructionWithGemsClicked);
    void Refresh() override;

protected:
    virtual bool IsCanvasInteractable() const { return _model->IsCanvasInteractable(); }

    ShopAction _onPurchaseClicked;
    ShopAction _onOpenEvolutionsClicked;
    ShopAction _onStartConstructionClicked;
    ShopAction _onFinishConstructionWithGemsClicked;

private:
    Ref<Label> _titleLabel;
    Ref<Label> _descriptionLabel;
    Ref<Image> _icon;
    Ref<CanvasGroup> _canvasGroup;
};

/// The ride stands in the park.
class ShopBuilderBuiltState : public StateFor<ShopBuilderBaseState, ShopBuilderBaseState::eState::BUILT> {};

/// The ride is still locked; a button leads to the evolutions.
class ShopBuilderBlockedState : public StateFor<ShopBuilderBaseState, ShopBuilderBaseState::eState::BLOCKED> {
public:
    static void Describe(Type<ShopBuilderBlockedState>& type);

protected:
    void SubscribeToEventsInternal() override;
    bool IsCanvasInteractable() const override { return true; }

private:
    void OnOpenEvolutionsClicked() { _onOpenEvolutionsClicked(_model->ShopId()); }

    Ref<GalvoraButton> _openEvolutionsButton;
};

/// A layout with a button that costs something.
class ShopBuilderPricedState : public ShopBuilderBaseState {
public:
    static void Describe(Type<ShopBuilderPricedState>& type);

protected:
    void SubscribeToEventsInternal() override;
    virtual void OnBuyButtonClicked() = 0;

    Ref<BuyButtonBasic> _buyButton;
};

/// The ride is built at once for its price.
class ShopBuilderToPurchaseState : public StateFor<ShopBuilderPricedState, ShopBuilderBaseState::eState::TOPURCHASE> {
public:
    void Refresh() override;
    void OnBuildButtonClicked() { _onPurchaseClicked(_model->ShopId()); }

protected:
    void OnBuyButtonClicked() final { OnBuildButtonClicked(); }

private:
    void RefreshBuildButton();
};

/// The same where rides take time to build, for one that needs none.
class ShopBuilderResearchedToPurchaseState
    : public StateFor<ShopBuilderToPurchaseState, ShopBuilderBaseState::eState::RESEARCHEDTOPURCHASE> {};

/// The ride's construction has yet to be paid and started. The button follows the money alone.
class ShopBuilderNeedConstructionState
    : public StateFor<ShopBuilderPricedState, ShopBuilderBaseState::eState::NEEDCONSTRUCTION> {
public:
    static void Describe(Type<ShopBuilderNeedConstructionState>& type);

    void Refresh() override;
    void OnStartConstructionClicked() { _onStartConstructionClicked(_model->ShopId()); }

protected:
    void OnBuyButtonClicked() final { OnStartConstructionClicked(); }

private:
    Ref<Label> _constructionDurationLabel;
    Ref<Label> _discoveryLabel;
    Ref<Node> _discoveryCost;
    Ref<Label> _moneyLabel;
};

/// The ride is being built, and gems can finish it.
class ShopBuilderUnderConstructionState
    : public StateFor<ShopBuilderBaseState, ShopBuilderBaseState::eState::UNDERCONSTRUCTION>,
      public IUnderConstructionWidgetEventsListener {
public:
    static void Describe(Type<ShopBuilderUnderConstructionState>& type);

    void Refresh() override;
    void OnCompleteRideEvolutionButtonClicked(const std::string& rideId) override;

protected:
    void SubscribeToEventsInternal() override;
    void SetDataInternal(const Ref<IShopBuilderWidgetUIModel>& model) override;

private:
    Ref<UnderConstructionWidget> _underConstructionWidget;
};

} // namespace game
