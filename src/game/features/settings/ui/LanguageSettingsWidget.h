#pragma once

#include "engine/core/locale/Localization.h"
#include "game/ui/widgets/base/BaseWidget.h"

namespace engine {
class Label;
}

namespace game {

class MarketButton;

/// The name of the current language between two arrows, which switch the game to the previous or the next at once.
class LanguageSettingsWidget : public BaseWidget {
public:
    static constexpr const char* LANGUAGE_FORMAT = "UI_{0}_LANGUAGE";
    static constexpr const char* LANGUAGE_SHEET = "UI";

    static void Describe(Type<LanguageSettingsWidget>& type);

    void ChangeToPreviousLanguage() { ChangeLanguage(_currentLanguageIndex - 1); }
    void ChangeToNextLanguage() { ChangeLanguage(_currentLanguageIndex + 1); }

protected:
    void InitializeInternal() override { InitCurrentLanguage(); }
    void SubscribeToEventsInternal() override;

private:
    void InitCurrentLanguage();
    void ChangeLanguage(int index);
    void UpdateCurrentLanguageLabel();

    Ref<MarketButton> _previousButton;
    Ref<MarketButton> _nextButton;
    Ref<Label> _currentLanguageLabel;
    List<LanguageCode> _availableLanguages;
    int _currentLanguageIndex = -1;
};

} // namespace game
