/*
 * Declares the panel that hosts the withdraw widget, listens to its button and fades itself in and
 * out. SetData comes before Refresh, since it supplies the model that the widget draws from.
 */
#pragma once

#include "game/features/minigames/pirates/ui/WithdrawWidget.h"
#include "game/ui/widgets/base/BaseWidget.h"

namespace engine {
class CanvasGroup;
}

namespace game {

class GalvoraUISystem;
class IPiratesUIService;

/// The panel over the beach. It subscribes itself.
class PiratesUI : public BaseWidget, public IWithdrawWidgetEventsListener {
public:
    static void Describe(Type<PiratesUI>& type);

    void SetData();
    void Refresh();
    void RefreshWithdrawButton();
    // Only starts the fade-out, so the caller has to allow time for it if it is to be seen.
    void PreUnload();
    void OnWithdrawButtonClicked() override;

    WithdrawWidget& GetWithdrawWidget() const;
    Node& RiskPointsObject() const;
    Node& SafePointsObject() const;

protected:
    void InitializeInternal() override;

private:
    void FadeTo(float alpha);

    Inject<IPiratesUIService> _uiService;
    Inject<GalvoraUISystem> _uiSystem;
    Ref<CanvasGroup> _fadeGroup;
    Ref<WithdrawWidget> _withdrawWidget;
};

} // namespace game
