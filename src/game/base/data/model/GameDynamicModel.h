#pragma once

#include "game/base/data/model/IGameDynamicModel.h"

namespace game {

class FriendModel;
class SuggestedFriendsModel;

/// The user's data as the "dynamicData" of the server's replies fills it.
///
/// A game extends a record in its subclass's constructor: `quests.Holds<MarketQuestDynamicModel>()`.
class GameDynamicModel : public IGameDynamicModel {
public:
    static void Describe(Type<GameDynamicModel>& type);

    Ref<InBoxModel> GetInbox() const override;

    // Absent until a reply carries them; each reply brings new objects.
    Ref<InBoxModel> inbox;
    Ref<FriendModel> friends;
    Ref<SuggestedFriendsModel> suggested_friends;

private:
    void ReadMainPlayer(const Json& json);
    void ReadInbox(const Json& json);
    void ReadFriends(const Json& json);
    void ReadSuggestedFriends(const Json& json);
};

} // namespace game
