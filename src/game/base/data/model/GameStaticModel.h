#pragma once

#include "game/base/data/model/IGameStaticModel.h"

namespace game {

class CoreServerSettings;
class IAnalyticsProvider;
class ISecuritySigner;

/// Fills the static tables from the data bundle, and keeps the last download in a file of the data folder, so that
/// the next start needs none.
///
/// A game extends a record in its subclass's constructor: `inApps.Holds<GalvoraInAppStaticModel>()`.
class GameStaticModel : public IGameStaticModel {
public:
    static void Describe(Type<GameStaticModel>& type);

    bool UseBundleInCache(Object& target, const std::string& bundleName, const std::string& crc) override;
    bool SetAndSave(Object& target, const std::string& bundleName, const std::string& crc,
                    const std::string& content) override;

    List<Ref<QuestStaticModel>> GetAllQuests() const;

protected:
    void SendMissingDefinitionError(const std::string& elementType, const std::string& templateId) const override;

private:
    bool Set(Object& target, const std::string& content);
    std::optional<std::string> ReadPackagedBundle(const std::string& bundleName, const std::string& crc) const;
    std::optional<std::string> ReadCachedBundle(const std::string& bundleName, const std::string& crc) const;

    Inject<CoreServerSettings> _serverSettings;
    Inject<ISecuritySigner> _securitySigner;
    Inject<IAnalyticsProvider> _analyticsProvider;
};

} // namespace game
