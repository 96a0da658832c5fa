#pragma once

#include "game/features/survey/SurveyPopupMenu.h"

namespace game {

class ISurveyPopupAnalyticsService;
class ISurveyPopupConfigProvider;
class ISurveyPopupLocalPersistentDataProvider;
class ISurveyPopupTextureProvider;
class ISurveyPopupUserDataProvider;

/// Asks the player one question with pictures for answers, once for each survey.
class ISurveyPopupSystem : public virtual Object {
public:
    /// Starts the downloads, if there is a survey for this player.
    virtual void Initialize() = 0;
    /// Calls back when it has ended, or at once when it cannot show; then it may show another time.
    virtual void ShowPopup(const Action<>& endCallback) = 0;
    virtual void HidePopup() = 0;
};

class SurveyPopupSystem : public ISurveyPopupSystem, public ISurveyPopupEventsListener {
public:
    static void Describe(Type<SurveyPopupSystem>& type);

    void Initialize() override;
    void ShowPopup(const Action<>& endCallback) override;
    void HidePopup() override { _popup->Hide(); }
    void OnOptionSelected(const std::string& option) override;
    void OnPopupClosed() override;

private:
    bool MustBeShown() const;
    void Dispose();

    Inject<ISurveyPopupMenu> _popup;
    Inject<ISurveyPopupConfigProvider> _configProvider;
    Inject<ISurveyPopupLocalPersistentDataProvider> _persistentDataProvider;
    Inject<ISurveyPopupUserDataProvider> _userDataProvider;
    Inject<ISurveyPopupAnalyticsService> _analyticsService;
    Inject<ISurveyPopupTextureProvider> _textureProvider;
    Action<> _endCallback;
};

} // namespace game
