/*
 * Forwards inbox requests to the server and answers questions about the messages from the dynamic
 * model. Requests hand their callbacks straight to the call and change nothing here, while the
 * getters fetch the inbox anew each time, so callers see whatever the model holds at that moment.
 */
#include "game/base/data/inbox/CoreInBoxSystem.h"

#include "game/base/data/model/IGameDynamicModel.h"
#include "game/base/kernel/diagnostics/Debug.h"
#include "game/base/server/CallFactory.h"
#include "game/base/server/calls/InBoxCalls.h"

namespace game {

DESCRIBE(CoreInBoxSystem) {
    INJECT(_dynamicModel, _callFactory);
}

void CoreInBoxSystem::Refresh(const Action<CallBase&>& onSuccess, const Action<CallBase&>& onFailure) {
    _callFactory->Create<CallInBoxRefresh>()->Call(onSuccess, onFailure);
}

void CoreInBoxSystem::Delete(const std::string& messageId, const Action<CallBase&>& onSuccess,
                             const Action<CallBase&>& onFailure) {
    const auto call = _callFactory->Create<CallInBoxDelete>();
    call->SetMessageId(messageId);
    call->Call(onSuccess, onFailure);
}

void CoreInBoxSystem::Claim(const std::string& messageId, const Action<CallBase&>& onSuccess,
                            const Action<CallBase&>& onFailure) {
    const auto call = _callFactory->Create<CallInBoxClaim>();
    call->SetMessageId(messageId);
    call->Call(onSuccess, onFailure);
}

// Having no inbox in the model counts as having no messages.
List<std::string> CoreInBoxSystem::GetMessagesIds() const {
    const Ref<InBoxModel> inbox = _dynamicModel->GetInbox();
    return inbox ? inbox->messages.Keys() : List<std::string>();
}

// This is the model's own "message_count" field, not the number of keys in `messages`, so it need
// not equal the length of GetMessagesIds.
int CoreInBoxSystem::GetMessageCount() const {
    const Ref<InBoxModel> inbox = _dynamicModel->GetInbox();
    return inbox ? inbox->MessageCount() : 0;
}

// A missing inbox and an unknown id end alike: an error is logged and the result is empty, so
// callers must check it.
Ref<Message> CoreInBoxSystem::GetMessage(const std::string& messageId) const {
    const Ref<InBoxModel> inbox = _dynamicModel->GetInbox();
    const Ref<Message> message = inbox ? inbox->messages.GetOr(messageId) : nullptr;
    if (!message) {
        Debug::LogError("#InBox# The InBoxModel does not contains a message with key: " + messageId);
    }
    return message;
}

List<std::string> CoreInBoxSystem::GetSortedMessagesIds() const {
    List<std::string> ids = GetMessagesIds();
    ids.SortBy([this](const std::string& id) { return GetMessage(id)->expiration; });
    return ids;
}

void DIInboxSystemInstaller::InstallBindings(Container& container) {
    container.BindWithInterfaces<CoreInBoxSystem>().Eager();
}

} // namespace game
