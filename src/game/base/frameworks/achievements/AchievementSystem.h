#pragma once

#include "engine/scene/Scene.h"
#include "game/base/frameworks/achievements/IAchievementSystem.h"

namespace game {

class IMessageBus;

/// What the achievements of both platforms share.
class AchievementSystem : public IAchievementSystem, public IInitializable {
public:
    static void Describe(Type<AchievementSystem>& type);

    void Initialize() override { Refresh(); }

    bool IsUnlocked(const std::string& id) const override;
    bool Unlock(const std::string& id) override;
    bool AddProgress(const std::string& id, int progressDelta) override;
    double GetProgress(const std::string& id) const override;
    std::optional<platform::Achievement> FindAchievement(const std::string& id) const override;

private:
    virtual void SendProgress(const std::string& nativeId, int progressDelta, const Action<bool>& onDone) = 0;

    /// Empty when nothing can be reported about it.
    std::string NativeIdOf(const std::string& id) const;
    void Refresh(const Action<>& onRefreshed = {});
    void UnlockIfComplete(const std::string& id);

    Inject<IAchievementsContainer> _achievementsContainer;
    Inject<IMessageBus> _messageBus;
    List<platform::Achievement> _achievements;
};

/// Here progress is a number of steps to add.
class AndroidAchievementSystem : public AchievementSystem {
    void SendProgress(const std::string& nativeId, int progressDelta, const Action<bool>& onDone) override;
};

/// Here progress is the percentage reached.
class iOSAchievementSystem : public AchievementSystem {
    void SendProgress(const std::string& nativeId, int progressDelta, const Action<bool>& onDone) override;
};

/// Binds the achievements; the game's subclass binds its table of ids.
class DiAchievementSystemInstaller : public SceneInstaller {
public:
    void InstallBindings(Container& container) override;

protected:
    void InstalliOS(Container& container);
    virtual void InstallAndroidContainer(Container& container) = 0;
    virtual void InstalliOSContainer(Container& container) = 0;
};

} // namespace game
