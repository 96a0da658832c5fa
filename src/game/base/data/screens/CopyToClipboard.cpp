/*
 * Hands a label's current text to the device clipboard.
 */
#include "game/base/data/screens/CopyToClipboard.h"

#include "engine/ui/graphics/Label.h"
#include "platform/device/Device.h"

namespace game {

DESCRIBE(CopyToClipboard) {
    OPTIONAL_FIELDS(_plainLabel, _richLabel);
    METHODS(Copy);
}

// At least one of the two labels must be set.
void CopyToClipboard::Copy() {
    platform::Device::SetClipboard((_plainLabel ? _plainLabel : _richLabel)->Text());
}

} // namespace game
