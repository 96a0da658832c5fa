/*
 * Turns the game's settings file and the texts of `--var` into values that the server can use.
 * Load reads the file once and decodes key and vector from Base64, so that Encrypt and Decrypt can
 * pass them to AES as they are. Player variables go in through SetVariable as typed JSON and leave
 * through ToVariableRecords, which takes the type's name from the kind of JSON.
 */
#include "backend/ServerSettings.h"

#include "engine/core/Content.h"
#include "engine/core/Text.h"
#include "platform/device/Crypto.h"

namespace backend {
namespace {

namespace crypto = platform::crypto;

constexpr const char* GameSettingsFile = "settings/server/CoreServerSettings.json";

std::string SigningSecret(const Json& settings) {
    // A variable that is set but empty still wins, because only a null pointer leads on to the
    // stored secret.
    if (const char* secret = std::getenv("GALVORA_SIGNING_SECRET")) {
        return secret;
    }
    const std::string sealed = settings["_serverHash"].AsText();
    return sealed.empty() ? "" : crypto::OpenSealedText(sealed, settings["_passPhrase"].AsText());
}

const char* VariableTypeOf(const Json& value) {
    switch (value.GetKind()) {
    case Json::Kind::Integer:
        return "long";
    case Json::Kind::Real:
        return "float";
    default:
        return "string";
    }
}

Json NumberOrText(const std::string& text) {
    // Whole numbers are tried first, since "5" would parse as a real too and then be sent as a
    // "float". So "5" becomes an integer, "0.5" a real, and "abc" stays text.
    if (const std::optional<int64_t> whole = ParseInt64(text)) {
        return *whole;
    }
    if (const std::optional<double> real = ParseDouble(text)) {
        return *real;
    }
    return text;
}

} // namespace

Protocol Protocol::Load() {
    const Json settings = Content::ReadJson(GameSettingsFile);
    return {.entryPoint = settings["_entryPoint"].AsText(),
            .signingSecret = SigningSecret(settings),
            .geoIpToken = settings["_geoIpToken"].AsText(),
            .cipherKey = crypto::FromBase64(settings["cryptoKey"].AsText()),
            .cipherVector = crypto::FromBase64(settings["cryptoIV"].AsText()),
            .encryptsCalls = settings["_encryptedCalls"].AsBool()};
}

std::string Protocol::Encrypt(const std::string& plainText) const {
    return crypto::ToBase64(crypto::EncryptAes(plainText, cipherKey, cipherVector));
}

std::string Protocol::Decrypt(const std::string& cipherText) const {
    // Undoes the steps of Encrypt in reverse order, with the same key and vector.
    return crypto::DecryptAes(crypto::FromBase64(cipherText), cipherKey, cipherVector);
}

DESCRIBE(ServerSettings) {
    FIELDS(isUnderMaintenance, allowsCheats, country, invalidNicks, startingStatistics, playerVariables);
}

void ServerSettings::SetVariable(const std::string& assignment) {
    // The first sign divides, so "a=b=c" sets "a" to "b=c", while "=5" has no name and is refused.
    const size_t equals = assignment.find('=');
    if (equals == 0 || equals == std::string::npos) {
        throw Error("A variable is given as NAME=VALUE, not as \"{}\"", assignment);
    }
    playerVariables.Set(assignment.substr(0, equals), NumberOrText(assignment.substr(equals + 1)));
}

Json ToVariableRecords(const Json& variables) {
    Json records = Json::MakeObject();
    for (const auto& [key, value] : variables.Members()) {
        const List<std::string> nameAndType = Split(key, ':');
        const std::string type = nameAndType.Count() > 1 ? nameAndType[1] : VariableTypeOf(value);
        const std::string text = value.IsText() ? value.AsText() : value.ToString();
        records.Set(nameAndType[0], Json::MakeObject({{"name", nameAndType[0]}, {"type", type}, {"value", text}}));
    }
    return records;
}

} // namespace backend
