#include "backend/prizes/Claims.h"

namespace backend {

void PayOnce(Request& request, const std::function<void()>& pay) {
    const std::string claim = request.OptionalText("claim");
    if (claim.empty()) {
        pay();
        return;
    }
    const std::string kind = claim.substr(0, claim.rfind('_'));
    if (const Json latest = request.GetPlayer().Notes("claims")[kind]; latest["claim"] == claim) {
        request.reply = latest["reply"];
        request.reply.Set("dynamicData", request.GetPlayer().DynamicData());
        return;
    }
    pay();
    request.GetPlayer().Notes("claims").Set(kind, Json::MakeObject({{"claim", claim}, {"reply", request.reply}}));
}

} // namespace backend
