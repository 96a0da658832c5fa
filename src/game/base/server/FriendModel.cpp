/*
 * Describes a friend and a friend list, and registers the two models sharing that list.
 */
#include "game/base/server/FriendModel.h"

namespace game {

DESCRIBE(Friend) {
    FIELDS(Nick, Avatar, Level, LastConnection, todayGifted);
}

DESCRIBE(FriendListModel) {
    FIELDS(friends, last_refresh, friendsCount);
}

REGISTER(FriendModel);
REGISTER(SuggestedFriendsModel);

} // namespace game
