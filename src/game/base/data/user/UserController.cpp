/*
 * Reads and changes the balances in the local user's model, and sends purchases with premium
 * currency to the server. Balances are reached through `FindResource`, so a missing resource gives
 * 0, null or false instead of a failure. The model belongs to the injected view, so a change made
 * here is seen by whoever watches the same `UserResource`. Subscriptions made here stay in one
 * list until they are removed singly or all together.
 */
#include "game/base/data/user/UserController.h"

#include "game/base/buildings/BuildingSystem.h"
#include "game/base/data/Subscription.h"
#include "game/base/data/characters/Character.h"
#include "game/base/data/user/UserEvents.h"
#include "game/base/data/warehouses/DataWarehouse.h"
#include "game/base/kernel/bus/IMessageBus.h"
#include "game/base/server/CallFactory.h"
#include "game/base/server/calls/ResourceCalls.h"

namespace game {

namespace {

constexpr const char* MainCharacterPrefix = "MAIN_PLAYER-";

} // namespace

REGISTER(UserView);

DESCRIBE(UserController) {
    INJECT(_dispatcher, _buildingSystem, _callFactory, _characterWarehouse);
    INJECT_ID(_view, UserView::LocalUserId);
}

void UserController::Initialize() {
    MonoController::Initialize();
    Show(_view->Model);
}

int UserController::GetResourceAmount(const std::string& resourceName) const {
    const Ref<UserResource> resource = FindResource(resourceName);
    return resource ? resource->Value() : 0;
}

int UserController::AddResourceAmount(const std::string& resourceName, int amount) {
    if (const Ref<UserResource> resource = FindResource(resourceName)) {
        // The sum is made as a double, where two ints cannot overflow, and only then turned back
        // into an int.
        resource->SetValue(ToInt(static_cast<double>(resource->Value()) + amount));
    }
    return GetResourceAmount(resourceName);
}

int UserController::SpendResource(const std::string& resourceName, int amount) {
    // Negated as a double because the lowest int has no positive counterpart.
    return AddResourceAmount(resourceName, ToInt(-static_cast<double>(amount)));
}

void UserController::SpendPremiumCurrency(int amount) {
    const auto call = _callFactory->Create<CallUsePremium>();
    call->SetAmount(amount);
    // The reply carries the new balance, so nothing is left to subtract.
    call->Call({}, {this, &UserController::PublishSyncError});
}

bool UserController::ConvertResourcesFromPremium(const std::string& premiumResource, const std::string& resourceName,
                                                 int amount) {
    const int cost = _buildingSystem->GetPremiumForResource(resourceName, amount);
    // Without the test for the resource, the premium would be spent while `AddResourceAmount`
    // ignored the goods. At a cost of 10, a balance of 10 is refused and one of 11 leaves 1.
    if (!FindResource(resourceName) || GetResourceAmount(premiumResource) <= cost) {
        return false;
    }
    const auto call = _callFactory->Create<CallUserConvertResource>();
    call->SetAmount(amount);
    call->SetResource(resourceName);
    call->Call({}, {this, &UserController::PublishSyncError});

    // Both balances change without waiting for the reply. A refusal does not undo them here; it
    // only publishes the event.
    SpendResource(premiumResource, cost);
    AddResourceAmount(resourceName, amount);
    return true;
}

Ref<IDisposable> UserController::SubscribeLocal(const std::string& resourceName, const Action<int>& observer) {
    const Ref<UserResource> resource = FindResource(resourceName);
    if (!resource) {
        return nullptr;
    }
    // The second argument is the object that holds the observable. A resource is its own
    // observable, while `elo` is held by the model.
    return _localSubscriptions.Add(Subscription::To<int>(*resource, *resource, observer));
}

Ref<IDisposable> UserController::SubscribeElo(const Action<int>& observer) {
    return _localSubscriptions.Add(Subscription::To(User().elo, User(), observer));
}

void UserController::UnSubscribeLocal(const Ref<IDisposable>& subscription) {
    // Null is accepted because `SubscribeLocal` answers it for an unknown resource.
    if (subscription) {
        subscription->Dispose();
        _localSubscriptions.Remove(subscription);
    }
}

void UserController::UnSubscribeLocalAll() {
    for (const Ref<IDisposable>& subscription : _localSubscriptions) {
        subscription->Dispose();
    }
    // Cleared only after the loop, so that the list does not change while it is walked.
    _localSubscriptions.Clear();
}

const Map<std::string, Ref<UserModel::SocialNetworkData>>& UserController::GetSocialNetworkData() const {
    return User().social_network_data;
}

Ref<UserModel::SocialNetworkData> UserController::GetSocialNetworkDataByName(const std::string& socialNetwork) const {
    return GetSocialNetworkData().GetOr(socialNetwork);
}

int UserController::GetUserCurrentLevel() const {
    // A user with the id "42" is looked up as "MAIN_PLAYER-42".
    const Ref<Character> character = _characterWarehouse->Find(MainCharacterPrefix + GetIdUser());
    return character ? character->Level() : -1;
}

UserModel& UserController::User() const {
    return *_view->Model;
}

Ref<UserResource> UserController::FindResource(const std::string& resourceName) const {
    // `User` dereferences both the view and its model, so they are tested first.
    return _view && _view->Model ? User().Resources().GetOr(resourceName) : nullptr;
}

void UserController::PublishSyncError() {
    _dispatcher->Notify(SyncErrorEvent{});
}

} // namespace game
