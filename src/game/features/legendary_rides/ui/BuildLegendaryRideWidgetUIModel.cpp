/*
 * Answers everything a ride's entry in the build office shows. The ride's level comes from its
 * token entity, while the id from its record is the key for each lookup in the slot system and the
 * rotating event service. State is derived from level and slots, and the assign alert is derived
 * from state. No result is cached, so each getter reads the current values.
 */
#include "game/features/legendary_rides/ui/BuildLegendaryRideWidgetUIModel.h"

#include "engine/core/locale/Localization.h"
#include "game/features/legendary_rides/slots/ITokenGeneratorSlotSystem.h"
#include "game/features/legendary_rides/tokens/ITokenEntitySystem.h"
#include "game/features/rotating_events/ui/IQuestRelatedRotatingEventUIService.h"
#include "game/park/generators/model/GeneratorStaticModel.h"

namespace game {

DESCRIBE(BuildLegendaryRideWidgetUIModel) {
    INJECT(_slotSystem, _rotatingEventUIService);
}

std::string BuildLegendaryRideWidgetUIModel::RideId() const {
    return _record->id;
}

IBuildLegendaryRideWidgetUIModel::eState BuildLegendaryRideWidgetUIModel::State() const {
    // Level decides first: below 1 the ride is LOCKED and the slot system is not asked.
    if (Level() < 1) {
        return eState::LOCKED;
    }
    return _slotSystem->IsGeneratorActive(RideId()) ? eState::ASSIGNED : eState::AVAILABLE;
}

Ref<Sprite> BuildLegendaryRideWidgetUIModel::RideIcon() const {
    return _rotatingEventUIService->GetEventRideSprite(RideId());
}

std::string BuildLegendaryRideWidgetUIModel::Name() const {
    return _rotatingEventUIService->GetRideName(RideId());
}

int BuildLegendaryRideWidgetUIModel::Level() const {
    return _tokenEntity->Model()->Level();
}

bool BuildLegendaryRideWidgetUIModel::ShowAssignAlert() const {
    return State() == eState::AVAILABLE && _slotSystem->IsAnySlotFree();
}

int BuildLegendaryRideWidgetUIModel::CurrentTokensAmount() const {
    return _tokenEntity->Model()->Tokens();
}

std::string BuildLegendaryRideWidgetUIModel::LockInfo() const {
    return Localization::Get("UI_QUEST_EVENT_TITLE");
}

List<Ref<ISpecialRideBonusUIModel>> BuildLegendaryRideWidgetUIModel::BonusModels() const {
    // The service takes a level counted from 0, so level 1 asks for 0 and level 3 for 2. At level
    // 0 the difference is -1, which max lifts to 0, so a locked ride asks for the same bonuses as
    // one at level 1.
    return _rotatingEventUIService->GetSpecialRideBonusUIModels(RideId(), std::max(0, Level() - 1));
}

Ref<ISpecialRideSkinUIModel> BuildLegendaryRideWidgetUIModel::SkinModel() const {
    const List<Ref<ISpecialRideSkinUIModel>> skins =
        _rotatingEventUIService->GetSpecialRideSkinUIModels(RideId(), 0, false);
    // Only the first skin is used, and First is reached only when the list has one.
    return skins.IsEmpty() ? nullptr : skins.First();
}

} // namespace game
