/*
 * Turns store packs, in-game articles and gacha spins into the texts, icons and prices that the
 * shop's widgets show. Each model wraps one row of static data and reads it on every call, so
 * nothing is cached here. The manager spin adds live state: it asks the video counters and the
 * shop service by the spin's id, and reduces the answers to one of three button states.
 */
#include "game/features/shop/ShopUIModels.h"

#include "engine/render/sprites/Sprite.h"
#include "game/base/data/gacha/GachaSpinStaticModel.h"
#include "game/base/data/store/InAppStaticModel.h"
#include "game/features/offers/super_video/VideoDailyCounterSpinUseCases.h"
#include "game/features/rewards/spins/GachaViewStaticModel.h"
#include "game/features/shop/IShopUIService.h"
#include "game/features/store/GalvoraInGameStaticModel.h"
#include "game/features/store/ui/IInAppsUIService.h"
#include "game/park/tables/MarketGameStaticModel.h"
#include "game/ui/resources/BasicResourceUIModel.h"
#include "game/ui/resources/IResourcesUIService.h"
#include "game/ui/utils/NumberUtils.h"

namespace game {

DESCRIBE(InAppUIModel) {
    INJECT(_inAppSystem);
}

std::string InAppUIModel::Id() const {
    return _inApp->id;
}

std::string InAppUIModel::Sku() const {
    return _inApp->sku;
}

std::string InAppUIModel::Price() const {
    // The platform's store may have no price to give, so the row's own pseudoprice stands in: 4.99
    // is shown as "4.99$".
    const std::optional<platform::StorePrice> price = _inAppSystem->FindPrice(*_inApp);
    return price ? price->price : fmt::format("{}$", _inApp->pseudoprice);
}

Ref<Sprite> InAppUIModel::Icon() const {
    return Sprite::FindOrReport(_inApp->icon);
}

std::string InAppUIModel::Featured() const {
    return _inApp->featured;
}

std::string InGameUIModel::Id() const {
    return _article->id;
}

Ref<Sprite> InGameUIModel::Icon() const {
    return Sprite::FindOrReport(_article->icon);
}

std::string InGameUIModel::Amount() const {
    // Only the first amount is shown, so {50, 10} reads as 50. An article without amounts shows 0
    // instead of reading an empty array.
    const Array<int>& amounts = _article->currencies_amount;
    return NumberUtils::ToReadableValue(amounts.IsEmpty() ? 0 : amounts.First());
}

std::string InGameUIModel::Price() const {
    return NumberUtils::ToReadableValue(_article->amount);
}

std::string InGameUIModel::Item() const {
    return _article->item;
}

int InGameUIModel::PriceAmount() const {
    return _article->amount;
}

DESCRIBE(SpinUIModel) {
    INJECT(_gameStaticModel);
}

std::string SpinUIModel::Id() const {
    return _spin->id;
}

Ref<Sprite> SpinUIModel::Icon() const {
    return Sprite::FindOrReport(_gameStaticModel->GetGachaView(_spin->gacha)->icon_gacha);
}

Ref<IResourceUIModel> SpinUIModel::Cost() const {
    return New<BasicResourceUIModel>(_spin->resource, _spin->amount);
}

DESCRIBE(ManagerSpinUIModel) {
    INJECT(_shopUIService, _videoSpins);
}

ManagerSpinUIModel::eState ManagerSpinUIModel::State() const {
    // The available video has to be tested first: a spin that has a video at all would otherwise
    // be shown as cooling down even when it can be claimed.
    if (IsVideoAvailable()) {
        return eState::VIDEO;
    }
    return IsVideoSpin() ? eState::VIDEO_COOLDOWN : eState::BUY;
}

bool ManagerSpinUIModel::IsVideoAvailable() const {
    // An owed spin counts as available even when no video is enabled, so the player can still
    // collect a spin that was earned but not delivered.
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
    // The service counts upwards, so a maximum of 3 with 1 counted leaves 2.
    return MaxCounter() - _videoSpins->GetSpinCounter(Id());
}

} // namespace game
