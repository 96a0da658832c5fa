/*
 * Declares the HUD's season pass button as a data interface, a click listener and the widget that
 * joins the two through its base template. The interface keeps the widget apart from the pass
 * system: the model behind it takes that system and the icon settings by injection.
 */
#pragma once

#include "game/ui/widgets/base/AccessWidget.h"
#include "game/ui/widgets/base/BaseWidget.h"

namespace engine {
class Image;
class Label;
class Sprite;
}

namespace game {

class AlertIndicator;
class GalvoraButton;
class ISeasonPassEventSystem;
class SeasonPassUISettings;

/// The pass that the player has, and the seconds that it has left.
class ISeasonPassAccessWidgetUIModel : public virtual Object {
public:
    // In seconds; SeasonPassAccessWidgetUIModel gives 0 when there is no current pass.
    virtual int TimeLeft() const = 0;
    virtual Ref<Sprite> Icon() const = 0;
};

/// Hears its button.
class ISeasonPassAccessWidgetEventsListener : public virtual Object {
public:
    virtual void OnSeasonPassAccesButtonClicked() = 0;
};

/// The current pass.
class SeasonPassAccessWidgetUIModel : public ISeasonPassAccessWidgetUIModel {
public:
    static void Describe(Type<SeasonPassAccessWidgetUIModel>& type);

    int TimeLeft() const override;
    Ref<Sprite> Icon() const override;

private:
    Inject<ISeasonPassEventSystem> _seasonPassSystem;
    Inject<SeasonPassUISettings> _settings;
};

/// The HUD's way to the season pass.
class SeasonPassAccessWidget
    : public AnimatedAccessWidget<BaseWidgetOf<ISeasonPassAccessWidgetUIModel, ISeasonPassAccessWidgetEventsListener>> {
public:
    static void Describe(Type<SeasonPassAccessWidget>& type);

    void Show();
    void Hide();

protected:
    // Dereferences _accessButton, so that part has to be in place before the base class asks for
    // it.
    GalvoraButton& AccessButton() const override;
    void OnAccessButtonClicked() override;
    void RefreshInternal() override;

private:
    // Describe lists this and the alert indicator under PARTS, but the label and the image under
    // FIELDS.
    Ref<GalvoraButton> _accessButton;
    Ref<Label> _timeLeftLabel;
    Ref<Image> _seasonPassImage;
    Ref<AlertIndicator> _alertIndicator;
};

} // namespace game
