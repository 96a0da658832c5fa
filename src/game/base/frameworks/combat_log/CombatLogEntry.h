/*
 * Holds a fight in two layers: a plain record that is filled from the server's data, and a model
 * that reads through to it. CombatLogEntry copies nothing, so giving it another record with
 * AssociateWith changes all its answers at once while holders keep the same object. The warehouse
 * stores the models by id, and ICombatLogContainer is where the records come from. A record must
 * be associated before any getter is called.
 */
#pragma once

#include "game/Game.h"
#include "game/base/data/warehouses/DataWarehouse.h"
#include "game/base/frameworks/mvc/IModel.h"

namespace game {

/// A fight, as the server describes it.
class CombatLogEntryDynamicModel : public virtual Object {
public:
    static void Describe(Type<CombatLogEntryDynamicModel>& type);

    // Serves as the key in the warehouse, so a later record with the same id updates the existing
    // entry instead of adding one.
    std::string id;
    int time = 0; ///< In the server's seconds.
    std::string opponentId;
    std::string opponentNick;
    int opponentElo = 0;
    int opponentLevel = 0;
    std::string opponentClanId;
    std::string opponentClanName;
    // Maps an element's id to its value; the ids are listed by OpponentClanVisualElements and
    // looked up by GetOpponentClanVisual.
    Map<std::string, std::string> opponentClanVisuals;
    std::string context;
    bool isVictory = false;
    int eloDelta = 0;
    // Signed changes by resource id; a resource that is absent reads as 0.
    Map<std::string, int> resourceDeltas;
    Map<std::string, int> itemDeltas;
    bool isDefense = false;
    bool isRevenge = false;
    bool isRevengeAvailable = false;
};

/// One of the player's fights.
class ICombatLogEntry : public IModel {
public:
    virtual int Time() const = 0;
    virtual std::string OpponentId() const = 0;
    virtual std::string OpponentNick() const = 0;
    virtual int OpponentElo() const = 0;
    virtual int OpponentLevel() const = 0;
    virtual std::string OpponentClanId() const = 0;
    virtual std::string OpponentClanName() const = 0;
    // Gives the ids to pass to GetOpponentClanVisual, not the values themselves.
    virtual List<std::string> OpponentClanVisualElements() const = 0;
    virtual std::string Context() const = 0;
    virtual bool IsVictory() const = 0;
    // The exact opposite of IsVictory, so there is no third outcome such as a draw.
    virtual bool IsDefeat() const = 0;
    virtual int EloDelta() const = 0;
    // Lists only the resources that the record mentions; GetResourceDelta gives the amount for
    // each.
    virtual List<std::string> ResourceIds() const = 0;
    virtual List<std::string> ItemIds() const = 0;
    virtual bool IsDefense() const = 0;
    virtual bool IsAttack() const = 0;
    virtual bool IsRevenge() const = 0;
    virtual bool IsRevengeAvailable() const = 0;

    // Empty or 0 for an id that the fight does not mention.
    virtual std::string GetOpponentClanVisual(const std::string& elementId) const = 0;
    virtual int GetResourceDelta(const std::string& resourceId) const = 0;
    virtual int GetItemDelta(const std::string& itemId) const = 0;
};

/// A fight, read from its record.
class CombatLogEntry : public ICombatLogEntry {
public:
    using Factory = engine::Factory<CombatLogEntry>;

    // Can be called again to swap in a newer record, which is how a refresh updates an entry. The
    // record is shared, not copied.
    void AssociateWith(const Ref<CombatLogEntryDynamicModel>& record) { Data = record; }

    std::string Id() const override { return Data->id; }
    // Writes into the shared record, so anyone else holding that record sees the new id too.
    void SetId(const std::string& id) override { Data->id = id; }
    int Time() const override { return Data->time; }
    std::string OpponentId() const override { return Data->opponentId; }
    std::string OpponentNick() const override { return Data->opponentNick; }
    int OpponentElo() const override { return Data->opponentElo; }
    int OpponentLevel() const override { return Data->opponentLevel; }
    std::string OpponentClanId() const override { return Data->opponentClanId; }
    std::string OpponentClanName() const override { return Data->opponentClanName; }
    List<std::string> OpponentClanVisualElements() const override { return Data->opponentClanVisuals.Keys(); }
    std::string Context() const override { return Data->context; }
    bool IsVictory() const override { return Data->isVictory; }
    bool IsDefeat() const override { return !Data->isVictory; }
    int EloDelta() const override { return Data->eloDelta; }
    List<std::string> ResourceIds() const override { return Data->resourceDeltas.Keys(); }
    List<std::string> ItemIds() const override { return Data->itemDeltas.Keys(); }
    bool IsDefense() const override { return Data->isDefense; }
    // Derived from the one flag, so a fight is either an attack or a defense, never both or
    // neither.
    bool IsAttack() const override { return !Data->isDefense; }
    bool IsRevenge() const override { return Data->isRevenge; }
    bool IsRevengeAvailable() const override { return Data->isRevengeAvailable; }

    std::string GetOpponentClanVisual(const std::string& elementId) const override {
        // GetOr without a second argument falls back to an empty value, so unknown ids need no
        // check beforehand.
        return Data->opponentClanVisuals.GetOr(elementId);
    }
    int GetResourceDelta(const std::string& resourceId) const override {
        return Data->resourceDeltas.GetOr(resourceId);
    }
    int GetItemDelta(const std::string& itemId) const override { return Data->itemDeltas.GetOr(itemId); }

    // Empty until AssociateWith is called, and the getters dereference it without a check.
    Ref<CombatLogEntryDynamicModel> Data;
};

/// The fights, by id.
class CombatLogEntryWarehouse : public DataWarehouse<ICombatLogEntry> {};

/// What a game's dynamic model offers when it keeps fights. A refresh takes them from here into the warehouse.
class ICombatLogContainer : public virtual Object {
public:
    // The records are matched to existing entries by their id.
    virtual List<Ref<CombatLogEntryDynamicModel>> CombatLog() const = 0;
};

} // namespace game
