/*
 * Turns each friend operation into one server call. A method creates its call through the factory,
 * fills in the nicks and, where needed, a message id, and passes it to `Send`, which attaches both
 * callbacks. Nothing is checked beforehand and no list of friends is kept here, so callers learn
 * the outcome through those callbacks.
 */
#include "game/base/data/friends/FriendsSystem.h"

#include "game/base/server/CallFactory.h"
#include "game/base/server/calls/FriendCalls.h"

namespace game {

namespace {

// Adapts the failure handler, which wants just an error code, to a call that hands over its whole
// reply. The handler is captured by value because the reply may come after the caller's reference
// has ended.
void Send(CallBase& call, const Action<>& onSuccess, const Action<int>& onFailure) {
    call.Call(Unowned(onSuccess), Unowned([onFailure](CallBase& reply) { onFailure(reply.errorCode); }));
}

} // namespace

DESCRIBE(FriendsSystem) {
    INJECT(_callFactory);
}

void FriendsSystem::InviteFriend(const std::string& fullNick, const Action<>& onSuccess, const Action<int>& onFailure) {
    const auto call = _callFactory->Create<CallInvite>();
    call->SetFullNick(fullNick);
    Send(*call, onSuccess, onFailure);
}

void FriendsSystem::AcceptFriend(const std::string& fullNick, const std::string& messageId, const Action<>& onSuccess,
                                 const Action<int>& onFailure) {
    const auto call = _callFactory->Create<CallAccept>();
    call->SetFullNick(fullNick);
    call->SetMessageId(messageId);
    Send(*call, onSuccess, onFailure);
}

void FriendsSystem::CancelFriend(const std::string& fullNick, const std::string& messageId, const Action<>& onSuccess,
                                 const Action<int>& onFailure) {
    const auto call = _callFactory->Create<CallCancel>();
    call->SetFullNick(fullNick);
    call->SetMessageId(messageId);
    Send(*call, onSuccess, onFailure);
}

void FriendsSystem::DeleteFriends(const List<std::string>& friendsFullNicks, const Action<>& onSuccess,
                                  const Action<int>& onFailure) {
    const auto call = _callFactory->Create<friend_calls::CallRemove>();
    // The whole list travels in a single call, so the caller gets one outcome for all the nicks
    // together.
    call->SetFriendsNicks(friendsFullNicks);
    Send(*call, onSuccess, onFailure);
}

void FriendsSystem::RefreshFriends(const Action<>& onSuccess, const Action<int>& onFailure) {
    const auto call = _callFactory->Create<CallRefresh>();
    Send(*call, onSuccess, onFailure);
}

void FriendsSystem::SendGift(const std::string& fullNick, const Action<>& onSuccess, const Action<int>& onFailure) {
    const auto call = _callFactory->Create<CallSendGift>();
    call->SetFullNick(fullNick);
    Send(*call, onSuccess, onFailure);
}

void DIFriendSystemInstaller::InstallBindings(Container& container) {
    container.Bind<FriendsSystem>().Eager();
    // These are the call types that the methods above create; a new operation has to extend both
    // places.
    BindCalls<CallInvite, CallAccept, CallCancel, friend_calls::CallRemove, CallRefresh, CallSendGift>(container);
}

} // namespace game
