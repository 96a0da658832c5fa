// The player's name, picture, sign-in account, push token and origin.

#include "backend/Commands.h"
#include "backend/ServerSettings.h"
#include "backend/storage/PlayerStore.h"
#include "engine/core/Text.h"
#include "engine/core/locale/Culture.h"

namespace backend {
namespace {

constexpr int LongestNickLetters = 20;
// The kind keeps nicks and accounts apart in the store, so a nick may read like an account's id
// without a clash.
constexpr const char* NickKind = "nick";
constexpr const char* AccountKind = "account";

/// Other players see a nick in a label, so it holds no markup and no control characters.
bool IsPresentable(const std::string& nick) {
    // Counts letters and not bytes: in UTF-8, the bytes from 0x80 to 0xBF only continue a letter.
    // "é" is 0xC3 0xA9, of which only the first counts, so it is one letter.
    const auto startsLetter = [](unsigned char byte) { return (byte & 0xC0) != 0x80; };
    // The byte must be unsigned. As a negative char, each byte of a letter beyond ASCII would be
    // less than a space and be refused.
    const auto isForbidden = [](unsigned char byte) { return byte < ' ' || byte == '<' || byte == '>'; };
    const auto letters = std::count_if(nick.begin(), nick.end(), startsLetter);
    return letters >= 1 && letters <= LongestNickLetters && std::none_of(nick.begin(), nick.end(), isForbidden);
}

void Claim(Request& request, const char* kind, const std::string& name, Code whenTaken) {
    const std::string playerId = request.GetPlayer().Id();
    // A name without an owner counts as the caller's own, so one check lets through both a free
    // name and a repeated claim.
    Require(request.store.FindOwner(kind, name).value_or(playerId) == playerId, whenTaken, "another player has it");
    request.store.SetOwner(kind, name, playerId);
}

void UpdateNick(Request& request) {
    // Trimmed before the checks, so a nick of spaces only has no letters left and is refused.
    const std::string nick = Trim(request.Text("nick"));
    const bool isReserved =
        request.settings.invalidNicks.Any([&](const std::string& word) { return EqualsIgnoreCase(word, nick); });
    Require(IsPresentable(nick) && !isReserved, Code::UsedOrInvalidNick, "the nick is not allowed");
    // Claimed in lower case, so "Ann" and "ann" are the same name, while the profile keeps the
    // player's spelling. The claim comes first, as it may refuse the call.
    Claim(request, NickKind, ToLowerInvariant(nick), Code::UsedOrInvalidNick);
    request.GetPlayer().EditProfile().Set("nick", nick);
}

void ChangeAvatar(Request& request) {
    request.GetPlayer().EditProfile().Set("avatar", request.Text("avatar"));
}

/// Nothing proves that the caller owns the account, so the answer tells nothing of the player behind it.
void CheckLink(Request& request) {
    const bool isLinked = request.store.FindOwner(AccountKind, request.Text("id")).has_value();
    Require(isLinked, Code::SocialNetworkLinkDoesNotExist, "the account is not linked");
}

void UpdateLink(Request& request) {
    const std::string account = request.Text("id");
    const std::string network = request.Text("socialNetwork");
    Require(request.Text("idUser") == request.GetPlayer().Id(), Code::BadParameters, "that is another player");
    // An empty id would be claimed like any other, and the next player without one would be told
    // that the link exists already.
    Require(!account.empty(), Code::BadParameters, "the account has no id");
    Claim(request, AccountKind, account, Code::SocialNetworkLinkAlreadyExists);

    const Json link = Json::MakeObject({{"id", account},
                                        {"social_network", network},
                                        {"real_name", request.OptionalText("realName")},
                                        {"email", request.OptionalText("email")},
                                        {"extra", request.OptionalText("extra")}});
    // Replaces the whole member, so the profile shows one network at a time.
    request.GetPlayer().EditProfile().Set("social_network_data", Json::MakeObject({{network, link}}));
}

void UpdateToken(Request& request) {
    // Replaces the earlier note as a whole, so a player has one token, and its platform and
    // language always belong to it.
    request.GetPlayer().Notes("push") = Json::MakeObject({{"token", request.Text("token")},
                                                          {"platform", request.Text("platform")},
                                                          {"language", request.OptionalText("language")}});
}

void SetCampaign(Request& request) {
    request.GetPlayer().EditProfile().Set("campaign", request.Text("campaign"));
}

void ResolveAttribution(Request& request) {
    request.GetPlayer().EditProfile().Set("appsflyer_id", request.Text("appsflyer_id"));
}

const Commands Registered = {
    {"User/UpdateNick", UpdateNick},
    {"User/ChangeAvatar", ChangeAvatar},
    {"User/CheckLink", CheckLink},
    {"User/UpdateLink", UpdateLink},
    {"User/UpdateToken", UpdateToken},
    {"User/SetCampaign", SetCampaign},
    {"User/ResolveAttribution", ResolveAttribution},
};

} // namespace
} // namespace backend
