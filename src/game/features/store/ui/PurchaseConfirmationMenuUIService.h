#pragma once

#include "game/features/store/ui/PurchaseConfirmationData.h"

namespace game {

class GalvoraUISystem;
class IResourceUIModel;

/// What the confirmation of a purchase shows.
class IPurchaseConfirmationMenuUIModel : public virtual Object {
public:
    virtual std::string Title() const = 0;
    virtual std::string Info() const = 0;
    virtual List<Ref<IPurchasePreviewWidgetUIModel>> PreviewModels() const = 0;
    /// As it is now.
    virtual Ref<IResourceUIModel> Cost() const = 0;
};

class IPurchaseConfirmationMenuUIService : public virtual Object {
public:
    virtual Ref<IPurchaseConfirmationMenuUIModel> GetMenuUIModel(const PurchaseConfirmationData& data) const = 0;

    /// Hides the menu, and then runs the feature's action, which is what pays.
    virtual void OnPurchaseConfirmationButtonClicked(const Action<>& onConfirm) = 0;
};

/// Serves the `PurchaseConfirmationMenu`.
class PurchaseConfirmationMenuUIService : public IPurchaseConfirmationMenuUIService {
public:
    static void Describe(Type<PurchaseConfirmationMenuUIService>& type);

    Ref<IPurchaseConfirmationMenuUIModel> GetMenuUIModel(const PurchaseConfirmationData& data) const override;
    void OnPurchaseConfirmationButtonClicked(const Action<>& onConfirm) override;

private:
    Inject<GalvoraUISystem> _uiSystem;
};

} // namespace game
