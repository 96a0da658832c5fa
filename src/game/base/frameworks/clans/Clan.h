#pragma once

#include "game/Game.h"
#include "game/base/data/model/RecordTable.h"
#include "game/base/data/warehouses/DataWarehouse.h"
#include "game/base/frameworks/mvc/IModel.h"

namespace game {

/// A player in a clan. The id is the user's.
class IClanMember : public IModel {
public:
    static void Describe(Type<IClanMember>& type);

    std::string nick;
    int elo = 0;
    int level = 0;
};

/// The plain member.
class ClanMember : public IClanMember {
public:
    using Factory = engine::Factory<ClanMember>;
    static void Describe(Type<ClanMember>& type);

    std::string Id() const override { return _id; }
    void SetId(const std::string& id) override { _id = id; }

private:
    std::string _id;
};

/// Supplies the objects into which members are read.
class ClanMemberJsonCreationConverter : public virtual Object {
public:
    static void Describe(Type<ClanMemberJsonCreationConverter>& type);

    Ref<IClanMember> Create() { return _memberFactory->Create(); }

private:
    Inject<ClanMember::Factory> _memberFactory;
};

/// A clan's members by user id. They are read through the converter that the `DiClanSystemInstaller` binds.
struct ClanMembers : Map<std::string, Ref<IClanMember>> {};
Json WriteJson(const ClanMembers& members);
void ReadJson(const Json& json, ClanMembers& members);

/// A clan, as the server describes it.
class ClanDynamicModel : public virtual Object {
public:
    static void Describe(Type<ClanDynamicModel>& type);

    std::string id;
    std::string name;
    std::string description;
    std::string leaderId;
    ClanMembers members;
    Map<std::string, std::string> visuals;
    int score = 0;
    int maxMembers = 0;
    std::string countryCode;
    int membersCount = 0;
};

/// A clan.
class IClan : public IModel {
public:
    virtual Ref<ClanDynamicModel> Data() const = 0;
    virtual std::string Name() const = 0;
    virtual std::string Description() const = 0;
    /// Empty while the leader is not among the known members.
    virtual Ref<IClanMember> Leader() const = 0;
    virtual std::string LeaderId() const = 0;
    virtual int Score() const = 0;
    virtual int MaxMembers() const = 0;
    virtual std::string CountryCode() const = 0;
    virtual int MembersCount() const = 0;
    virtual List<Ref<IClanMember>> Members() const = 0;
    virtual List<std::string> VisualElements() const = 0;
    virtual std::optional<std::string> GetVisualValue(const std::string& element) const = 0;
    virtual void AssociateWith(const Ref<ClanDynamicModel>& record) = 0;
};

/// A clan that reads and writes its record.
class Clan : public IClan {
public:
    using Factory = engine::Factory<Clan>;

    Ref<ClanDynamicModel> Data() const override { return _data; }
    void AssociateWith(const Ref<ClanDynamicModel>& record) override { _data = record; }

    std::string Id() const override { return _data->id; }
    void SetId(const std::string& id) override { _data->id = id; }
    std::string Name() const override { return _data->name; }
    void SetName(const std::string& name) { _data->name = name; }
    std::string Description() const override { return _data->description; }
    void SetDescription(const std::string& description) { _data->description = description; }
    int Score() const override { return _data->score; }
    void SetScore(int score) { _data->score = score; }
    int MaxMembers() const override { return _data->maxMembers; }
    void SetMaxMembers(int maxMembers) { _data->maxMembers = maxMembers; }
    std::string CountryCode() const override { return _data->countryCode; }
    void SetCountryCode(const std::string& countryCode) { _data->countryCode = countryCode; }
    int MembersCount() const override { return _data->membersCount; }
    void SetMembersCount(int membersCount) { _data->membersCount = membersCount; }

    Ref<IClanMember> Leader() const override;
    std::string LeaderId() const override { return _data->leaderId; }
    List<Ref<IClanMember>> Members() const override { return _data->members.Values(); }
    List<std::string> VisualElements() const override { return _data->visuals.Keys(); }
    std::optional<std::string> GetVisualValue(const std::string& element) const override;

private:
    Ref<ClanDynamicModel> _data;
};

/// The known clans, by id.
class ClanWarehouse : public DataWarehouse<IClan> {};

/// What a game's dynamic model offers when it keeps clans. That model describes `clans` among its own fields.
class IClansContainer : public virtual Object {
public:
    List<std::string> Clans() const { return clans.Keys(); }
    Ref<ClanDynamicModel> GetClan(const std::string& id) const { return clans.GetOr(id); }

    RecordTable<ClanDynamicModel> clans{TableFill::MergeRecords};
};

/// A player has joined a clan.
struct ClanMemberJoinEvent {
    std::string ClanId;
};

/// A player has left a clan.
struct ClanMemberLeaveEvent {
    std::string ClanId;
};

} // namespace game
