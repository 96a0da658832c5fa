#pragma once

#include "game/base/frameworks/achievements/AchievementSystem.h"

namespace game {

/// The ids that the achievements have at Android's game service; empty for an unknown name.
class AndroidAchievementsContainer : public IAchievementsContainer {
public:
    std::string GetAchivementNativeId(const std::string& name) const override;
};

/// The same for iOS.
class iOSAchievementsContainer : public IAchievementsContainer {
public:
    std::string GetAchivementNativeId(const std::string& name) const override;
};

/// Binds the achievements with these ids.
class DiAchievementSystemInstallerExampe : public DiAchievementSystemInstaller {
protected:
    void InstallAndroidContainer(Container& container) override;
    void InstalliOSContainer(Container& container) override;
};

} // namespace game
