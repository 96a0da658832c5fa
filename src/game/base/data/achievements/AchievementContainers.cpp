/*
 * Turns the game's achievement names into the ids that a platform's service knows, and binds the
 * lookup that belongs to each platform. The Android lookup derives an id from the name, but only
 * for names on its list, so a new achievement has to be added there before it gets one.
 */
#include "game/base/data/achievements/AchievementContainers.h"

namespace game {

std::string AndroidAchievementsContainer::GetAchivementNativeId(const std::string& name) const {
    static const List<std::string> names{"EVOLUTION_1", "EVOLUTION_2", "EVOLUTION_3", "EVOLUTION_4", "EVOLUTION_5",
                                         "EVOLUTION_6", "EVOLUTION_7", "EVOLUTION_8", "EVOLUTION_9", "MEAT",
                                         "FRAGANCE",    "SMARTPHONE",  "JEWEL",       "CARS",        "BAKERY",
                                         "FISH",        "ELECTRONICS", "CLOTHING"};
    // EVOLUTION_1 becomes achievement_evolution_1. The match is case-sensitive, so evolution_1
    // gives an empty string.
    return names.Contains(name) ? "achievement_" + ToLower(name) : std::string();
}

std::string iOSAchievementsContainer::GetAchivementNativeId(const std::string& name) const {
    return name == "ACHIEVEMENT_01" ? "<AppStore Achievement Code here>" : "";
}

REGISTER(DiAchievementSystemInstallerExampe);

void DiAchievementSystemInstallerExampe::InstallAndroidContainer(Container& container) {
    container.Bind<IAchievementsContainer>().To<AndroidAchievementsContainer>();
}

void DiAchievementSystemInstallerExampe::InstalliOSContainer(Container& container) {
    container.Bind<IAchievementsContainer>().To<iOSAchievementsContainer>();
}

} // namespace game
