namespace Veltrane.LocalServer;

/// <summary>A squad on each kind of ship, for all modes that send several of them.</summary>
static class SampleSquads
{
    const int Squads = 4;

    /// <summary>Whichever mode comes first forms them.</summary>
    public static void Form(ZVMArmyData army)
    {
        if (army.GetDeckSet(ZVM_DECK_TYPE.NDT_NORMAL).Values.Count(static squad => squad.m_ShipUID != 0) < Squads)
        {
            FormOthers(army);
        }
    }

    static void FormOthers(ZVMArmyData army)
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
}
