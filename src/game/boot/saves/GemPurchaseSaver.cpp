#include "game/boot/saves/GemPurchaseSaver.h"

#include "game/base/data/user/UserModel.h"
#include "game/boot/saves/SaveSystem.h"
#include "game/park/currencies/ResourceUtils.h"
#include "game/park/currencies/eResource.h"
#include "game/ui/waiting/WaitingService.h"

namespace game {

DESCRIBE(GemPurchaseSaver) {
    INJECT(_saveSystem, _userModel);
}

void GemPurchaseSaver::OnInject() {
    if (const Ref<UserResource> gems = _userModel->Resources().GetOr(ResourceUtils::ToStaticId(eResource::GEMS))) {
        gems->Subscribe({this, &GemPurchaseSaver::OnBalance});
    }
}

void GemPurchaseSaver::OnBalance(int gems) {
    if (gems < std::exchange(_lastBalance, gems)) {
        StartRoutine(*this, SaveOnceGranted());
    }
}

/// The reply that brings the new balance has yet to reach the buyer, who may first let the waiting popup go.
Routine GemPurchaseSaver::SaveOnceGranted() {
    co_await EndOfFrame();
    co_await Until([] { return !WaitingService::IsWaiting(); });
    _saveSystem->LocalSave();
}

} // namespace game
