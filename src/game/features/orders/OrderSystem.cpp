/*
 * Runs the slots of orders from dealing to claiming, together with the stars that pay for them and
 * the cooldown between them. Initialize builds the slots from the tables, deals each an order and
 * then lays the saved record over them, so a record must be loaded before it. Tick drives the
 * clocks and finishes the orders whose time is up. Starting an order spends stars, and claiming
 * its rewards can begin a cooldown and a new deal. Player actions on a slot go through
 * FindPlayableSlot, and changes are announced through the emitter.
 */
#include "game/features/orders/OrderSystem.h"

#include "engine/core/locale/Format.h"
#include "game/base/data/variables/TestABUtils.h"
#include "game/base/kernel/utils/RandomUtils.h"
#include "game/features/orders/OrderEventEmitter.h"
#include "game/features/orders/OrderRewardService.h"
#include "game/features/orders/OrderSettingsService.h"
#include "game/features/orders/OrderStarsService.h"
#include "game/features/orders/OrderStaticModelsRepository.h"
#include "game/features/orders/OrderVideoService.h"
#include "game/features/tutorials/TutorialSystem.h"

namespace game {

DESCRIBE(OrderSystemPersistentData) {
    FIELDS(slots, stars, cooldown);
}

DESCRIBE(OrderSystem) {
    INJECT(_container, _repository, _settingsService, _starsService, _rewardService, _videoService, _emitter,
           _tutorialSystem);
}

// ---- Its life ----

void OrderSystem::Initialize() {
    // Clears the slots of an earlier run, so that Initialize can be called again without leaving
    // old ones in the map.
    Dispose();
    for (const Ref<IOrderSlotStaticModel>& staticModel : _repository->GetOrderSlotStaticModels()) {
        const auto slot = New<OrderSlotController>(staticModel);
        _orderSlots.Add(slot->Id(), slot);
        DealOrder(*slot);
    }
    // Comes after the slots are built, because the record finds them by id. The exchange empties
    // the field, so later saves are made from the live state.
    ApplyRecord(std::exchange(_lastPersistentData, nullptr));
}

void OrderSystem::ApplyRecord(const Ref<OrderSystemPersistentData>& record) {
    // A record without slots counts as a new game: its stars and cooldown are ignored too.
    if (!record || record->slots.IsEmpty()) {
        _starsAmount = _starsService->GetStartStars();
        _cooldown = 0;
        return;
    }
    for (const auto& [id, saved] : record->slots) {
        const Ref<IOrderSlotController> slot = FindOrderSlot(id);
        // Saved slots that the tables no longer have are skipped. A slot with no saved order keeps
        // the one that Initialize has just dealt it.
        if (slot && saved && saved->order) {
            const Ref<OrderController> order = CreateOrder(saved->order->id);
            order->LoadPersistentData(*saved->order);
            slot->AssignOrderController(order);
            slot->SetVideoTimer(saved->videoTimer);
        }
    }
    _starsAmount = record->stars;
    _cooldown = record->cooldown;
}

void OrderSystem::Tick(float deltaTime) {
    // All the clocks stand still while the orders are inactive, offline time included, since
    // SimulateOffline comes through here.
    if (!IsActive()) {
        return;
    }
    if (IsInCooldown()) {
        _cooldown -= deltaTime;
        // The event fires only in the tick that crosses zero. With 0.5 seconds left and a step of
        // 1, the cooldown becomes -0.5 and the event goes out; the next tick skips the whole
        // block.
        if (!IsInCooldown()) {
            _emitter->OnCooldownFinish();
        }
    }
    for (const auto& [id, slot] : _orderSlots) {
        slot->Tick(deltaTime);
    }
    // The slots move first, so an order that runs out in this tick also finishes in it. The loop
    // runs over a separate list, not over the map itself.
    for (const Ref<IOrderSlotController>& slot : FindOrderSlots(&IOrderSlotController::IsReadyToFinishByTimer)) {
        FinishOrderSlot(slot->Id());
    }
}

void OrderSystem::Dispose() {
    for (const auto& [id, slot] : _orderSlots) {
        slot->Dispose();
    }
    _orderSlots.Clear();
}

Ref<OrderSystemPersistentData> OrderSystem::GeneratePersistentData() {
    // A loaded record that Initialize has not applied yet is handed back as it is. Building one
    // from the still empty slots would lose the player's progress.
    if (_lastPersistentData) {
        return _lastPersistentData;
    }
    const auto record = New<OrderSystemPersistentData>();
    for (const auto& [id, slot] : _orderSlots) {
        record->slots.Add(id, slot->GeneratePersistentData());
    }
    record->stars = _starsAmount;
    record->cooldown = _cooldown;
    return record;
}

bool OrderSystem::IsActive() const {
    return TestABUtils::Orders() && _settingsService->IsEvolutionMinAchieved();
}

Ref<IOrderSettingsStaticModel> OrderSystem::GetDefaultSettings() const {
    return _repository->GetOrderSettingsStaticModel();
}

std::string OrderSystem::ToString() const {
    List<std::string> slots;
    for (const auto& [id, slot] : _orderSlots) {
        slots.Add(slot->ToString());
    }
    return Format("Current stars: {0}/{1}\nCurrent cooldown: {2}\n", _starsAmount, GetStarCapacity(), _cooldown) +
           Join(slots, "\n");
}

// ---- The slots ----

Map<std::string, Ref<IOrderSlotController>> OrderSystem::OrderSlots() const {
    // Copied entry by entry because the map inside holds the concrete controllers and callers get
    // the interface.
    Map<std::string, Ref<IOrderSlotController>> slots;
    for (const auto& [id, slot] : _orderSlots) {
        slots.Add(id, slot);
    }
    return slots;
}

List<Ref<IOrderSlotController>> OrderSystem::FindOrderSlots(const SlotFilter& matches) const {
    List<Ref<IOrderSlotController>> found;
    for (const auto& [id, slot] : _orderSlots) {
        if (matches(*slot)) {
            found.Add(slot);
        }
    }
    return found;
}

Ref<IOrderSlotController> OrderSystem::FindPlayableSlot(const std::string& id) const {
    return IsActive() ? FindOrderSlot(id) : nullptr;
}

void OrderSystem::RefreshOrderSlots(bool activateCooldown) {
    if (activateCooldown) {
        ActivateCooldown();
    }
    // Slots in every state are dealt to, so an order under way is replaced as well.
    for (const auto& [id, slot] : _orderSlots) {
        DealOrder(*slot);
    }
    _emitter->OnOrderAssignedToSlots();
}

void OrderSystem::DealOrder(IOrderSlotController& slot) {
    // One for the vault's next size makes it worth buying, but a dearer one would only take up the slot.
    const int dearest = GetNextExpandCapacity();
    // With a limit of 50 and costs of 80, 40 and 60, the first gets in because the list is empty,
    // 40 fits and 60 is left out. The weights then choose between 80 and 40.
    List<Ref<IOrderStaticModel>> candidates;
    for (const std::string& orderId : slot.GetAvailableOrderStaticIds()) {
        const Ref<IOrderStaticModel> order = _repository->GetOrderStaticModel(orderId);
        if (candidates.IsEmpty() || order->StartCost() <= dearest) { // The first always, so that no slot stays empty.
            candidates.Add(order);
        }
    }
    const auto weightOf = [](const Ref<IOrderStaticModel>& order) { return order->Weight(); };
    if (const Ref<IOrderStaticModel> picked = WeightedRandom::GetWeightedRandomItem(candidates, weightOf)) {
        slot.AssignOrderController(_container->Create<OrderController>(picked));
        _emitter->OnOrderAssignedToSlot(slot.Id());
    }
}

// Goes past the cost limit and the weights of DealOrder. An unknown slot is ignored, and an
// unknown order gets the repository's fallback.
void OrderSystem::ForceOrderToSlot(const std::string& id, const std::string& orderId) {
    if (const Ref<IOrderSlotController> slot = FindOrderSlot(id)) {
        slot->AssignOrderController(CreateOrder(orderId));
    }
}

Ref<OrderController> OrderSystem::CreateOrder(const std::string& orderId) const {
    return _container->Create<OrderController>(_repository->GetOrderStaticModel(orderId));
}

int OrderSystem::CountActiveSlots() const {
    // A claimed slot keeps its place in the count until it is dealt a new order, which is how the
    // limit on active slots covers a whole round.
    return FindOrderSlots([](IOrderSlotController& slot) { return slot.IsStarted() || slot.IsClaimed(); }).Count();
}

// ---- The order in progress ----

Ref<IOrderSlotController> OrderSystem::GetOrderInProgressController() const {
    for (const auto& [id, slot] : _orderSlots) {
        // A finished order still counts as in progress until it is claimed, so HasOrderToStart
        // stays false in the meantime.
        if (slot->IsStarted() || slot->IsFinished()) {
            return slot;
        }
    }
    return nullptr;
}

// Defined on the interface and built only from its other methods, so an implementation gets it
// without extra work.
bool IOrderSystem::HasOrderToClaim() const {
    const Ref<IOrderSlotController> slot = GetOrderInProgressController();
    return slot && slot->IsFinished();
}

bool IOrderSystem::HasOrderToStart() const {
    const auto isAffordable = [this](IOrderSlotController& slot) {
        return slot.CanStart() && GetStarsAmount() >= slot.GetStartCost();
    };
    return !IsAnyOrderInProgress() && !FindOrderSlots(isAffordable).IsEmpty();
}

std::string OrderSystem::GetOrderInProgressId() const {
    const Ref<IOrderSlotController> slot = GetOrderInProgressController();
    return slot ? slot->Id() : "";
}

bool OrderSystem::StartOrderSlot(const std::string& id) {
    const Ref<IOrderSlotController> slot = FindPlayableSlot(id);
    // Start() changes the slot, so it stands last: the short circuit reaches it only when the slot
    // exists, the limit leaves room and the stars suffice.
    if (!slot || CountActiveSlots() >= _settingsService->GetMaxSlotsActive() || _starsAmount < slot->GetStartCost() ||
        !slot->Start()) {
        return false;
    }
    // If the payment is refused, the start is undone, so no order runs unpaid.
    if (!SubstractStars(slot->GetStartCost())) {
        slot->Cancel();
        return false;
    }
    _emitter->OnOrderSlotStart(id);
    return true;
}

float OrderSystem::GetOrderSlotFinishRemainingTime(const std::string& id) const {
    const Ref<IOrderSlotController> slot = FindOrderSlot(id);
    // An unknown slot gives 0, which OrderUseCases treats as a wait that cannot be bought.
    return slot ? slot->GetFinishRemainingTime() : 0;
}

bool OrderSystem::FinishOrderSlot(const std::string& id) {
    const Ref<IOrderSlotController> slot = FindPlayableSlot(id);
    if (!slot || !slot->Finish()) {
        return false;
    }
    _emitter->OnOrderSlotFinished(id);
    return true;
}

bool OrderSystem::CancelOrderSlot(const std::string& id) {
    const Ref<IOrderSlotController> slot = FindPlayableSlot(id);
    if (!slot || !slot->Cancel()) {
        return false;
    }
    _emitter->OnOrderSlotCancel(id);
    // Checked after the slot has been cancelled, so that it no longer counts as started. Other
    // active slots hold the cooldown back.
    if (CountActiveSlots() == 0) {
        ActivateCooldown();
    }
    return true;
}

void OrderSystem::ClaimOrderSlotRewards(const std::string& id, const Action<>& onSuccess, const Action<>& onFail) {
    const Ref<IOrderSlotController> slot = FindPlayableSlot(id);
    if (!slot || !slot->CanClaimRewards() || _isClaiming) {
        onFail();
        return;
    }

    const auto onPaid = [this, id, onSuccess] { OnRewardsPaid(id, onSuccess); };
    const auto onNotPaid = [this, onFail] {
        _isClaiming = false;
        onFail();
    };
    const Ref<OrderController> order = slot->OrderController();
    // Set before the call, because the service might answer at once. Setting it afterwards would
    // then leave it true and block later claims.
    _isClaiming = true;
    // Only the unpaid rewards are asked for, and the order itself is told of payments, so a new
    // try after a failure need not begin from the start.
    _rewardService->ClaimRewards(order->GetUnpaidRewards(), {order.Get(), &OrderController::OnRewardPaid},
                                 {this, onPaid}, {this, onNotPaid});
}

void OrderSystem::OnRewardsPaid(const std::string& id, const Action<>& onSuccess) {
    // Looked up again by id, since the slots may have been rebuilt while the payment was under
    // way.
    if (const Ref<IOrderSlotController> slot = FindOrderSlot(id)) {
        slot->ClaimRewards();
    }
    // A running tutorial is spared the wait.
    if (!_tutorialSystem->IsAnyTutorialRunning()) {
        ActivateCooldown();
    }
    onSuccess();
    _emitter->OnOrderSlotRewardsClaimed(id);

    // Cleared only after the callback and the event, so a claim made from inside either of them is
    // turned down.
    _isClaiming = false;
    // With a limit of 3, the third claimed slot ends the round and all slots are dealt anew. The
    // cooldown was already settled above, hence the false.
    if (FindOrderSlots(&IOrderSlotController::IsClaimed).Count() >= _settingsService->GetMaxSlotsActive()) {
        RefreshOrderSlots(/*activateCooldown=*/false);
    }
}

// ---- Videos and the cooldown ----

bool OrderSystem::CanReduceSlotTimeWithVideo(const std::string& id) const {
    const Ref<IOrderSlotController> slot = FindOrderSlot(id);
    return slot && slot->CanDoVideo();
}

void OrderSystem::AddReduceTimeWithVideo(const std::string& id, const Action<>& onSuccess, const Action<>& onFail) {
    if (!CanReduceSlotTimeWithVideo(id)) {
        onFail();
        return;
    }
    // The slot is captured rather than its id, so it stays alive until the video ends. Both times
    // are read then, not when the video is asked for.
    const auto onWatched = [this, slot = FindOrderSlot(id), onSuccess] {
        slot->AddToTimer(GetAddedVideoTimer());
        slot->SetVideoTimer(GetVideoCooldown());
        onSuccess();
    };
    _videoService->ShowVideo({this, onWatched}, onFail);
}

float OrderSystem::GetAddedVideoTimer() const {
    return _videoService->GetVideoReduceTime();
}

float OrderSystem::GetVideoCooldown() const {
    return _videoService->GetVideoCooldown();
}

void OrderSystem::ActivateCooldown() {
    _cooldown = _settingsService->GetCooldown();
    _emitter->OnOrderCooldownActivated();
}

void OrderSystem::ReduceCooldownWithVideo(const Action<>& onSuccess, const Action<>& onFail) {
    if (!CanReduceCooldownWithVideo()) {
        onFail();
        return;
    }
    // Nothing changes until the video has been watched; a failure leaves the cooldown running.
    const auto onWatched = [this, onSuccess] {
        DeactivateCooldown();
        onSuccess();
    };
    _videoService->ShowVideo({this, onWatched}, onFail);
}

// ---- The vault ----

int OrderSystem::GetStarCapacity() const {
    return _starsService->GetStarBaseCapacity() + _starsService->GetStarBonusCapacity();
}

float OrderSystem::GetStarFillRate() const {
    // The casts matter: 3 stars of 4 give 0.75, where a division of integers would give 0.
    return static_cast<float>(_starsAmount) / static_cast<float>(GetStarCapacity());
}

void OrderSystem::AddStars(int stars) {
    if (stars < 1 || IsVaultFull()) {
        return;
    }
    // A negative count is raised to 0 first, so it does not eat into the gain. Then only what fits
    // is added: at 8 of 10, a gain of 5 adds 2.
    _starsAmount = std::max(_starsAmount, 0);
    _starsAmount += std::min(stars, GetStarCapacity() - _starsAmount);
    _emitter->OnStarsAdded(stars);
}

bool OrderSystem::SubstractStars(int stars) {
    // Spends the full price or nothing, so the count never drops below zero here. Amounts under 1
    // are refused as well.
    if (stars < 1 || stars > _starsAmount) {
        return false;
    }
    _starsAmount -= stars;
    _emitter->OnStarsSubstracted(stars);
    return true;
}

int OrderSystem::GetStarCapacityLevel() const {
    // Shifted by one, so the service's level 0 is level 1 to callers.
    return _starsService->GetStarCapacityLevel() + 1;
}

bool OrderSystem::IsCapacityAtMaxLevel() const {
    return _starsService->IsCapacityAtMaxLevel();
}

bool OrderSystem::CanExpandStarCapacity() const {
    return _starsService->CanExpandCapacity();
}

int OrderSystem::GetNextExpandCapacity() const {
    return _starsService->GetNextExpandCapacity();
}

int OrderSystem::GetExpandStarCapacityCost() const {
    return _starsService->GetCurrentExpandCapacityCost();
}

std::string OrderSystem::GetExpandStarCapacityResource() const {
    return _starsService->GetCurrentExpandCapacityResource();
}

void OrderSystem::ExpandStarCapacity(const Action<>& onSuccess, const Action<>& onFail) {
    _starsService->ExpandCapacity(onSuccess, onFail);
}

} // namespace game
