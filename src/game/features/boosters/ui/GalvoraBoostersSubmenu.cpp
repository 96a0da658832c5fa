/*
 * Lists the park boosters on sale, one pooled card for each offer whose item and booster are both
 * in the tables. RefreshWidgets returns the old cards to the pool, takes cards for the current
 * offers and hides the block if there are none. Refresh only redraws the cards already there.
 */
#include "game/features/boosters/ui/GalvoraBoostersSubmenu.h"

#include "game/base/kernel/pools/SceneObjectPool.h"
#include "game/features/boosters/BoosterStaticModel.h"
#include "game/features/inventory/GalvoraItemStaticModel.h"
#include "game/features/inventory/ui/UIItemModel.h"
#include "game/features/store/GalvoraInGameStaticModel.h"
#include "game/park/tables/GalvoraGameStaticModelProvider.h"
#include "game/park/tables/MarketGameStaticModel.h"

namespace game {

DESCRIBE(GalvoraBoostersSubmenu) {
    INJECT(_diContainer, _staticModel, _staticModelProvider);
    INJECT_ID(_gameplayPool, SceneObjectPool::GameplayId);
    FIELDS(_boosterWidgetsParent);
}

void GalvoraBoostersSubmenu::Dispose() {
    // Takes the cards out of the member first, so that a repeated call finds an empty list.
    for (const Ref<GalvoraBoosterShopWidget>& widget : std::exchange(_boosterWidgets, {})) {
        // Unbinds the button before the card goes back to the pool, or its next use would start
        // with the old handler still attached.
        widget->Dispose();
        _gameplayPool->unloadObject(widget->GetNode());
    }
}

void GalvoraBoostersSubmenu::Refresh() {
    for (const Ref<GalvoraBoosterShopWidget>& widget : _boosterWidgets) {
        widget->Refresh();
    }
}

void GalvoraBoostersSubmenu::RefreshWidgets() {
    Dispose();
    for (const Ref<GalvoraInGameStaticModel>& offer : _staticModel->FindIngamesByItemType("Booster")) {
        const Ref<GalvoraItemStaticModel> item = _staticModel->GetItem(offer->item);
        const Ref<BoosterStaticModel> booster = _staticModelProvider->GetBooster(offer->item);
        if (item && booster) {
            const auto model = _diContainer->Create<UIGalvoraBoosterModel>(item, booster);
            model->AssociateIngame(offer);
            const auto widget = _gameplayPool->Provide<GalvoraBoosterShopWidget>("GalvoraBoosterShopWidget");
            Node& node = widget->GetNode();
            // A pooled node can bring a transform from its last use, so scale and position are
            // reset under the new parent.
            node.SetParent(_boosterWidgetsParent, Keep::Local);
            node.SetLocalScale(Vec3(1));
            node.SetLocalPosition({});
            // The offer is already attached to the model, as Initialize reads the price straight
            // away.
            _boosterWidgets.Add(widget)->Initialize(model);
        }
    }
    GetNode().SetActive(!_boosterWidgets.IsEmpty());
}

} // namespace game
