/*
 * Takes a chest through its opening by server calls. Each opening method pairs a call type with a
 * step, and `Send` checks that step locally through `FindRefusal` first; a refusal goes straight
 * to the error callback and no call is made. When a call that yields prizes succeeds, the action
 * from `WhenOpened` removes the chest from the dynamic model and the warehouse, then hands the
 * prizes over.
 */
#include "game/base/data/chests/ChestSystem.h"

#include "game/base/buildings/rules/BuildingsController.h"
#include "game/base/data/model/IGameDynamicModel.h"
#include "game/base/server/CallFactory.h"
#include "game/base/server/ServerTimeController.h"
#include "game/base/server/calls/ChestCalls.h"

namespace game {

DESCRIBE(ChestSystem) {
    INJECT(_dynamicModel, _serverTime, _callFactory, _chestWarehouse, _buildingsController);
}

template <class Call>
void ChestSystem::Send(const std::string& chestId, Step step, const Action<CallBase&>& onSuccess,
                       const OnChestError& onError) {
    if (const std::optional<int> refusal = FindRefusal(chestId, step)) {
        onError(*refusal);
        return;
    }
    const Ref<Call> call = _callFactory->Create<Call>();
    call->SetId(chestId);
    call->SetTime(_serverTime->GetServerTimestamp());
    // A failed call reaches the caller as the single code `ResultCallError`, unlike a local
    // refusal, which has a code for its cause.
    call->Call(onSuccess, Unowned([onError] { onError(ErrorCodes::ResultCallError); }));
}

void ChestSystem::StartOpen(const std::string& chestId, const OnChestStartOpenSuccess& onStarted,
                            const OnChestError& onError) {
    Send<CallStartOpen>(chestId, Step::Start, Unowned(onStarted), onError);
}

void ChestSystem::FinishOpen(const std::string& chestId, const std::string& inventoryIndex,
                             const OnChestSuccess& onSuccess, const OnChestError& onError) {
    Send<CallFinishOpen>(chestId, Step::Finish, WhenOpened(chestId, inventoryIndex, onSuccess), onError);
}

void ChestSystem::FinishOpenFree(const std::string& chestId, const OnChestSuccess& onSuccess,
                                 const OnChestError& onError) {
    // The chest's id doubles as its key in the dynamic model, so the caller passes no separate
    // index.
    Send<CallFinishOpenFree>(chestId, Step::Finish, WhenOpened(chestId, chestId, onSuccess), onError);
}

void ChestSystem::OpenInstantly(const std::string& chestId, const std::string& inventoryIndex,
                                const OnChestSuccess& onSuccess, const OnChestError& onError) {
    Send<CallOpenInstantly>(chestId, Step::OpenInstantly, WhenOpened(chestId, inventoryIndex, onSuccess), onError);
}

void ChestSystem::FinishOpenInstantly(const std::string& chestId, const std::string& inventoryIndex,
                                      const OnChestSuccess& onSuccess, const OnChestError& onError) {
    Send<CallFinishOpenInstantly>(chestId, Step::FinishInstantly, WhenOpened(chestId, inventoryIndex, onSuccess),
                                  onError);
}

TimeSpan ChestSystem::GetOpenTimeLeft(const ChestDynamicModel& chest) const {
    // With the finish at 12:00:30, a server time of 12:00:00 gives 30 seconds and 12:00:40 gives
    // minus 10.
    return chest.finishOpenTime - _serverTime->GetServerTime();
}

TimeSpan ChestSystem::GetOpenTimeLeft(const ChestModel& chest) const {
    return chest.Data->isOpening ? GetOpenTimeLeft(*chest.Data) : TimeSpan::FromSeconds(chest.Template->time_to_open);
}

int ChestSystem::GetOpenInstantlyPriceQuantity(TimeSpan timeLeft) const {
    // Fractions of a second are dropped before the conversion, so 90.7 seconds are priced as 90.
    return _buildingsController->resources->CalculateConversionToPremium("time", FloorToInt(timeLeft.TotalSeconds()));
}

int ChestSystem::GetOpenInstantlyPriceQuantity(const ChestDynamicModel& chest, TimeSpan& timeLeft) const {
    // Hands back the very span that the price is based on; a second reading of the clock could
    // give another one.
    timeLeft = GetOpenTimeLeft(chest);
    return GetOpenInstantlyPriceQuantity(timeLeft);
}

int ChestSystem::GetOpenInstantlyPriceQuantity(const ChestModel& chest, TimeSpan& timeLeft) const {
    timeLeft = GetOpenTimeLeft(chest);
    return GetOpenInstantlyPriceQuantity(timeLeft);
}

std::string ChestSystem::GetOpenInstantlyPriceResource() const {
    return _buildingsController->resources->GetPremiumId();
}

bool ChestSystem::ValidateResources(const ChestDynamicModel& chest) const {
    return _buildingsController->resources->GetPremium() >= GetOpenInstantlyPriceQuantity(GetOpenTimeLeft(chest));
}

Ref<ChestDynamicModel> ChestSystem::GetChest(const std::string& chestId) const {
    if (const Ref<ChestDynamicModel> freeChest = _dynamicModel->GetFreeChest(chestId)) {
        return freeChest;
    }
    const Ref<ChestModel> chest = _chestWarehouse->Find(chestId);
    return chest ? chest->Data : nullptr;
}

// The order of the checks decides which code is reported when several would fail: existence,
// state, time, then resources.
std::optional<int> ChestSystem::FindRefusal(const std::string& chestId, Step step) const {
    const Ref<ChestDynamicModel> chest = GetChest(chestId);
    if (!chest) {
        return ErrorCodes::ChestsInvalidInstanceId;
    }
    const bool mustBeOpening = step == Step::Finish || step == Step::FinishInstantly;
    // Both finishing steps need a chest that is opening, the other two one that is not, so
    // starting a chest that is already opening is refused here.
    if (chest->isOpening != mustBeOpening) {
        return ErrorCodes::ChestsInvalidState;
    }
    const DateTime now = _serverTime->GetServerTime();
    const bool isReady = now >= chest->finishOpenTime;
    // For an opening from 10:00 to 11:00, `Finish` passes from 11:00 on, and `FinishInstantly`
    // from 10:00 until just before 11:00, as a ready chest needs no payment. The other two steps
    // have no time limit.
    if ((step == Step::Finish && !isReady) ||
        (step == Step::FinishInstantly && (isReady || now < chest->startOpenTime))) {
        return ErrorCodes::ChestsInvalidTime;
    }
    const bool isPaid = step == Step::OpenInstantly || step == Step::FinishInstantly;
    if (isPaid && !ValidateResources(*chest)) {
        return ErrorCodes::ChestsNotEnoughResources;
    }
    return std::nullopt;
}

// Runs while the arguments of `Send` are built, before the chest has been checked, so it must only
// read state here and leave the removals to the reply.
Action<CallBase&> ChestSystem::WhenOpened(const std::string& chestId, const std::string& inventoryIndex,
                                          const OnChestSuccess& onSuccess) {
    // Settled when the request is made and captured by value, so the reply removes the chest from
    // the same collection even if the model has changed meanwhile.
    const bool isFree = _dynamicModel->GetFreeChest(chestId) != nullptr;
    const auto onOpened = [=, this](CallBase& reply) {
        if (isFree) {
            _dynamicModel->RemoveFreeChest(inventoryIndex);
        } else {
            _dynamicModel->RemovePlayerChest(inventoryIndex);
        }
        // The warehouse goes by the chest's id, the dynamic model by `inventoryIndex`. Both
        // removals come before the callback, which therefore runs with the chest already taken
        // away.
        _chestWarehouse->Unregister(chestId);
        // A call type sent with this action has to be a `CallWithPrizes`.
        onSuccess(reply.As<CallWithPrizes>().prizes);
    };
    return {this, onOpened};
}

void DIChestInstaller::InstallBindings(Container& container) {
    container.BindWithInterfaces<ChestSystem>();
    container.Bind<ChestFactory>();
}

} // namespace game
