/*
 * Passes a click on to the listeners of onClick while the control can be pressed.
 */
#include "engine/ui/controls/Button.h"

namespace engine {

DESCRIBE(Button) {
    FIELDS(onClick);
}

void Button::OnPointerClick(PointerEvent& event) {
    if (CanBePressed()) {
        onClick.Invoke();
    }
}

} // namespace engine
