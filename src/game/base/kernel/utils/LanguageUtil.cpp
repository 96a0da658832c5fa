/*
 * Matches the device culture's English language name against the enumerator names, then maps the
 * result to the game's own language code.
 */
#include "game/base/kernel/utils/LanguageUtil.h"

#include "platform/device/Device.h"

namespace game {

SystemLanguage LanguageUtil::GetDeviceLanguage() {
    const std::string name = platform::Device::SystemCulture().EnglishLanguageName();
    return ParseEnum<SystemLanguage>(name).value_or(SystemLanguage::English);
}

LanguageCode LanguageUtil::GetLanguageCode(SystemLanguage language) {
    using enum SystemLanguage;
    switch (language) {
    case German:
        return LanguageCode::DE;
    case Japanese:
        return LanguageCode::JA;
    case Russian:
        return LanguageCode::RU;
    // Basque and Catalan count as Spanish.
    case Spanish:
    case Basque:
    case Catalan:
        return LanguageCode::ES;
    case ChineseSimplified:
        return LanguageCode::ZH;
    case Chinese:
    case ChineseTraditional:
        return LanguageCode::ZH_TW;
    case French:
        return LanguageCode::FR;
    // Italian and Portuguese have no case above, so they end in English like an unknown name.
    default:
        return LanguageCode::EN;
    }
}

} // namespace game
