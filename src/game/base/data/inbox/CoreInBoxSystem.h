#pragma once

#include "game/base/data/inbox/InBoxModel.h"

namespace game {

class CallBase;
class CallFactory;
class IGameDynamicModel;

/// The player's messages, and what can be done with them.
class IInBoxSystem : public virtual Object {
public:
    virtual void Refresh(const Action<CallBase&>& onSuccess, const Action<CallBase&>& onFailure) = 0;
    virtual void Delete(const std::string& messageId, const Action<CallBase&>& onSuccess,
                        const Action<CallBase&>& onFailure) = 0;
    virtual void Claim(const std::string& messageId, const Action<CallBase&>& onSuccess,
                       const Action<CallBase&>& onFailure) = 0;
    virtual void SubscribeToMessageCount(const Action<int>& action) = 0;

    virtual List<std::string> GetMessagesIds() const = 0;
    virtual int GetMessageCount() const = 0;

    /// Empty for an unknown id.
    virtual Ref<Message> GetMessage(const std::string& messageId) const = 0;
};

/// Reads the inbox that the latest reply has put into the dynamic model.
class CoreInBoxSystem : public IInBoxSystem {
public:
    static void Describe(Type<CoreInBoxSystem>& type);

    void Refresh(const Action<CallBase&>& onSuccess, const Action<CallBase&>& onFailure) override;
    void Delete(const std::string& messageId, const Action<CallBase&>& onSuccess,
                const Action<CallBase&>& onFailure) override;
    void Claim(const std::string& messageId, const Action<CallBase&>& onSuccess,
               const Action<CallBase&>& onFailure) override;
    void SubscribeToMessageCount(const Action<int>& action) override {}
    List<std::string> GetMessagesIds() const override;
    int GetMessageCount() const override;
    Ref<Message> GetMessage(const std::string& messageId) const override;

    /// The message that expires first comes first.
    List<std::string> GetSortedMessagesIds() const;

private:
    Inject<IGameDynamicModel> _dynamicModel;
    Inject<CallFactory> _callFactory;
};

/// Binds the inbox.
struct DIInboxSystemInstaller {
    static void InstallBindings(Container& container);
};

} // namespace game
