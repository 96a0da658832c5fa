#pragma once

#include "game/park/currencies/eResource.h"
#include "game/ui/buttons/GalvoraRepeatableButton.h"

namespace game {

class GalvoraUISystem;
class IOrderSystem;
class IResourcesUIService;
class IResourceUIModel;
class ResourceWidgetsPool;

/// A button with a price. It raises `onClick`, and shows its effect, only when the player can pay.
class PricedButton : public GalvoraButton {
public:
    bool HasResources() const { return HasEnoughResources(); }

    /// Runs in place of `onClick` when the player cannot pay. It does not keep its receiver alive.
    void SetNoResourcesAction(const Action<>& action) { _notEnoughResourcesAction = action.Weakly(); }

protected:
    virtual bool HasEnoughResources() const = 0;

    void ShowClickFxFeedback() override;
    void PlaySound() override;
    void OnClickInvoke() override;

private:
    Action<> _notEnoughResourcesAction;
};

/// The background and the caption of a priced button, which may tell whether the player can pay.
class AffordabilityLook {
public:
    static void Describe(Type<AffordabilityLook>& type);

    void SetInfo(const std::string& text);

protected:
    void ShowBackground(GalvoraButtonBase& button, const Ref<Image>& background, bool isEnough) const;
    void ShowInfo(bool isEnough) const;

private:
    Ref<Label> _infoLabel;
    bool _changeBackground = false;
    Ref<Sprite> _enoughResourceBackground;
    Ref<Sprite> _notEnoughResourceBackground;
    Color _enoughResourceBackgroundColor;
    Color _notEnoughResourceBackgroundColor;
    Color _enoughResourcesInfoLabelColor;
    Color _notEnoughResourcesInfoLabelColor;
};

/// The same, with the icon and the amount of a single cost.
class SingleCostLook : public AffordabilityLook {
public:
    static void Describe(Type<SingleCostLook>& type);

protected:
    void ShowAmount(const std::string& text, bool isEnough) const;

    Ref<Image> _resourceImage;

private:
    Ref<Label> _resourceAmountLabel;
    Color _enoughResourcesLabelColor;
    Color _notEnoughResourcesLabelColor;
};

/// A button that costs resources. With `_setInteractableByResources` it can be pressed only while the player can pay,
/// which it checks whenever it is ticked. Initialising clears its cost. One that costs gems rests a moment after each
/// purchase, so that a double tap does not buy twice.
class BuyButton : public PricedButton {
public:
    static void Describe(Type<BuyButton>& type);

    void SetResources(const List<Ref<IResourceUIModel>>& resources);
    void SetResources(const Map<eResource, int>& amounts);
    bool IsFree() const;

protected:
    void InitializeInternal() override;
    void TickInternal(float deltaTime) override;
    bool HasEnoughResources() const override;
    void OnClickInvoke() override;
    virtual void OnResourcesSet();

    void RefreshInteractableByResources();

    Inject<IResourcesUIService> _resourcesUIService;
    Inject<GalvoraUISystem> _uiSystem;
    List<Ref<IResourceUIModel>> _resources;

private:
    bool CostsGems() const;

    bool _setInteractableByResources = false;
    double _restsUntil = 0;
};

/// A buy button that shows one cost.
class BuyButtonBasic : public BuyButton, public SingleCostLook {
public:
    /// Empty until a cost is set.
    Ref<IResourceUIModel> Cost() const;
    void SetCost(const Ref<IResourceUIModel>& resource);
    void SetCost(eResource resource, double amount);
    void Refresh();

protected:
    void OnResourcesSet() override;

    virtual void RefreshBackground();
    virtual void RefreshResourceIcon();
    virtual void RefreshCostLabel();
    virtual void RefreshInfo();
};

/// Buys again and again while it is held.
class BuyButtonRepeatable : public Repeatable<BuyButtonBasic> {};

/// A buy button that shows several costs.
class BuyButtonMultipleCost : public BuyButton, public AffordabilityLook {
public:
    static void Describe(Type<BuyButtonMultipleCost>& type);

    void Refresh();

protected:
    void OnResourcesSet() override;

    virtual void RefreshResources();
    virtual void RefreshBackground();
    virtual void RefreshInfo();

private:
    Ref<ResourceWidgetsPool> _resourceWidgetsPool;
};

/// A button that is paid with the stars of the orders. It can be pressed also when they do not suffice.
class OrderBuyButton : public PricedButton, public SingleCostLook {
public:
    static void Describe(Type<OrderBuyButton>& type);

    double Cost() const { return _cost; }
    void SetCost(double cost);
    void Refresh();

protected:
    bool HasEnoughResources() const override;
    virtual void RefreshBackground();

private:
    Inject<IOrderSystem> _orderSystem;
    double _cost = 0;
};

} // namespace game
