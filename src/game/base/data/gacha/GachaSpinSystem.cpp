/*
 * Launches a spin once local checks have passed. `LaunchSpin` asks `FindRefusal` for a reason to
 * stop; a refusal goes to the error callback without a call, otherwise the call carries the spin's
 * id and its reply supplies the prizes. A separate helper matches text to the kinds of prizes by
 * name.
 */
#include "game/base/data/gacha/GachaSpinSystem.h"

#include "game/base/data/gacha/GachaSpinStaticModel.h"
#include "game/base/data/model/IGameStaticModel.h"
#include "game/base/data/user/UserController.h"
#include "game/base/server/CallFactory.h"
#include "game/base/server/ServerTimeController.h"
#include "game/base/server/calls/CallSpinLaunch.h"

namespace game {

GachaType GachaUtils::ToGachaType(const std::string& typeId) {
    const EnumInfo& kinds = EnumInfoOf(GachaType());
    const int index = kinds.Names().FindIndex([&](const std::string& name) { return EqualsIgnoreCase(name, typeId); });
    // The index is a position among the names, so it has to go through the parallel list of
    // values; casting it directly would fail for an enum with gaps.
    return index < 0 ? GachaType::NONE : static_cast<GachaType>(kinds.Values()[index]);
}

DESCRIBE(GachaSpinSystem) {
    INJECT(_staticModel, _userController, _serverTime, _callFactory);
}

void GachaSpinSystem::LaunchSpin(const std::string& spinId, const OnSpinSuccess& onSuccess,
                                 const OnSpinError& onError) {
    if (const std::optional<int> refusal = FindRefusal(spinId)) {
        CallSpinErrorCallback(*refusal, onError);
        return;
    }
    const auto call = _callFactory->Create<CallSpinLaunch>();
    call->SetSpin(spinId);
    call->Call(Unowned([onSuccess](CallBase& reply) { onSuccess(reply.As<CallSpinLaunch>().prizes); }),
               Unowned([onError] { onError(ErrorCodes::ResultCallError); }));
}

std::optional<int> GachaSpinSystem::FindRefusal(const std::string& spinId) const {
    const Ref<GachaSpinStaticModel> spin = _staticModel->GetGachaSpin(spinId);
    if (!spin) {
        return ErrorCodes::SpinNotFound;
    }
    if (!spin->active) {
        return ErrorCodes::SpinNotActive;
    }
    // The start is included and the end is not: for a run from 09:00 to 17:00, 09:00 passes and
    // 17:00 is refused.
    if (const DateTime now = _serverTime->GetServerTime(); now < spin->start_date || now >= spin->end_date) {
        return ErrorCodes::SpinInvalidDate;
    }
    // An exact balance is enough: 100 held passes for a price of 100.
    if (_userController->GetResourceAmount(spin->resource) < spin->amount) {
        return ErrorCodes::SpinNotEnoughResources;
    }
    return std::nullopt;
}

void DIGachaInstaller::InstallBindings(Container& container) {
    container.Bind<GachaSpinSystem>();
}

} // namespace game
