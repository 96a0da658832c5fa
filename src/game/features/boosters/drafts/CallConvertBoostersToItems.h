#pragma once

#include "game/base/server/CallBase.h"
#include "game/features/boosters/drafts/DraftBoosterPersistentGeneratorService.h"

namespace game {

/// Has the server make items of an old save's boosters.
class CallConvertBoostersToItems : public CallBase {
public:
    CallConvertBoostersToItems()
        : CallBase("User/ConvertBoosters", Session::WhenMade, FillsPlayerAndDynamicData | MovesValue) {}

    void SetData(const List<DraftBoosterPersistentModel>& boosters);
};

} // namespace game
