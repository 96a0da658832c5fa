/*
 * Declares one drop button with its drop point, and the row that switches a list of them together.
 */
#pragma once

#include "game/ui/widgets/base/BaseWidget.h"

namespace engine {
class RectTransform;
}

namespace game {

class GalvoraButton;
class IPachinkoUIService;

/// A button that drops a ball below it.
class BallDropWidget : public BaseWidget {
public:
    static void Describe(Type<BallDropWidget>& type);

    void EnableButton();
    void DisableButton();

protected:
    void SubscribeToEventsInternal() override;

private:
    Inject<IPachinkoUIService> _uiService;
    Ref<GalvoraButton> dropButton;
    // Where the ball starts; a separate rectangle, so it can be placed apart from the button.
    Ref<RectTransform> dropBallPoint;
};

/// The row of drop buttons.
class BallDropPositionsWidget : public BaseWidget {
public:
    static void Describe(Type<BallDropPositionsWidget>& type);

    void EnableBallDropButtons();
    void DisableBallDropButtons();
    void Show();
    void Hide();

private:
    // A list despite the singular name; when it is empty, enabling and disabling do nothing.
    List<Ref<BallDropWidget>> ballDropWidget;
};

} // namespace game
