/*
 * Turns the roulette's reward records into the sprites, texts and colours of the wheel. The
 * wheel's model wraps the records of the current template in view models, which read their record
 * and the services whenever they are asked and cache nothing.
 */
#include "game/features/roulette/ui/UIRouletteModel.h"

#include "engine/render/sprites/Sprite.h"
#include "game/base/kernel/format/ExtensionsUtil.h"
#include "game/features/boosters/time_warps/TimeWarpService.h"
#include "game/features/inventory/GalvoraItemStaticModel.h"
#include "game/features/rotating_events/ui/RotatingEventsRewardsUIService.h"
#include "game/features/roulette/IRouletteSystem.h"
#include "game/features/roulette/RouletteStaticModelsRepository.h"
#include "game/park/tables/MarketGameStaticModel.h"
#include "game/ui/utils/NumberUtils.h"

namespace game {

DESCRIBE(UIRouletteRewardModel) {
    INJECT(_rewardsUIService, _staticModel, _timeWarpService);
}

std::string UIRouletteRewardModel::ID() const {
    return _reward->Id();
}

Ref<Sprite> UIRouletteRewardModel::Icon() const {
    return _rewardsUIService->GetRewardSprite(_reward->Type(), _reward->InternalId());
}

// An item of the type "TimeWarp" shows the money worked out from its own timeAmount, not the
// reward's amount. Everything else, including an item that the cast does not yield, falls through
// to the plain number.
std::string UIRouletteRewardModel::AmountText() const {
    if (_reward->Type() == "item") {
        const Ref<GalvoraItemStaticModel> item =
            _staticModel->GetItem(_reward->InternalId()).As<GalvoraItemStaticModel>();
        if (item && item->type == "TimeWarp") {
            return ToShortUnitWithUnits(
                _timeWarpService->GetAmountOfMoneyGeneratedByTimeWarp(static_cast<float>(item->timeAmount)));
        }
    }
    return NumberUtils::ToReadableValue(_reward->Amount());
}

Color UIRouletteRewardModel::BaseColor() const {
    return ParseOrBlack(_reward->BaseColor());
}

Color UIRouletteRewardModel::GradientColor() const {
    return ParseOrBlack(_reward->GradientColor());
}

Color UIRouletteRewardModel::FrameColor() const {
    return ParseOrBlack(_reward->FrameColor());
}

DESCRIBE(UIRouletteModel) {
    INJECT(_container, _rouletteSystem);
}

bool UIRouletteModel::CanBePlayed() const {
    return _rouletteSystem->IsAvailable();
}

List<Ref<IUIRouletteRewardModel>> UIRouletteModel::Rewards() const {
    List<Ref<IUIRouletteRewardModel>> slices;
    for (const Ref<IRouletteRewardStaticModel>& reward : _rouletteSystem->GetCurrentRewardsTemplate()) {
        // The container fills the injected services, while the record goes to the constructor. New
        // objects are made on each call, so compare slices by ID and not by pointer.
        slices.Add(_container->Create<UIRouletteRewardModel>(reward));
    }
    return slices;
}

} // namespace game
