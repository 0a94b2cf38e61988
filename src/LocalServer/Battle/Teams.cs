namespace Veltrane.LocalServer;

/// <summary>Fills a team with copies of what a player takes into battle, or refuses the deck.</summary>
public static class Teams
{
    public static void FromDeck(ZVMGameTeamData team, ZVMUserData user, ZVMDeckIndex index, ZVM_GAME_TYPE type)
    {
        var army = user.m_ArmyData;
        RefusedException.UnlessOk(ZVMMain.IsValidDeck(army, index, type));
        FromDeck(team, user, army.GetDeckData(index)!);
    }

    /// <summary>A squad that the player's client keeps, beside the numbered ones.</summary>
    public static void FromOwn(ZVMGameTeamData team, ZVMUserData user, ZVMEventDeckData squad, ZVM_GAME_TYPE type)
    {
        var deck = new ZVMDeckData(ZVM_DECK_TYPE.NDT_NORMAL)
        {
            m_ShipUID = squad.m_ShipUID,
            m_OperatorUID = squad.m_OperatorUID,
            m_LeaderIndex = (sbyte)Math.Clamp(squad.m_LeaderIndex, ZVMDeckData.InvalidIndex, ZVMMain.DECK_UNIT_COUNT - 1),
        };
        for (var slot = 0; slot < deck.m_listDeckUnitUID.Count; slot++)
        {
            deck.m_listDeckUnitUID[slot] = squad.GetUnitUID(slot);
        }

        RefusedException.UnlessOk(ZVMMain.IsValidDeckCommon(user.m_ArmyData, deck, new(ZVM_DECK_TYPE.NDT_NORMAL, 0), type));
        FromDeck(team, user, deck);
    }

    /// <summary>Against somebody else, standing, guild and emoticons come along. The squad may also be the one that defends an absent player.</summary>
    public static void ForMatch(ZVMGameTeamData team, IPerson person, ZVMDeckIndex index, ZVM_GAME_TYPE type, People people)
    {
        FromDeck(team, person.Sheet, index, type);
        Introduce(team, person, type, people);
    }

    /// <summary>Fills a team with those whom a draft has left to one of its sides.</summary>
    public static void FromDraft(ZVMGameTeamData team, DraftSide side, ZVM_GAME_TYPE type, People people)
    {
        (team.m_MainShip, team.m_Operator) = (side.Ship, side.Operator);
        Fill(team, side.Person.Sheet, [.. side.Squad]);
        team.m_LeaderUnitUID = side.Leader!.m_UnitUID;
        Introduce(team, side.Person, type, people);
    }

    /// <summary>A squad that somebody lends: as it was seen when it was borrowed, without equipment, under the player's own flag.</summary>
    public static void FromLent(ZVMGameTeamData team, ZVMUserData user, ZVMDummyDeckData deck)
    {
        team.m_MainShip = deck.CreateShip(NpcUid.Get());
        if (deck.operatorUnit is { UnitId: > 0 } helper)
        {
            team.m_Operator = ZVMDungeonManager.MakeOperatorDataFromID(helper.UnitId, NpcUid.Get(), helper.UnitLevel, subSkillID: 0);
        }

        var leader = deck.GetLeader();
        foreach (var unit in deck.List.OfType<ZVMDummyUnitData>())
        {
            var lent = unit.ToGameUnitData(NpcUid.Get());
            Fill(team, user, [lent]);
            team.m_LeaderUnitUID = unit == leader || team.m_LeaderUnitUID == 0 ? lent.unit!.m_UnitUID : team.m_LeaderUnitUID;
        }
    }

    public static void FromEventDeck(ZVMGameTeamData team, ZVMUserData user, ZVMDungeonEventDeckTemplet? slots, ZVMEventDeckData? chosen)
    {
        var army = user.m_ArmyData;
        RefusedException.UnlessOk(ZVMDungeonManager.IsValidEventDeck(army, slots, chosen, bOperatorEnabled: true));
        team.m_MainShip = ZVMDungeonManager.MakeEventDeckShipData(army, slots!, chosen!);
        team.m_Operator = ZVMDungeonManager.MakeEventDeckOperatorData(army, slots!, chosen!);
        Fill(team, user, ZVMDungeonManager.MakeEventDeckUnitDataList(army, slots!, chosen!, user.m_InventoryData));
        // The leader is given by slot, but the team has no entries for closed slots.
        var place = Enumerable
            .Range(0, Math.Clamp(chosen!.m_LeaderIndex, 0, ZVMDungeonEventDeckTemplet.MaxUnitSlots))
            .Count(slot => slots!.GetUnitSlot(slot).m_eType != ZVMDungeonEventDeckTemplet.SLOT_TYPE.ST_CLOSED);
        team.m_LeaderUnitUID = (team.m_listUnitData.ElementAtOrDefault(place) ?? team.m_listUnitData.FirstOrDefault())?.m_UnitUID ?? 0;
    }

    static void FromDeck(ZVMGameTeamData team, ZVMUserData user, ZVMDeckData deck)
    {
        var army = user.m_ArmyData;
        team.m_MainShip = ZVMDungeonManager.MakeDeckShipData(army, deck, null);
        team.m_Operator = ZVMDungeonManager.MakeDeckOperatorData(army, deck, null);
        Fill(team, user, ZVMDungeonManager.MakeDeckUnitDataList(army, deck, user.m_InventoryData));
        team.m_LeaderUnitUID = deck.GetLeaderUnitUID();
    }

    static void Introduce(ZVMGameTeamData team, IPerson person, ZVM_GAME_TYPE type, People people)
    {
        team.SetInfo(Standings.Of(person, type), people.Guild(person));
        team.m_emoticonPreset = ((person as Player)?.Peek<OwnedEmoticons>() ?? new()).ToPreset();
    }

    static void Fill(ZVMGameTeamData team, ZVMUserData user, List<GameUnitData> units)
    {
        team.m_user_uid = user.m_UserUID;
        team.m_FriendCode = user.m_FriendCode;
        team.m_UserNickname = user.m_UserNickName;
        team.m_UserLevel = user.m_UserLevel;
        team.m_listUnitData.AddRange(units.Select(static one => one.unit!));
        foreach (var item in units.SelectMany(static one => one.equip_item_list))
        {
            team.m_ItemEquipData[item.m_ItemUid] = item;
        }
    }
}
