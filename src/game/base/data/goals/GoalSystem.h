#pragma once

#include "game/base/data/goals/IGoalsSystem.h"

namespace game {

class CallFactory;

/// Remembers the goals that were reached.
class ILocalPersistentDataService : public virtual Object {
public:
    virtual void Save(const std::string& goalId) = 0;
    virtual bool Has(const std::string& goalId) const = 0;
};

/// Keeps a mark for each in the preferences.
class LocalPersistentDataService : public ILocalPersistentDataService {
public:
    void Save(const std::string& goalId) override;
    bool Has(const std::string& goalId) const override;
};

/// Reports a goal.
class IRemoteService : public virtual Object {
public:
    virtual void Reach(const std::string& goalId) = 0;
};

/// Tells the server, and does not wait for its answer.
class RemoteService : public IRemoteService {
public:
    static void Describe(Type<RemoteService>& type);

    void Reach(const std::string& goalId) override;

private:
    Inject<CallFactory> _callFactory;
};

/// Reports a goal only once its mark has been stored.
class GoalSystem : public IGoalsSystem {
public:
    static void Describe(Type<GoalSystem>& type);

    bool Reach(const std::string& goalId) override;
    bool HasReached(const std::string& goalId) const override;

private:
    Inject<ILocalPersistentDataService> _localService;
    Inject<IRemoteService> _remoteService;
};

/// Binds the goals.
struct GoalsInstaller {
    static void InstallBindings(Container& container);
};

} // namespace game
