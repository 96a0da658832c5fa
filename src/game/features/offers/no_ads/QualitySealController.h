#pragma once

#include "game/Game.h"

namespace game {

/// The offer of the quality seal.
class QualitySealController : public virtual Object {
public:
    void Initialize();
    void OnVideoShownSuccess(const std::string& context);

    int finishOfferTimeStamp = 0;
    bool HasCurrentIslandQualitySeal() const;
};

} // namespace game
