#pragma once

#include "game/Game.h"

namespace game {

class CoreServerSettings;

/// Proves to the server that a call comes from the game. All results are 32 lower-case hexadecimal digits.
class ISecuritySigner : public virtual Object {
public:
    virtual std::string Sign(const std::string& stringToSign) = 0;
    virtual bool Check(const std::string& sourceString, const std::string& sign) = 0;
    virtual std::string Md5(const std::string& sourceString) = 0;
};

/// Signs with the MD5 of the text followed by the signing secret.
class CallSecuritySigner : public ISecuritySigner {
public:
    static void Describe(Type<CallSecuritySigner>& type);

    std::string Sign(const std::string& stringToSign) override;
    bool Check(const std::string& sourceString, const std::string& sign) override;
    std::string Md5(const std::string& sourceString) override;

private:
    Inject<CoreServerSettings> _settings;
};

} // namespace game
