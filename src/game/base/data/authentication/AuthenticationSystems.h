#pragma once

#include "game/base/data/authentication/IAuthenticationSystem.h"

namespace game {

class IAnalyticsProvider;

/// What the sign-ins of the two platforms have in common.
class PlatformAuthenticationSystem : public IAuthenticationSystem {
public:
    static void Describe(Type<PlatformAuthenticationSystem>& type);

    void Authenticate(const Action<std::string>& onSuccess, const Action<std::string>& onError) override;
    bool IsAuthenticated() const override;
    std::string GetUserId() const override;

protected:
    /// What analytics call the service.
    virtual std::string ServiceName() const = 0;
    virtual void OnSignInFailed() {}

private:
    void Report(const char* outcome) const;

    Inject<IAnalyticsProvider> _analyticsProvider;
};

/// The sign-in on Android.
class AndroidAuthenticationSystem : public PlatformAuthenticationSystem {
public:
    std::string SocialNetworkName() const override { return "GooglePlay"; }
    void SignOff() override;

protected:
    std::string ServiceName() const override { return "Google Play Game Services"; }
    void OnSignInFailed() override;
};

/// The sign-in on iOS, where an app cannot sign the player out.
class IOsAuthenticationSystem : public PlatformAuthenticationSystem {
public:
    std::string SocialNetworkName() const override { return "GameCenter"; }
    void SignOff() override {}

protected:
    std::string ServiceName() const override { return "Game Center"; }
};

/// A sign-in for development without a device, which succeeds when it is set to.
class EditorAuthenticationSystem : public IAuthenticationSystem {
public:
    static void Describe(Type<EditorAuthenticationSystem>& type);

    std::string SocialNetworkName() const override { return "Editor"; }
    void Authenticate(const Action<std::string>& onSuccess, const Action<std::string>& onError) override;
    bool IsAuthenticated() const override { return _forceEditorSocial && _authenticated; }
    std::string GetUserId() const override { return _authenticated ? _forcedEditorSocialUserId : std::string(); }
    void SignOff() override { _authenticated = false; }

private:
    std::string _forcedEditorSocialUserId = "lsugtoAvlllsTtwhYr843852";
    bool _forceEditorSocial = false;
    bool _authenticated = false;
};

/// Binds the sign-in of the platform that the game is made for.
struct DIAuthenticationSystemInstaller {
    static void InstallBindings(Container& container);
};

} // namespace game
