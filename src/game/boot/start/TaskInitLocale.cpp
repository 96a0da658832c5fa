/*
 * Picks a language, loads its texts and adjusts the culture, and completes whether or not that
 * worked, so a failure here is logged but does not hold up the tasks that wait for it.
 */
#include "game/boot/start/TaskInitLocale.h"

#include "game/base/kernel/diagnostics/Debug.h"
#include "game/base/kernel/utils/LanguageUtil.h"
#include "platform/device/Preferences.h"

namespace game {

namespace {

LanguageCode PreferredLanguage() {
    const std::string chosen = platform::Preferences::GetString(TaskInitLocale::LastLanguageKey);
    // A stored text that names no LanguageCode gives an empty result, and the device's language
    // takes its place.
    return ParseEnum<LanguageCode>(chosen).value_or(LanguageUtil::GetLanguageCode(LanguageUtil::GetDeviceLanguage()));
}

} // namespace

REGISTER(TaskInitLocale);

void TaskInitLocale::DoStart() {
    dontRunAgain = true;
    try {
        if (!Localization::SwitchLanguage(PreferredLanguage())) {
            Debug::LogError("Local localization loading failed");
        }
        // Turkish casing turns "i" into a dotted capital, which upsets culture-aware comparisons
        // of identifiers.
        if (Culture::Current().name == "tr-TR") {
            Culture::SetCurrent(Culture::Named("en-US"));
        }
    } catch (const std::exception& error) {
        Debug::LogError(std::string("Local localization loading exception: ") + error.what());
    }
    Complete();
}

} // namespace game
