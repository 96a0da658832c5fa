/*
 * Keeps percentages by achievement id as one JSON text in the preferences, and reads and rewrites
 * the whole map for each report. Results are posted to the engine rather than given inside the
 * call, with the callback copied into the posted task.
 */
#include "platform/kits/Achievements.h"

#include "engine/core/Engine.h"
#include "engine/core/JsonMapper.h"
#include "platform/device/Preferences.h"
#include "platform/kits/KitScreens.h"

namespace platform {

using namespace engine;

namespace {

constexpr const char* StoreKey = "game_service_achievements";

struct Service {
    bool isAvailable = false;
};

/// The percentage of each achievement. A store that cannot be read counts as empty.
Map<std::string, double> ReadStore() {
    try {
        return FromJson<Map<std::string, double>>(Json::Parse(Preferences::GetString(StoreKey, "{}")));
    } catch (const JsonError&) {
        // The next accepted report then writes a new store over the unreadable one.
        return {};
    }
}

} // namespace

bool Achievements::IsAvailable() {
    return PerRun<Service>().isAvailable;
}

void Achievements::SetIsAvailable(bool isAvailable) {
    PerRun<Service>().isAvailable = isAvailable;
}

void Achievements::Load(const Action<const List<Achievement>&>& onLoaded) {
    if (!IsAvailable()) {
        return;
    }
    List<Achievement> achievements;
    for (const auto& [id, percent] : ReadStore()) {
        achievements.Add({id, percent, percent >= Achievement::FullPercent});
    }
    Engine::Current().Post([onLoaded, achievements] { onLoaded(achievements); });
}

void Achievements::ReportProgress(const std::string& id, double percent, const Action<bool>& onDone) {
    const bool isAccepted = IsAvailable();
    if (isAccepted) {
        Map<std::string, double> store = ReadStore();
        // The stored percentage is the lower bound: with 40 stored, a report of 25 leaves 40 and
        // one of 130 gives 100.
        store.Set(id, Clamp(percent, store.GetOr(id), Achievement::FullPercent));
        Preferences::SetString(StoreKey, ToJson(store).ToString());
    }
    // A refused report is answered too, with false, unlike `Load`, which stays silent.
    Engine::Current().Post([onDone, isAccepted] { onDone(isAccepted); });
}

void Achievements::Increment(const std::string& id, int steps, const Action<bool>& onDone) {
    // The sum may pass 100; `ReportProgress` clamps it.
    ReportProgress(id, ReadStore().GetOr(id) + steps, onDone);
}

void Achievements::ShowScreen(const Action<>& onClosed) {
    KitDialog::Show("AchievementsScreen", Unowned([onClosed](bool) { onClosed(); }));
}

} // namespace platform
