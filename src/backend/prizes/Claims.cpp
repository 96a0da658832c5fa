#include "backend/prizes/Claims.h"

#include "backend/storage/Changes.h"
#include "backend/storage/PlayerStore.h"
#include "engine/core/calendar/Moments.h"

namespace backend {
namespace {

/// As many as the game names at a time. Earlier versions name all that they have.
constexpr int MostGivenUp = 1000;

} // namespace

bool Claims::TryAnswerAgain() {
    const std::optional<PlayerStore::Claim> earlier = _request.store.FindClaim(_request.GetPlayer().Id(), Name());
    if (!earlier) {
        return false;
    }
    Require(!earlier->reply.empty(), Code::BadParameters, "the claim was taken back");
    _request.reply = Json::Parse(earlier->reply);
    _request.reply.Set("dynamicData", _request.GetPlayer().DynamicData());
    return true;
}

void Claims::Note(const Json& before) {
    const Json changes = ChangesBetween(before, _request.GetPlayer().State());
    _request.store.StoreClaim(_request.GetPlayer().Id(), {Name(), changes.ToString(), _request.reply.ToString()});
}

void Claims::TakeBackGivenUp() {
    const List<Json>& claims = _request.parameters["given_up"].Items();
    Require(claims.Count() <= MostGivenUp, Code::BadParameters, "no game gives up so many claims");
    for (const Json& claim : claims) {
        TakeBack(TextOf(claim));
    }
}

/// A game from before there were claims lists none, and keeps all.
void Claims::TakeBackUnsaved() {
    const Json& kept = _request.parameters["claims"];
    if (!kept.IsArray()) {
        return;
    }
    const std::string playerId = _request.GetPlayer().Id();
    // When the server's copy is newer the park goes on from that, and what the copy holds has ended.
    const Json copyTime = _request.GetPlayer().Notes("saves")["copyTime"];
    const bool hasLostGoods =
        !copyTime.IsNull() && kept.Items().Any([this](const Json& claim) { return IsTakenBack(TextOf(claim)); });
    const bool isFromCopy = hasLostGoods || IntOf(copyTime) > _request.Amount("saved_at");
    for (const std::string& claim : _request.store.ListClaims(playerId)) {
        if (isFromCopy || !kept.Items().Contains(Json(claim))) {
            TakeBack(claim);
        }
    }
    if (isFromCopy && !hasLostGoods) {
        End(kept); // The next saves may still list them.
    }
    _request.reply.Set("save_has_lost_goods", hasLostGoods);
}

void Claims::End(const Json& claims) {
    for (const Json& claim : claims.Items()) {
        _request.store.RemoveClaim(_request.GetPlayer().Id(), TextOf(claim));
    }
}

void Claims::SetMomentsBack(int seconds) {
    const std::string playerId = _request.GetPlayer().Id();
    List<std::string> names = _request.store.ListClaims(playerId);
    names.Reverse();
    for (const std::string& name : names) {
        if (std::optional<PlayerStore::Claim> claim = _request.store.FindClaim(playerId, name)) {
            claim->changes = moments::SetBack(Json::Parse(claim->changes), seconds).ToString();
            _request.store.StoreClaim(playerId, *claim);
        }
    }
}

/// Leaves its name behind, for a copy of it that arrives later, and for a save that lists it.
void Claims::TakeBack(const std::string& claim) {
    const std::string playerId = _request.GetPlayer().Id();
    if (const std::optional<PlayerStore::Claim> made = _request.store.FindClaim(playerId, claim)) {
        _request.GetPlayer().TakeBack(Json::Parse(made->changes));
    }
    _request.store.StoreClaim(playerId, {claim, "[]", ""});
}

bool Claims::IsTakenBack(const std::string& claim) const {
    const std::optional<PlayerStore::Claim> made = _request.store.FindClaim(_request.GetPlayer().Id(), claim);
    return made && made->reply.empty();
}

} // namespace backend
