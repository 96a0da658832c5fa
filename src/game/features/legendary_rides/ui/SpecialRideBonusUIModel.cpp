/*
 * Turns the data of a ride's bonuses and skins into the texts, sprites and states that cards show.
 * Both kinds of model share StateOf, which compares a level with the one that grants the item.
 * Names and descriptions come from one text table, under the item's key plus a suffix. For a
 * bonus, an empty generator id decides both how the value is written and which scope is named.
 */
#include "game/features/legendary_rides/ui/SpecialRideBonusUIModel.h"

#include "engine/core/locale/Localization.h"
#include "engine/render/sprites/Sprite.h"
#include "game/features/legendary_rides/tokens/ITokenEntitySystem.h"
#include "game/features/rotating_events/ui/IQuestRelatedRotatingEventUIService.h"
#include "game/park/bonuses/BonusesConstants.h"
#include "game/ui/resources/IResourcesUIService.h"
#include "game/ui/utils/NumberUtils.h"

namespace game {
namespace {

constexpr const char* TextTable = "RESEARCHES";

// Only an exact match counts as obtained, so a grant lapses once the ride passes its level. With a
// required level of 3, level 2 gives NOT_OBTAINED, 3 gives OBTAINED and 4 gives FORMERLY_OBTAINED.
eSpecialRideGrantState StateOf(int level, int requiredLevel) {
    if (level == requiredLevel) {
        return eSpecialRideGrantState::OBTAINED;
    }
    return level < requiredLevel ? eSpecialRideGrantState::NOT_OBTAINED : eSpecialRideGrantState::FORMERLY_OBTAINED;
}

} // namespace

DESCRIBE(SpecialRideBonusUIModel) {
    INJECT(_resourcesUIService, _rotatingEventUIService);
}

eSpecialRideGrantState SpecialRideBonusUIModel::State() const {
    return StateOf(_tokenEntityLevel, _bonus.requiredLevel);
}

Ref<Sprite> SpecialRideBonusUIModel::BonusIcon() const {
    return Sprite::FindOrReport(_bonus.iconName);
}

std::string SpecialRideBonusUIModel::BonusValue() const {
    // A park-wide bonus reads as an operator and a percentage, a single ride's as a multiplier, so
    // a value of 2 on one ride becomes "x2".
    return IsGlobal() ? BonusesConstants::GetOperator(_bonus.id) + ToPercentage(_bonus.value)
                      : "x" + NumberUtils::ToReadableValue(_bonus.value);
}

std::string SpecialRideBonusUIModel::BonusName() const {
    return Format(Localization::Get(_bonus.localizationKey + "_NAME", TextTable), BonusValue());
}

std::string SpecialRideBonusUIModel::BonusDesc() const {
    // A description can place the value, the limited uses and the scope, in that order, while a
    // name is given the value alone.
    return Format(Localization::Get(_bonus.localizationKey + "_DESC", TextTable), BonusValue(), _bonus.limitedUses,
                  ScopeName());
}

Ref<Sprite> SpecialRideBonusUIModel::ValueIcon() const {
    return _resourcesUIService->GetResourceDefaultIcon(eResource::MONEY);
}

std::string SpecialRideBonusUIModel::ScopeName() const {
    return IsGlobal() ? Localization::Get("UI_GLOBAL_BONUS") : _rotatingEventUIService->GetRideName(_bonus.generatorId);
}

SpecialRideSkinUIModel::SpecialRideSkinUIModel(std::string iconName, std::string localizationKey, int requiredLevel,
                                               const Ref<ITokenEntityController>& tokenEntity)
    : _iconName(std::move(iconName)),
      _localizationKey(std::move(localizationKey)),
      _requiredLevel(requiredLevel),
      _tokenEntity(tokenEntity) {}

eSpecialRideGrantState SpecialRideSkinUIModel::State() const {
    return StateOf(_tokenEntity->Model()->Level(), _requiredLevel);
}

Ref<Sprite> SpecialRideSkinUIModel::SkinIcon() const {
    return Sprite::FindOrReport(_iconName);
}

std::string SpecialRideSkinUIModel::SkinDescription() const {
    return Localization::Get(_localizationKey + "_DESC", TextTable);
}

} // namespace game
