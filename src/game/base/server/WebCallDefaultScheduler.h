#pragma once

#include "game/base/server/CallBase.h"

namespace game {

/// The calls that wait to be sent.
class IWebCallScheduler : public virtual Object {
public:
    virtual void AddRequest(Ref<CallBase> call) = 0;
    /// Takes the next call out; empty when none waits.
    virtual Ref<CallBase> GetNextCallToProcess() = 0;
    virtual void Clear() = 0;
    virtual bool IsEmpty() const = 0;
};

/// Serves urgent calls before normal ones, and each kind in the order of arrival.
class WebCallDefaultScheduler : public IWebCallScheduler {
public:
    void AddRequest(Ref<CallBase> call) override;
    Ref<CallBase> GetNextCallToProcess() override;
    void Clear() override;
    bool IsEmpty() const override;

private:
    static constexpr std::array priorityOrder = {ePriority::PRIORITY_URGENT, ePriority::PRIORITY_NORMAL};

    Map<ePriority, List<Ref<CallBase>>> queue;
};

} // namespace game
