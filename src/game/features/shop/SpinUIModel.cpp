/*
 * Supplies the shop with a spin's icon and cost from static data, and with the state of the video
 * that can pay for a manager spin. All video questions use the spin's own id, so the counters and
 * the owed spin refer to the same pack.
 */
#include "game/features/shop/SpinUIModel.h"

#include "engine/render/sprites/Sprite.h"
#include "game/base/data/gacha/GachaSpinStaticModel.h"
#include "game/features/offers/super_video/VideoDailyCounterSpinUseCases.h"
#include "game/features/rewards/spins/GachaViewStaticModel.h"
#include "game/park/tables/MarketGameStaticModel.h"
#include "game/ui/resources/BasicResourceUIModel.h"
#include "game/ui/resources/IResourcesUIService.h"

namespace game {

DESCRIBE(SpinUIModel) {
    INJECT(_gameStaticModel);
}

std::string SpinUIModel::Id() const {
    return _spin->id;
}

Ref<Sprite> SpinUIModel::Icon() const {
    // The picture belongs to the gacha and not to the spin, so spins of one gacha share it.
    return Sprite::FindOrReport(_gameStaticModel->GetGachaView(_spin->gacha)->icon_gacha);
}

Ref<IResourceUIModel> SpinUIModel::Cost() const {
    return New<BasicResourceUIModel>(_spin->resource, _spin->amount);
}

DESCRIBE(ManagerSpinUIModel) {
    INJECT(_shopUIService, _videoSpins);
}

ManagerSpinUIModel::eState ManagerSpinUIModel::State() const {
    // Ready comes before cooldown, because a spin with a claimable video would pass the second
    // test as well.
    if (IsVideoAvailable()) {
        return eState::VIDEO;
    }
    return IsVideoSpin() ? eState::VIDEO_COOLDOWN : eState::BUY;
}

bool ManagerSpinUIModel::IsVideoAvailable() const {
    return _videoSpins->IsSpinVideoEnabled(Id()) || _shopUIService->IsFreeSpinOwed(Id());
}

bool ManagerSpinUIModel::IsVideoSpin() const {
    return _videoSpins->ExistSpinVideo(Id());
}

int ManagerSpinUIModel::TimeRemainingToNextVideo() const {
    return _videoSpins->GetSpinNextTime(Id());
}

int ManagerSpinUIModel::MaxCounter() const {
    return _videoSpins->GetSpinMaxCounter(Id());
}

int ManagerSpinUIModel::CurrentCounter() const {
    // With a maximum of 5 and 5 counted, 0 is left.
    return MaxCounter() - _videoSpins->GetSpinCounter(Id());
}

} // namespace game
