/*
 * Steps through the available languages and shows the name of the current one. InitCurrentLanguage
 * must run first, since ChangeLanguage works on the list and index it loads. A successful switch
 * moves the index, stores the choice and redraws the label; a refused one leaves them as they
 * were.
 */
#include "game/features/settings/ui/LanguageSettingsWidget.h"

#include "engine/ui/graphics/Label.h"
#include "game/boot/start/TaskInitLocale.h"
#include "game/ui/buttons/MarketButton.h"
#include "platform/device/Preferences.h"

namespace game {

DESCRIBE(LanguageSettingsWidget) {
    FIELDS(_previousButton, _nextButton, _currentLanguageLabel);
}

void LanguageSettingsWidget::SubscribeToEventsInternal() {
    Listen(_previousButton->onClick, {this, &LanguageSettingsWidget::ChangeToPreviousLanguage});
    Listen(_nextButton->onClick, {this, &LanguageSettingsWidget::ChangeToNextLanguage});
}

void LanguageSettingsWidget::InitCurrentLanguage() {
    _availableLanguages = Localization::AvailableLanguages();
    _currentLanguageIndex = _availableLanguages.IndexOf(Localization::CurrentLanguage());
    UpdateCurrentLanguageLabel();
}

void LanguageSettingsWidget::ChangeLanguage(int index) {
    const int count = _availableLanguages.Count();
    // Wraps at both ends, whatever sign Remainder gives a negative index. With 5 languages, -1
    // gives (-1 + 5) % 5 = 4, the last one, and 5 gives (0 + 5) % 5 = 0, the first.
    const int wrapped = (Remainder(index, count) + count) % count;
    if (Localization::SwitchLanguage(_availableLanguages[wrapped])) {
        _currentLanguageIndex = wrapped;
        platform::Preferences::SetString(TaskInitLocale::LastLanguageKey, EnumName(_availableLanguages[wrapped]));
        UpdateCurrentLanguageLabel();
    }
}

void LanguageSettingsWidget::UpdateCurrentLanguageLabel() {
    const std::string key = Format(LANGUAGE_FORMAT, EnumName(Localization::CurrentLanguage()));
    _currentLanguageLabel->SetText(Localization::Get(key, LANGUAGE_SHEET));
}

} // namespace game
