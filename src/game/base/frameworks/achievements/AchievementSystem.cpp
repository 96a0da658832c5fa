/*
 * Reports achievements to the platform's game service and answers queries from a cached copy of
 * the service's list. Unlock and AddProgress translate the id, send a report and, once it is
 * accepted, raise an event and reload the list. AddProgress then checks the reloaded list and goes
 * on to Unlock when the achievement is complete. The platform subclasses differ only in how they
 * send a progress delta.
 */
#include "game/base/frameworks/achievements/AchievementSystem.h"

#include "game/base/kernel/bus/IMessageBus.h"

namespace game {

using platform::Achievement;
using platform::Achievements;

DESCRIBE(AchievementSystem) {
    INJECT(_achievementsContainer, _messageBus);
}

// An achievement missing from the cached list is answered from a default-constructed record, so
// callers get a plain value instead of an error.
bool AchievementSystem::IsUnlocked(const std::string& id) const {
    return FindAchievement(id).value_or(Achievement()).isCompleted;
}

bool AchievementSystem::Unlock(const std::string& id) {
    const std::string nativeId = NativeIdOf(id);
    if (nativeId.empty()) {
        return false;
    }
    // A refused report changes nothing. The event goes out before the reload starts, so a listener
    // that queries this system during Notify still reads the old list.
    const auto onReported = [this, id, nativeId](bool isAccepted) {
        if (isAccepted) {
            _messageBus->Notify(achievements::AchievementUnlockedEvent{{id, nativeId}});
            Refresh();
        }
    };
    Achievements::ReportProgress(nativeId, Achievement::FullPercent, {this, onReported});
    return true;
}

bool AchievementSystem::AddProgress(const std::string& id, int progressDelta) {
    const std::string nativeId = NativeIdOf(id);
    if (nativeId.empty()) {
        return false;
    }
    const auto onReported = [this, id, nativeId, progressDelta](bool isAccepted) {
        if (isAccepted) {
            _messageBus->Notify(AchievementProgressUpdatedEvent{{id, nativeId}, progressDelta});
            // The completion check has to wait for the reload, because GetProgress reads the
            // cached list, which still holds the percentage from before this delta.
            Refresh({this, [this, id] { UnlockIfComplete(id); }});
        }
    };
    SendProgress(nativeId, progressDelta, {this, onReported});
    return true;
}

double AchievementSystem::GetProgress(const std::string& id) const {
    return FindAchievement(id).value_or(Achievement()).percentCompleted;
}

std::optional<Achievement> AchievementSystem::FindAchievement(const std::string& id) const {
    const std::string nativeId = NativeIdOf(id);
    const int index = _achievements.FindIndex([&](const Achievement& known) { return known.id == nativeId; });
    return index >= 0 ? std::optional(_achievements[index]) : std::nullopt;
}

// An empty result covers an unavailable service, an empty id and a name the container does not
// know; the container is asked only after the first two are ruled out.
std::string AchievementSystem::NativeIdOf(const std::string& id) const {
    return Achievements::IsAvailable() && !id.empty() ? _achievementsContainer->GetAchivementNativeId(id) : "";
}

void AchievementSystem::Refresh(const Action<>& onRefreshed) {
    const auto onLoaded = [this, onRefreshed](const List<Achievement>& achievements) {
        // The list is replaced before the callback runs, since UnlockIfComplete reads it from
        // there.
        _achievements = achievements;
        onRefreshed();
    };
    Achievements::Load({this, onLoaded});
}

void AchievementSystem::UnlockIfComplete(const std::string& id) {
    if (GetProgress(id) >= Achievement::FullPercent) {
        Unlock(id);
    }
}

REGISTER(AndroidAchievementSystem);

void AndroidAchievementSystem::SendProgress(const std::string& nativeId, int progressDelta,
                                            const Action<bool>& onDone) {
    Achievements::Increment(nativeId, progressDelta, onDone);
}

REGISTER(iOSAchievementSystem);

void iOSAchievementSystem::SendProgress(const std::string& nativeId, int progressDelta, const Action<bool>& onDone) {
    // The number is passed on as the percentage itself, with no adding up: a caller that has
    // reached 40 percent passes 40.
    Achievements::ReportProgress(nativeId, progressDelta, onDone);
}

void DiAchievementSystemInstaller::InstallBindings(Container& container) {
    container.BindWithInterfaces<AndroidAchievementSystem>();
    // The subclass hook has to supply the IAchievementsContainer that the system bound above asks
    // for by injection.
    InstallAndroidContainer(container);
}

void DiAchievementSystemInstaller::InstalliOS(Container& container) {
    container.BindWithInterfaces<iOSAchievementSystem>();
    InstalliOSContainer(container);
}

} // namespace game
