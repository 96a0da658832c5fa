#pragma once

#include "game/Game.h"

namespace game {

enum class eSelectedServer { local, development, production, developer, localhost, localhost2 };
ENUM_NAMES(eSelectedServer, local, development, production, developer, localhost, localhost2);

/// Where the game server is, how to speak to it, and the session that it has given this player.
class CoreServerSettings : public virtual Object {
public:
    static constexpr const char* ENCRYPTED_BUNDLE_URL_SUFFIX = "-v2";

    static void Describe(Type<CoreServerSettings>& type);
    CoreServerSettings();

    /// Plays against the `galvora-server` at this address, for calls and files alike.
    void UseServer(std::string baseUrl);

    eSelectedServer ServerType() const;
    /// A call's address is this and its command.
    std::string serverURL() const;
    const std::string& EntryPoint() const { return _entryPoint; }
    /// Where bundles, images and the copies of saves are downloaded from.
    const std::string& S3URL() const { return _S3BucketURL; }
    const std::string& GeoIpToken() const { return _geoIpToken; }

    const std::string& session() const { return _session; }
    void SetSession(std::string session) { _session = std::move(session); }
    /// The text with every session token in it starred out, for logs and analytics.
    std::string MaskSession(std::string text) const;

    /// The signing secret, deciphered once. The environment's GALVORA_SIGNING_SECRET goes before the stored one.
    const std::string& serverHash();
    void ClearDecryptedData() { hashAlreadyDecrypted = false; }

    bool encryptedBundle() const { return _encryptedBundle; }
    bool encryptedCalls() const { return _encryptedCalls; }
    /// `CryptUtils` with this build's key and vector.
    std::string Encrypt(const std::string& plainText) const;
    std::string Decrypt(const std::string& cipherText) const;

    bool isCoreDebug() const { return _isCoreDebug; }
    bool AvoidSocialLinking() const;
    const std::string& UserId() const { return _userId; }
    const std::string& CampaignForcedData() const { return _campaignForcedData; }

    // The developers' overrides, all off in a game that players can get.
    bool ForceUserId() const { return false; }
    bool ForceRegister() const { return false; }
    bool ForceAppsFlyerData() const { return false; }
    bool forceLoadFromLogin() const { return false; }
    bool ABTest_Participate_Test_Phase() const { return false; }
    std::string ABTest_ForceTestName() const { return {}; }

    /// Both in Base64.
    std::string cryptoKey;
    std::string cryptoIV;

private:
    Map<eSelectedServer, std::string> serverList;
    eSelectedServer _selectedServer = eSelectedServer::local;
    eSelectedServer _productionServer = eSelectedServer::local;
    std::string _S3BucketURL;
    std::string _entryPoint = "index";
    std::string _geoIpToken;
    std::string _serverHash;
    std::string _passPhrase;
    bool _encryptedBundle = false;
    bool _encryptedCalls = false;
    bool _isCoreDebug = false;
    bool _avoidSocialLinking = false;
    std::string _userId = "FAKE-ID";
    std::string _campaignForcedData;

    std::string _session;
    std::string _decryptedServerHash;
    bool hashAlreadyDecrypted = false;
};

} // namespace game
