/*
 * Gives the models of the event's screens their shared services and a way to fetch a sprite by
 * name, with the asset provider resolved at each call.
 */
#include "game/features/rotating_events/ui/RotatingEventUIModel.h"

#include "engine/render/sprites/Sprite.h"
#include "game/base/services/assets/IAssetProvider.h"
#include "game/features/rotating_events/quests/IRotatingEventQuestsSystem.h"

namespace game {

DESCRIBE(RotatingEventUIModel) {
    INJECT(_diContainer, _rotatingEventsService, _questsSystem, _uiService);
}

Ref<Sprite> RotatingEventUIModel::SpriteNamed(const std::string& name) const {
    return _diContainer->Resolve<IAssetProvider>()->ProvideResourceByName<Sprite>(name);
}

} // namespace game
