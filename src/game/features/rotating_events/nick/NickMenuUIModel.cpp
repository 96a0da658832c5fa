/*
 * Tests a nick against the list of refused patterns and reports the first one that matches.
 */
#include "game/features/rotating_events/nick/NickMenuUIModel.h"

#include "game/base/data/model/IGameStaticModel.h"

#include <regex>

namespace game {

namespace {

constexpr size_t DelimiterCount = 3;

bool Matches(const std::string& nick, const std::string& pattern) {
    try {
        // A search, not a full match: the pattern "admin" also refuses "MyAdmin1". Case is ignored
        // whatever flag the entry carries.
        return std::regex_search(nick, std::regex(pattern, std::regex::icase));
    } catch (const std::regex_error&) {
        return false;
    }
}

} // namespace

DESCRIBE(NickMenuUIModel) {
    INJECT(_staticModel);
}

bool INickMenuUIModel::IsValidNick(const std::string& nick, std::string& invalidPattern) const {
    invalidPattern.clear();
    for (const std::string& entry : InvalidNicks()) {
        // Also keeps substr from throwing on an empty entry and the subtraction below from
        // wrapping around.
        if (entry.size() <= DelimiterCount) {
            continue;
        }
        // Drops the leading slash, the closing slash and a one-character flag: "/admin/i" has 8
        // characters, so substr(1, 5) leaves "admin".
        const std::string pattern = entry.substr(1, entry.size() - DelimiterCount);
        if (Matches(nick, pattern)) {
            invalidPattern = pattern;
            return false;
        }
    }
    return true;
}

Array<std::string> NickMenuUIModel::InvalidNicks() const {
    return _staticModel->InvalidNicks();
}

} // namespace game
