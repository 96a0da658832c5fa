#pragma once

#include "engine/core/Type.h"

namespace backend {

using namespace engine;

/// What the server must have in common with the game, read from the game's own server settings.
struct Protocol {
    /// The environment's GALVORA_SIGNING_SECRET goes before the stored secret.
    static Protocol Load();

    std::string Encrypt(const std::string& plainText) const;
    std::string Decrypt(const std::string& cipherText) const;

    std::string entryPoint;
    std::string signingSecret;
    std::string geoIpToken;
    std::string cipherKey;
    std::string cipherVector;
    bool encryptsCalls = false;
};

/// The switches of whoever runs the server.
class ServerSettings : public virtual Object {
public:
    static void Describe(Type<ServerSettings>& type);

    /// Sets a player variable from "NAME=VALUE", as `--var` gives it. Throws for any other text.
    void SetVariable(const std::string& assignment);

    bool isUnderMaintenance = false;
    bool allowsCheats = false;
    /// For the server inside the game, whose only player is the device's own: an id that it has lost is good again.
    bool takesUnknownPlayersBack = false;
    /// The answer to every geo lookup.
    std::string country;
    Array<std::string> invalidNicks;

    /// What a statistic is worth until the park has written it, by name. The first ride of an island comes built, so
    /// no purchase records its level, and a condition on an unknown statistic would count as met.
    Map<std::string, int> startingStatistics;

    /// What every player is sent at login, by name. A whole number is a "long", a real a "float", and all else a
    /// "string"; a name such as "sale_ends:datetime" gives the type itself.
    Json playerVariables;
};

/// Variables in the form of `playerVariables`, as the records that the game reads.
Json ToVariableRecords(const Json& variables);

} // namespace backend
