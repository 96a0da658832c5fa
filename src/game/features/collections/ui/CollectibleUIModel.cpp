/*
 * Answers a widget's questions about one figure. Id and amount are read from the wrapped model on
 * each call, so a change shows at the next refresh, while name, icon and figure are looked up by
 * id in the collections' UI service.
 */
#include "game/features/collections/ui/CollectibleUIModel.h"

#include "engine/render/sprites/Sprite.h"
#include "game/base/services/assets/IAssetProvider.h"
#include "game/features/collections/ICollectionsSystem.h"
#include "game/features/collections/ui/CollectionsUIService.h"
#include "game/ui/effects/FigureWidget.h"

namespace game {

DESCRIBE(CollectibleUIModel) {
    INJECT(_collectionsUIService);
}

std::string CollectibleUIModel::Id() const {
    return _collectibleModel->Id();
}

std::string CollectibleUIModel::Name() const {
    return _collectionsUIService->GetCollectibleName(Id());
}

eCollectibleState CollectibleUIModel::State() const {
    // One copy is enough: an amount of 0 is LOCKED, 1 or 5 is UNLOCKED.
    return CurrentAmount() > 0 ? eCollectibleState::UNLOCKED : eCollectibleState::LOCKED;
}

int CollectibleUIModel::CurrentAmount() const {
    return _collectibleModel->Amount();
}

Ref<IFigureUIModel> CollectibleUIModel::FigureUIModel() const {
    return _collectionsUIService->GetCollectibleFigureUIModel(Id());
}

Ref<Sprite> CollectibleUIModel::Icon() const {
    return _collectionsUIService->GetCollectibleIcon(Id());
}

DESCRIBE(FigureCollectibleUIModel) {
    INJECT(_assetProvider);
}

Ref<Sprite> FigureCollectibleUIModel::BaseIcon() const {
    return _assetProvider->ProvideResourceByName("figure_pedestal_normal");
}

Ref<Sprite> FigureCollectibleUIModel::FigureIcon() const {
    // Without a collectible the icon is null, and only the pedestal is left to draw.
    return _collectible ? _assetProvider->ProvideResourceByName(_collectible->Icon()) : nullptr;
}

} // namespace game
