#pragma once

#include "game/Game.h"

namespace game {

/// The colours of one token.
class SelectableTokenColorSettings : public virtual Object {
public:
    static void Describe(Type<SelectableTokenColorSettings>& type);

    std::string tokenId;
    Color labelColor;
    Color progressBarBackgroundColor;
    Color progressBarStripesColor;
};

/// The colours of the tokens that the player can choose from.
class SelectableTokenColorUISettings : public virtual Object {
public:
    static void Describe(Type<SelectableTokenColorUISettings>& type);

    /// The first match, or nothing.
    Ref<SelectableTokenColorSettings> GetSelectableTokenColorSettings(const std::string& tokenId) const;

    Array<Ref<SelectableTokenColorSettings>> selectableTokenColors;
};

} // namespace game
