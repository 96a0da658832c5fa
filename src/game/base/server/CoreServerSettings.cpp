/*
 * Works out the address for calls, hides the session in texts and supplies the signing secret and
 * the cipher. The secret is fetched at its first use and then kept until ClearDecryptedData drops
 * the flag that vouches for it.
 */
#include "game/base/server/CoreServerSettings.h"

#include "game/base/kernel/diagnostics/Debug.h"
#include "game/base/server/CryptUtils.h"

namespace game {
namespace {

constexpr std::string_view SessionMemberStart = R"("session":")";
constexpr std::string_view Mask = "***";

} // namespace

DESCRIBE(CoreServerSettings) {
    FIELDS(_selectedServer, _productionServer, _S3BucketURL, _entryPoint, _geoIpToken, _serverHash, _passPhrase,
           cryptoKey, cryptoIV, _encryptedBundle, _encryptedCalls, _isCoreDebug, _avoidSocialLinking, _userId,
           _campaignForcedData);
}

CoreServerSettings::CoreServerSettings()
    : serverList{{eSelectedServer::local, "https://test.galvora.example/"},
                 {eSelectedServer::development, "https://dev.galvora.example/"},
                 {eSelectedServer::production, "https://play.galvora.example/"},
                 {eSelectedServer::developer, "http://localhost/"},
                 {eSelectedServer::localhost, "http://localhost/"},
                 {eSelectedServer::localhost2, "http://localhost:8460/"}} {}

void CoreServerSettings::UseServer(std::string baseUrl) {
    // The slash is needed because the entry point and "files/" are appended directly.
    if (!baseUrl.ends_with('/')) {
        baseUrl += '/';
    }
    // Each kind gets the same address, so it no longer matters which one ServerType picks.
    for (auto& [kind, address] : serverList) {
        address = baseUrl;
    }
    _S3BucketURL = baseUrl + "files/";
}

eSelectedServer CoreServerSettings::ServerType() const {
    return Debug::IsDebugBuild() ? _selectedServer : _productionServer;
}

std::string CoreServerSettings::serverURL() const {
    // With the default entry point, the base address is followed by "index.php/".
    return serverList.At(ServerType()) + _entryPoint + ".php/";
}

std::string CoreServerSettings::MaskSession(std::string text) const {
    // The search goes on from the mask, past the member just handled, so it always moves forward.
    // `"session":"abc","x":1` becomes `"session":"***","x":1`. If the closing quote is missing, as
    // in a text cut short, everything up to the end is masked.
    for (size_t at = text.find(SessionMemberStart); at != std::string::npos; at = text.find(SessionMemberStart, at)) {
        at += SessionMemberStart.size();
        text.replace(at, text.find('"', at) - at, Mask);
    }
    // Game events name the session too.
    return _session.empty() ? text : Replace(text, _session, Mask);
}

const std::string& CoreServerSettings::serverHash() {
    if (hashAlreadyDecrypted) {
        return _decryptedServerHash;
    }
    if (const char* secret = std::getenv("GALVORA_SIGNING_SECRET")) {
        _decryptedServerHash = secret;
    } else {
        _decryptedServerHash = _serverHash.empty() ? "" : StringCipher::Decrypt(_serverHash, _passPhrase);
    }
    // An empty result does not count as deciphered, so the next call tries again.
    hashAlreadyDecrypted = !_decryptedServerHash.empty();
    return _decryptedServerHash;
}

std::string CoreServerSettings::Encrypt(const std::string& plainText) const {
    // Key and vector are decoded at each use, so a change to either public field takes effect at
    // once.
    return CryptUtils::Encrypt(plainText, CryptUtils::Base64Decode(cryptoKey), CryptUtils::Base64Decode(cryptoIV));
}

std::string CoreServerSettings::Decrypt(const std::string& cipherText) const {
    return CryptUtils::Decrypt(cipherText, CryptUtils::Base64Decode(cryptoKey), CryptUtils::Base64Decode(cryptoIV));
}

bool CoreServerSettings::AvoidSocialLinking() const {
    // Outside a debug build the stored flag has no effect.
    return Debug::IsDebugBuild() && _avoidSocialLinking;
}

} // namespace game
