/*
 * Supplies the names shown in a ranking: the player's own, and invented ones made from a text list
 * and a random number.
 */
#include "game/features/rotating_events/ranking/FakeRankingNickService.h"

#include "engine/core/Content.h"
#include "engine/core/locale/Localization.h"
#include "game/base/data/user/UserModel.h"
#include "game/base/kernel/diagnostics/Debug.h"
#include "game/features/rotating_events/ranking/RotatingEventRankingService.h"

namespace game {
namespace {

constexpr const char* NamesFolder = "texts/Galvora/Bots/Names";
constexpr const char* NamesList = "default";

/// Separated by commas.
std::string LoadNames() {
    const std::optional<std::string> file = Content::Find(NamesFolder, NamesList, ".txt");
    if (!file) {
        Debug::LogError(fmt::format("ERROR LOADING NAMES FROM FILE {}/{}", NamesFolder, NamesList));
        return {};
    }
    return std::string(Trim(Content::ReadText(*file)));
}

} // namespace

DESCRIBE(FakeRankingNickService) {
    INJECT(_userModel);
}

std::string FakeRankingNickService::GetUserNick() const {
    const std::string& nick = _userModel->nick.Value();
    // A player who still has the default nick is shown as the localized "you".
    return nick == RotatingEventRankingService::DEFAULT_NICK ? Localization::Get("UI_RANKING_YOU") : nick;
}

List<std::string> FakeRankingNickService::GetFakeNicks(int amount) const {
    constexpr int NumberLimit = 9999;
    List<std::string> names = Split(LoadNames(), ',');
    // Decided before drawing, because TakeAt shrinks the list. With 100 names for 49 rivals each
    // drawn name is removed; with 30 names they stay in and may be drawn again.
    const bool hasEnough = names.Count() > amount;

    List<std::string> nicks;
    while (nicks.Count() < amount) {
        const int drawn = Random::Range(0, names.Count());
        const std::string name = hasEnough ? names.TakeAt(drawn) : names[drawn];
        // The number is padded to four digits, so 7 gives "#0007".
        nicks.Add(fmt::format("{}#{:04}", name, Random::Range(0, NumberLimit)));
    }
    return nicks;
}

} // namespace game
