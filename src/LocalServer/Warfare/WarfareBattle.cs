/*
 * Builds the data of a battle between two units that have met on a warfare map. Make sets the
 * supply, fills team A from a deck or a lent squad, carries over both ships' health, and adds the
 * leaders of neighboring squads and the tile's battle condition. AddLeader makes the same
 * distinction between own and lent squads as Make does.
 */
using ClientPacket.Warfare;

namespace Veltrane.LocalServer;

/// <summary>Takes a contact on the map into a battle.</summary>
static class WarfareBattle
{
    public static ZVMGameData Make(
        ZVMUserData user,
        WarfareGameData run,
        ZVMWarfareMapTemplet map,
        WarfareUnitData ally,
        WarfareUnitData enemy
    )
    {
        var game = new ZVMGameData
        {
            m_ZVM_GAME_TYPE = ZVM_GAME_TYPE.NGT_WARFARE,
            m_WarfareID = run.warfareTempletID,
            m_DungeonID = enemy.dungeonID,
            // The supply includes the one that this battle has just taken.
            m_TeamASupply = ally.supply + 1,
        };
        var team = game.m_ZVMGameTeamDataA;
        // Friend code 0 marks one of the player's own squads. Any other is the lent one, for which
        // run.supportUnitData must hold a deck.
        if (ally.friendCode == 0)
        {
            Teams.FromDeck(team, user, ally.deckIndex, game.m_ZVM_GAME_TYPE);
        }
        else
        {
            Teams.FromLent(team, user, run.supportUnitData.deckData!);
        }

        (team.m_fInitHP, game.m_ZVMGameTeamDataB.m_fInitHP) = (
            ShipHealth.AtStart(ally.hp, ally.hpMax),
            ShipHealth.AtStart(enemy.hp, enemy.hpMax)
        );
        // The neighbors may include the fighting squad itself; without the filter its leader would
        // also be added as an assistant.
        foreach (var friend in ZVCWarfareManager.GetNeighborFriends(run, map, ally.tileIndex).Where(friend => friend != ally))
        {
            AddLeader(team, user, run, friend);
        }

        if (run.GetTileData(ally.tileIndex) is { battleConditionId: > 0 and var weather })
        {
            game.m_BattleConditionIDs[weather] = 1;
        }

        return game;
    }

    static void AddLeader(ZVMGameTeamData team, ZVMUserData user, WarfareGameData run, WarfareUnitData friend)
    {
        // The return stands outside the inner check: a lent squad without a usable leader adds
        // nobody and must not fall through to the player's own decks.
        if (friend.friendCode != 0)
        {
            if (run.supportUnitData.deckData?.GetLeader()?.ToUnitData(NpcUid.Get()) is { } lent)
            {
                team.m_listAssistUnitData.Add(lent);
            }

            return;
        }

        var deck = user.m_ArmyData.GetDeckData(friend.deckIndex)!;
        if (user.m_ArmyData.GetUnitFromUID(deck.GetLeaderUnitUID()) is { } leader)
        {
            var copy = new GameUnitData(leader, user.m_InventoryData);
            team.m_listAssistUnitData.Add(copy.unit!);
            // Items are keyed by their uid, so adding one that is already there replaces it
            // instead of throwing.
            copy.equip_item_list.ForEach(item => team.m_ItemEquipData[item.m_ItemUid] = item);
        }
    }
}
