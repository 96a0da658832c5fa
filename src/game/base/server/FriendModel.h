#pragma once

#include "engine/core/Observable.h"
#include "game/Game.h"

namespace game {

/// Another player, as the friend lists show one.
class Friend : public virtual Object {
public:
    static void Describe(Type<Friend>& type);

    std::string Nick;
    std::string Avatar;
    int Level = 0;
    int LastConnection = 0; ///< Server seconds.
    bool todayGifted = false;
};

/// A list of players by nickname, as the server last sent it.
class FriendListModel : public virtual Object {
public:
    static void Describe(Type<FriendListModel>& type);

    Map<std::string, Ref<Friend>> friends;
    int last_refresh = 0;
    Observable<int> friendsCount;
};

/// The player's friends.
class FriendModel : public FriendListModel {
public:
    Ref<Friend> GetFriendByNick(const std::string& nick) const { return friends.GetOr(nick); }
};

/// The players whom the server proposes as friends.
class SuggestedFriendsModel : public FriendListModel {};

} // namespace game
