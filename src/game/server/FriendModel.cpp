/*
 * Describes the fields of a friend and of a friend list, and registers FriendModel and
 * SuggestedFriendsModel.
 */
#include "game/server/FriendModel.h"

namespace game::server {

DESCRIBE(Friend) {
    FIELDS(Nick, Avatar, Level, LastConnection, todayGifted);
}

DESCRIBE(FriendListModel) {
    FIELDS(friends, last_refresh, friendsCount);
}

REGISTER(FriendModel);
REGISTER(SuggestedFriendsModel);

} // namespace game::server
