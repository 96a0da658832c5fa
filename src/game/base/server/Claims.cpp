/*
 * Tracks which claims the next save must list and which the server must still be told are given
 * up. Names leave either list as the server confirms them, while Load starts both afresh.
 */
#include "game/base/server/Claims.h"

#include "platform/device/Crypto.h"

namespace game {
namespace {

constexpr size_t NameBytes = 8;

// Takes out just the confirmed names, so claims added while the message was on its way stay
// listed.
void RemoveFrom(List<std::string>& names, const List<std::string>& claims) {
    names.RemoveAll([&](const std::string& name) { return claims.Contains(name); });
}

} // namespace

REGISTER(Claims);

std::string Claims::NewName() {
    return platform::crypto::ToHex(platform::crypto::SecretBytes(NameBytes));
}

void Claims::Keep(const std::string& claim) {
    _kept.Add(claim);
    _isSaveDue = true;
}

void Claims::OnGivenUpTold(const List<std::string>& claims) {
    RemoveFrom(_givenUp, claims);
}

void Claims::OnSavedByServer(const List<std::string>& claims) {
    RemoveFrom(_kept, claims);
}

void Claims::SetHasLostGoods(bool hasLostGoods) {
    _hasLostGoods = hasLostGoods;
    if (hasLostGoods) {
        _kept.Clear(); // The copy holds none of them, and neither will the next save.
    }
}

// Must come before SetHasLostGoods, whose flag it resets.
void Claims::Load(const List<std::string>& kept, int savedAt) {
    _kept = kept;
    _savedAt = savedAt;
    _givenUp.Clear();
    _isSaveDue = false;
    _hasLostGoods = false;
}

} // namespace game
