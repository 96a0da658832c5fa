#pragma once

#include "engine/ui/controls/Selectable.h"

namespace engine {

/// A control that is clicked by a press and a release on it. It is touched through any graphic on or below its node.
class Button : public Selectable, public IPointerClickHandler {
public:
    static void Describe(Type<Button>& type);

    void OnPointerClick(PointerEvent& event) override;

    Event<> onClick;
};

} // namespace engine
