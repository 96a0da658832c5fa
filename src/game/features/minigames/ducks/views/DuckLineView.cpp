/*
 * Lays a line's ducks out in a centred row, stretches the plank to the same width and scales the
 * whole line to fit.
 */
#include "game/features/minigames/ducks/views/DuckLineView.h"

#include "game/features/minigames/ducks/DuckLineController.h"
#include "game/features/minigames/ducks/DuckSlotController.h"
#include "game/features/minigames/ducks/views/DuckSlotView.h"

namespace game {

DESCRIBE(DuckLineView) {
    FIELDS(separation, size, ground, slotsParent, _largestScale, _widestSize);
}

void DuckLineView::SetData(const Ref<IDuckLineModel>& model) {
    _model = model;
    Refresh();
}

void DuckLineView::Refresh() {
    const float step = size + separation;
    // Half a step in from the left edge: three ducks with a step of 1 stand at -1, 0 and 1.
    float x = (step - TotalSize()) / 2;
    for (const Ref<DuckSlotController>& slot : _model->SlotControllers()) {
        slot->View().GetNode().SetLocalPosition({x, 0, 0});
        slot->View().GetNode().SetLocalScale(Vec3(1));
        slot->View().Refresh();
        x += step;
    }
    ground->SetLocalScale({TotalSize(), ground->LocalScale().y, ground->LocalScale().z});
    // With a step of 1, ten ducks give 9.3 / 10 = 0.93, while five would give 1.86 and are held at
    // 1.25.
    GetNode().SetLocalScale(Vec3(std::min(_largestScale, _widestSize / TotalSize())));
}

float DuckLineView::TotalSize() const {
    return (size + separation) * static_cast<float>(_model->SlotControllers().Count());
}

Node& DuckLineView::SlotsParent() const {
    return *slotsParent;
}

} // namespace game
