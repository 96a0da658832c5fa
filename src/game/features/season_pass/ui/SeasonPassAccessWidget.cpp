/*
 * Fills the HUD's season pass button with an icon, a countdown and a badge, and animates it in and
 * out. The model asks the pass system for the current pass at each call, so a new pass or a bought
 * upgrade shows at the next refresh. RefreshInternal carries the model's answers to the sprite and
 * the label, while a click goes to the listener.
 */
#include "game/features/season_pass/ui/SeasonPassAccessWidget.h"

#include "engine/render/sprites/Sprite.h"
#include "engine/ui/graphics/Image.h"
#include "engine/ui/graphics/Label.h"
#include "game/base/kernel/format/TimeExtensionsUtil.h"
#include "game/features/season_pass/ISeasonPassEventSystem.h"
#include "game/features/season_pass/ui/SeasonPassUISettings.h"
#include "game/ui/badges/AlertIndicator.h"
#include "game/ui/buttons/GalvoraButton.h"

namespace game {

DESCRIBE(SeasonPassAccessWidgetUIModel) {
    INJECT(_seasonPassSystem, _settings);
}

DESCRIBE(SeasonPassAccessWidget) {
    FIELDS(_timeLeftLabel, _seasonPassImage, _animation);
    PARTS(_accessButton, _alertIndicator);
}

int SeasonPassAccessWidgetUIModel::TimeLeft() const {
    const Ref<ISeasonPassEventController> pass = _seasonPassSystem->GetCurrentSeasonPass();
    return pass ? pass->GetTimeLeftActive() : 0;
}

Ref<Sprite> SeasonPassAccessWidgetUIModel::Icon() const {
    const Ref<ISeasonPassEventController> pass = _seasonPassSystem->GetCurrentSeasonPass();
    const auto& icons = *_settings->accesUISettings;
    // Elite is tested before premium, so a pass that has both gets the elite icon.
    if (pass->Model()->HasElite()) {
        return icons.eliteIcon;
    }
    return pass->Model()->HasPremium() ? icons.premiumIcon : icons.freeIcon;
}

void SeasonPassAccessWidget::Show() {
    // The exchange sets the flag and gives its old value, so the animation starts on the change
    // from hidden to shown. A second Show in a row does nothing; Hide mirrors this.
    if (!std::exchange(_isVisible, true)) {
        _animation->Show();
    }
}

void SeasonPassAccessWidget::Hide() {
    if (std::exchange(_isVisible, false)) {
        _animation->Hide();
    }
}

GalvoraButton& SeasonPassAccessWidget::AccessButton() const {
    return *_accessButton;
}

void SeasonPassAccessWidget::OnAccessButtonClicked() {
    _listener->OnSeasonPassAccesButtonClicked();
}

void SeasonPassAccessWidget::RefreshInternal() {
    _seasonPassImage->SetSprite(_model->Icon());
    _timeLeftLabel->SetText(ToCountdown(_model->TimeLeft()));
    _alertIndicator->Refresh();
}

} // namespace game
