using ClientPacket.Warfare;

namespace Veltrane.LocalServer;

// The players that roads are played with.
sealed partial class Warfares
{
    const int Squads = 4;
    const int MasteredMaps = 2;

    /// <summary>The veteran has a squad on each kind of ship; the hoarder has mastered two maps besides, and is under way on another.</summary>
    public override void OnSample(Player player, SamplePlayer sample)
    {
        if (sample == SamplePlayer.Rookie)
        {
            return;
        }

        FormSquads(player.User.m_ArmyData);
        if (sample == SamplePlayer.Hoarder)
        {
            _ = maps.Value;
            var known = ZVMWarfareTemplet.Values.OrderBy(static map => map.m_WarfareID).ToList();
            known.Take(MasteredMaps).ToList().ForEach(map => StageClear.GiveMedals(player, map.StageTemplet!));
            Embark(player, known[MasteredMaps]);
        }

        // The dive uses the squads that have just been formed.
        Server.Feature<Dives>().Descend(player, sample);
    }

    static void FormSquads(ZVMArmyData army)
    {
        var first = army.GetDeckData(ZVM_DECK_TYPE.NDT_NORMAL, 0)!;
        var used = army.GetShipFromUID(first.m_ShipUID)!;
        var ships = army
            .m_dicMyShip.Values.OrderByDescending(static ship => ship.m_UnitLevel)
            .DistinctBy(static ship => ZVMUnitManager.GetUnitTempletBase(ship)!.m_ZVM_UNIT_STYLE_TYPE)
            .Where(ship => StyleOf(ship) != StyleOf(used));
        var crew = new Queue<ZVMUnitData>(
            army.m_dicMyUnit.Values.Where(unit => !first.m_listDeckUnitUID.Contains(unit.m_UnitUID))
                .OrderByDescending(static unit => unit.m_UnitLevel)
                .DistinctBy(static unit =>
                    ZVMUnitManager.GetUnitTempletBase(unit) is { BaseUnit: { } first } ? first.m_UnitID : unit.m_UnitID
                )
        );
        foreach (var ship in ships.Take(Squads - 1))
        {
            var squad = new ZVMDeckData(ZVM_DECK_TYPE.NDT_NORMAL) { m_ShipUID = ship.m_UnitUID, m_LeaderIndex = 0 };
            for (var place = 0; place < squad.m_listDeckUnitUID.Count && crew.TryDequeue(out var unit); place++)
            {
                squad.m_listDeckUnitUID[place] = unit.m_UnitUID;
            }

            army.GetDeckSet(ZVM_DECK_TYPE.NDT_NORMAL).AddDeck(squad);
        }

        static ZVM_UNIT_STYLE_TYPE StyleOf(ZVMUnitData ship) => ZVMUnitManager.GetUnitTempletBase(ship)!.m_ZVM_UNIT_STYLE_TYPE;
    }

    void Embark(Player player, ZVMWarfareTemplet rules)
    {
        var request = new ZVMPacket_WARFARE_GAME_START_REQ { warfareTempletID = rules.m_WarfareID };
        for (var squad = 0; squad < rules.m_UserTeamCount; squad++)
        {
            request.unitPositionList.Add(
                new()
                {
                    isFlagShip = squad == 0,
                    deckIndex = (byte)squad,
                    tileIndex = (short)rules.MapTemplet!.GetDivePointTileIndex(squad),
                }
            );
        }

        Begin(player, rules, request, supporter: null);
    }
}
