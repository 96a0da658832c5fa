#pragma once

#include "game/Game.h"

namespace game {

class CallFactory;

/// Changes the user's list of friends on the server. A failure is given the server's error code.
class FriendsSystem : public virtual Object {
public:
    static void Describe(Type<FriendsSystem>& type);

    void InviteFriend(const std::string& fullNick, const Action<>& onSuccess, const Action<int>& onFailure);
    void AcceptFriend(const std::string& fullNick, const std::string& messageId, const Action<>& onSuccess,
                      const Action<int>& onFailure);
    void CancelFriend(const std::string& fullNick, const std::string& messageId, const Action<>& onSuccess,
                      const Action<int>& onFailure);
    void DeleteFriends(const List<std::string>& friendsFullNicks, const Action<>& onSuccess,
                       const Action<int>& onFailure);
    void RefreshFriends(const Action<>& onSuccess, const Action<int>& onFailure);
    void SendGift(const std::string& fullNick, const Action<>& onSuccess, const Action<int>& onFailure);

private:
    Inject<CallFactory> _callFactory;
};

/// Binds the friends and their calls.
struct DIFriendSystemInstaller {
    static void InstallBindings(Container& container);
};

} // namespace game
