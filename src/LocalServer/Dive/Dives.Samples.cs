namespace Veltrane.LocalServer;

// The players that roads are played with.
sealed partial class Dives
{
    const int FirstDepth = 1;
    const int ArtifactsOfVeteran = 2;
    const int MostTries = 500;

    /// <summary>The veteran is in the middle of the second depth; the hoarder has been down everywhere, and can carry no more.</summary>
    public void Descend(Player player, SamplePlayer sample)
    {
        var depths = ZVMDiveTemplet.Values.Where(static dive => !dive.IsEventDive).OrderBy(static dive => dive.IndexID).ToList();
        var cleared = sample == SamplePlayer.Hoarder ? depths.Count - 1 : FirstDepth;
        depths.Take(cleared).ToList().ForEach(player.User.KeepDiveClear);
        player.User.m_LastDiveHistoryData.Clear();
        var stage = depths[cleared];
        // The veteran has nobody to spare for more squads: other modes count on the duplicates.
        var army = player.User.m_ArmyData;
        var decks =
            sample == SamplePlayer.Veteran
                ? [.. Enumerable.Range(0, army.GetDeckSet(ZVM_DECK_TYPE.NDT_NORMAL).Values.Count()).TakeLast(stage.SquadCount)]
                : FormSquads(army, stage.SquadCount);
        Train(army, decks, stage.StageLevel);
        for (var tries = 0; tries < MostTries && !IsInstructive(player.User.m_DiveGameData); tries++)
        {
            Begin(player, stage, decks, isJump: false);
            Advance(player, sample);
        }
    }

    /// <summary>
    /// Straight on lie a battle and then something to find. So the boss can be reached even if a squad is lost on the way, whatever other
    /// features have drawn before.
    /// </summary>
    static bool IsInstructive(ZVMDiveGameData? dive) =>
        dive is { Floor: { } floor, Player: { } squads }
        && squads.Squads.Values.All(static squad => squad.Supply > 0)
        && floor.GetSlot(1, 0)?.EventType == ZVM_DIVE_EVENT_TYPE.NDET_DUNGEON
        && floor.GetSlot(2, 0)?.EventType is ZVM_DIVE_EVENT_TYPE.NDET_ITEM or ZVM_DIVE_EVENT_TYPE.NDET_REPAIR;

    /// <summary>Beginners would not have come that far.</summary>
    static void Train(ZVMArmyData army, List<int> decks, int level)
    {
        var crew = decks.SelectMany(deck => army.GetDeckData(new(ZVM_DECK_TYPE.NDT_NORMAL, deck))!.m_listDeckUnitUID);
        foreach (var unit in crew.Select(army.GetUnitFromUID).Where(unit => unit?.m_UnitLevel < level))
        {
            (unit!.m_UnitLevel, unit.m_iUnitLevelEXP) = (level, 0);
        }
    }

    /// <summary>Forms squads of people and ships that no other squad needs.</summary>
    static List<int> FormSquads(ZVMArmyData army, int count)
    {
        var set = army.GetDeckSet(ZVM_DECK_TYPE.NDT_NORMAL);
        var busy = army.GetAllDecks().Values.SelectMany(static deck => deck.m_listDeckUnitUID.Append(deck.m_ShipUID)).ToHashSet();
        var ships = new Queue<ZVMUnitData>(Idle(army.m_dicMyShip.Values).DistinctBy(static ship => ship.m_UnitID));
        var crew = Idle(army.m_dicMyUnit.Values).ToList();
        var decks = new List<int>();
        while (decks.Count < count && ships.TryDequeue(out var ship))
        {
            var squad = new ZVMDeckData(ZVM_DECK_TYPE.NDT_NORMAL) { m_ShipUID = ship.m_UnitUID, m_LeaderIndex = 0 };
            var members = crew.DistinctBy(static unit =>
                    ZVMUnitManager.GetUnitTempletBase(unit) is { BaseUnit: { } first } ? first.m_UnitID : unit.m_UnitID
                )
                .Take(squad.m_listDeckUnitUID.Count)
                .ToList();
            foreach (var (place, unit) in members.Index())
            {
                squad.m_listDeckUnitUID[place] = unit.m_UnitUID;
                crew.Remove(unit);
            }

            decks.Add(set.Values.Count());
            set.AddDeck(squad);
        }

        return decks;

        IEnumerable<ZVMUnitData> Idle(IEnumerable<ZVMUnitData> all) =>
            all.Where(one => !busy.Contains(one.m_UnitUID)).OrderByDescending(static one => one.m_UnitLevel);
    }

    static void Advance(Player player, SamplePlayer sample)
    {
        var (run, squads) = (Run(player), player.User.m_DiveGameData!.Player!);
        for (var column = 0; column < 2; column++)
        {
            squads.GetMovableSlotRange(player.User.m_DiveGameData.Floor!, squads.GetNextSlotSetIndex(), out var lowest, out _);
            run.Move(lowest);
            if (run.State == ZVMDivePlayerState.BattleReady)
            {
                // The others are still fresh.
                var fighter = squads.GetSquad(squads.PlayerBase.LeaderDeckIndex)!;
                run.Settle(fighter.DeckIndex, isWon: true, fighter.CurHp * 0.7f);
            }

            if (run.State == ZVMDivePlayerState.SelectArtifact)
            {
                run.Take(squads.PlayerBase.ReservedArtifacts.FirstOrDefault());
            }
        }

        var kinds = ZVMTempletContainer<ZVMDiveArtifactTemplet>.Values.Select(static row => row.ArtifactID).ToList();
        var carried = sample == SamplePlayer.Hoarder ? ZVMDivePlayer.MaxArtifactCount : ArtifactsOfVeteran;
        squads.PlayerBase.Artifacts = [.. Enumerable.Range(0, carried).Select(place => kinds[place % kinds.Count])];
    }
}
