#include "game/park/generators/views/MilestoneSign.h"

#include "engine/animation/ClipPlayer.h"
#include "engine/render/text/WorldLabel.h"
#include "game/ui/utils/NumberUtils.h"

namespace game {

DESCRIBE(MilestoneSign) {
    FIELDS(_factorLabel, _leap);
}

void MilestoneSign::Show(double factor) {
    _factorLabel->SetText("x" + NumberUtils::ToReadableValue(factor));
    _leap->Stop();
    _leap->Play();
}

} // namespace game
