#pragma once

#include "game/base/data/user/UserModel.h"
#include "game/base/frameworks/mvc/MonoController.h"

namespace game {

class BuildingSystem;
class CallFactory;
class Character;
class IMessageBusGlobalSubscriber;
template <class T>
class IWarehouse;

/// Holds the user's model in the scene. It has nothing to draw.
class UserView : public View<UserModel> {
public:
    /// The id under which the container knows the local user's view.
    static constexpr const char* LocalUserId = "localUserView";

    void Show(const Ref<UserModel>& model) override {}
};

/// The game's way to the local user: reads, changes and watches the balances, and spends gems through the server.
class UserController : public MonoController<UserModel, UserView> {
public:
    static void Describe(Type<UserController>& type);

    using MonoController::InitialView;

    void Initialize() override;
    void Dispose() override {}

    /// 0 for a resource that the user does not hold.
    int GetResourceAmount(const std::string& resourceName) const;

    /// These change only the local balance, without bounds, and answer the new one. For a resource that the user does
    /// not hold they do nothing and answer 0.
    int AddResourceAmount(const std::string& resourceName, int amount);
    int SpendResource(const std::string& resourceName, int amount);

    /// The gems fall when the server agrees; a refusal is a `SyncErrorEvent`.
    void SpendPremiumCurrency(int amount);

    /// Buys a resource at once and tells the server; a refusal is a `SyncErrorEvent`. False, and nothing happens,
    /// unless the premium balance is above the price.
    bool ConvertResourcesFromPremium(const std::string& premiumResource, const std::string& resourceName, int amount);

    /// The observer hears the present value at once. Empty for a resource that the user does not hold.
    Ref<IDisposable> SubscribeLocal(const std::string& resourceName, const Action<int>& observer);
    Ref<IDisposable> SubscribeElo(const Action<int>& observer);
    void UnSubscribeLocal(const Ref<IDisposable>& subscription);
    void UnSubscribeLocalAll();

    std::string GetIdUser() const { return User().id_user; }
    std::string GetNick() const { return User().nick.Value(); }
    int GetElo() const { return User().elo.Value(); }
    std::string GetShieldUntil() const { return User().shield_until; }
    std::string GetLastAttackRecieved() const { return User().last_attack_recieved; }
    const Map<std::string, Ref<UserModel::SocialNetworkData>>& GetSocialNetworkData() const;
    Ref<UserModel::SocialNetworkData> GetSocialNetworkDataByName(const std::string& socialNetwork) const;

    /// The level of the user's main character; -1 until that is in its warehouse.
    int GetUserCurrentLevel() const;

private:
    UserModel& User() const;
    Ref<UserResource> FindResource(const std::string& resourceName) const;
    void PublishSyncError();

    Inject<IMessageBusGlobalSubscriber> _dispatcher;
    Inject<UserView> _view;
    Inject<BuildingSystem> _buildingSystem;
    Inject<CallFactory> _callFactory;
    Inject<IWarehouse<Character>> _characterWarehouse;
    List<Ref<IDisposable>> _localSubscriptions;
};

} // namespace game
