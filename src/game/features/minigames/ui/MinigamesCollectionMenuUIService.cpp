/*
 * Builds the models for the popup that lists the minigames. The service creates the menu's model,
 * which walks the static minigame table and creates one card model per id. A card model keeps just
 * that id and asks the minigames UI service for illustration, name and description.
 */
#include "game/features/minigames/ui/MinigamesCollectionMenuUIService.h"

#include "engine/render/sprites/Sprite.h"
#include "game/features/minigames/ui/MinigamesUIService.h"
#include "game/park/tables/MarketGameStaticModel.h"
#include "game/ui/UIServices.h"

namespace game {

DESCRIBE(MinigameCollectionWidgetUIModel) {
    INJECT(_uiService);
}

MinigameCollectionWidgetUIModel::MinigameCollectionWidgetUIModel(std::string minigameId)
    : _minigameId(std::move(minigameId)) {}

Ref<Sprite> MinigameCollectionWidgetUIModel::Illustration() const {
    return _uiService->GetMinigameIllustration(_minigameId);
}

std::string MinigameCollectionWidgetUIModel::Name() const {
    return _uiService->GetName(_minigameId);
}

std::string MinigameCollectionWidgetUIModel::Description() const {
    return _uiService->GetDescription(_minigameId);
}

DESCRIBE(MinigamesCollectionMenuUIModel) {
    INJECT(_container, _staticModel);
}

List<Ref<IMinigameCollectionWidgetUIModel>> MinigamesCollectionMenuUIModel::MinigameCollectionModels() const {
    List<Ref<IMinigameCollectionWidgetUIModel>> models;
    for (const std::string& id : _staticModel->minigames.Keys()) {
        // The table's "DEFAULT" key is not a game, so it gets no card: the keys DEFAULT, A and B
        // give two models, in the order the table returns them. An empty table gives an empty
        // list.
        if (id != "DEFAULT") {
            // The card model has an injected service, so the container creates it. It takes its
            // own copy of the id.
            models.Add(_container->Create<MinigameCollectionWidgetUIModel>(id));
        }
    }
    return models;
}

DESCRIBE(MinigamesCollectionMenuUIService) {
    INJECT(_container);
}

Ref<IMinigamesCollectionMenuUIModel> MinigamesCollectionMenuUIService::GetMenuUIModel() const {
    return _container->Create<MinigamesCollectionMenuUIModel>();
}

BIND_UI_SERVICE(IMinigamesCollectionMenuUIService, MinigamesCollectionMenuUIService);

} // namespace game
