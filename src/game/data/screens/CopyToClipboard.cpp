/*
 * Copies a label's text to the device's clipboard. The plain label wins over the rich one, and one
 * of them has to be assigned.
 */
#include "game/data/screens/CopyToClipboard.h"

#include "engine/ui/graphics/Label.h"
#include "platform/device/Device.h"

namespace game::data {

DESCRIBE(CopyToClipboard) {
    OPTIONAL_FIELDS(_plainLabel, _richLabel);
    METHODS(Copy);
}

void CopyToClipboard::Copy() {
    platform::Device::SetClipboard((_plainLabel ? _plainLabel : _richLabel)->Text());
}

} // namespace game::data
