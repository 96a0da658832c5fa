#pragma once

#include "backend/LocalServer.h"
#include "game/base/data/items/ItemDynamicModel.h"
#include "game/features/boosters/time_warps/TimeWarpService.h"
#include "game/park/tables/MarketGameDynamicModel.h"
#include "support/PlayTest.h"

namespace support {

/// Uses a time warp over a line that is so bad that only the third try gets its answer.
inline void UseTimeWarpOnASlowLine(drive::Driver& player, double money) {
    constexpr const char* Warp = "TIME_WARP_MONEY_2H";
    const auto item = engine::New<game::ItemDynamicModel>();
    item->id = item->templateId = Warp;
    item->quantity = 1;
    drive::ParkProbe::ParkContainer().Resolve<game::MarketGameDynamicModel>()->SetItem(Warp, item);

    player.Server().FailNext("Item/Consume", 2);
    player.Server().AnswerNext("Item/Consume", {200, R"({"result": 1, "errorCode": 99})"});
    drive::ParkProbe::ParkContainer().Resolve<game::TimeWarpService>()->ConsumeTimeWarpItem(Warp, money, {});
}

} // namespace support
