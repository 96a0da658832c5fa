/*
 * Turns a feature's purchase data into the model that the confirmation menu reads, and passes the
 * confirmation on. Texts and previews are returned as they were given, while the cost is worked
 * out on each request.
 */
#include "game/features/store/ui/PurchaseConfirmationMenuUIService.h"

#include "game/features/store/ui/PurchaseConfirmationDataUIService.h"
#include "game/ui/GalvoraUISystem.h"
#include "game/ui/UIServices.h"
#include "game/ui/resources/BasicResourceUIModel.h"

namespace game {

/// Reads a feature's description of its purchase.
class PurchaseConfirmationMenuUIModel : public IPurchaseConfirmationMenuUIModel {
public:
    explicit PurchaseConfirmationMenuUIModel(PurchaseConfirmationData data) : _data(std::move(data)) {}

    std::string Title() const override { return _data.title; }
    std::string Info() const override { return _data.info; }
    List<Ref<IPurchasePreviewWidgetUIModel>> PreviewModels() const override { return _data.previewModels; }

    Ref<IResourceUIModel> Cost() const override {
        // With a GetCost that now returns 12, a costAmount of 20 is ignored and the model says 12.
        return New<BasicResourceUIModel>(_data.costResource, _data.GetCost ? _data.GetCost() : _data.costAmount);
    }

private:
    // An own copy, so the model does not depend on how long the caller's data lives.
    PurchaseConfirmationData _data;
};

BIND_UI_SERVICE(IPurchaseConfirmationMenuUIService, PurchaseConfirmationMenuUIService);
BIND_UI_SERVICE(IPurchaseConfirmationDataUIService, PurchaseConfirmationDataUIService);

DESCRIBE(PurchaseConfirmationMenuUIService) {
    INJECT(_uiSystem);
}

Ref<IPurchaseConfirmationMenuUIModel>
PurchaseConfirmationMenuUIService::GetMenuUIModel(const PurchaseConfirmationData& data) const {
    return New<PurchaseConfirmationMenuUIModel>(data);
}

void PurchaseConfirmationMenuUIService::OnPurchaseConfirmationButtonClicked(const Action<>& onConfirm) {
    // The action goes along with the hiding instead of being run here. The confirmation menu has
    // to be the top-most one at this point.
    _uiSystem->HideTopMostMenu(onConfirm);
}

} // namespace game
