#pragma once

#include "game/ui/popups/LabelPopup.h"

namespace game {

/// A message that the caller has put together.
class GenericPopup : public LabelPopup {
public:
    void SetData(const std::string& title, const std::string& message);
};

} // namespace game
