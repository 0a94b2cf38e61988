using static Veltrane.Model.DUNGEON_GAME_MISSION_TYPE;

namespace Veltrane.LocalServer;

/// <summary>What goes from one battle of a stage to its next.</summary>
public sealed class PhaseRun
{
    /// <summary>Null between runs.</summary>
    public PhaseModeState? State { get; set; }

    public int DeckNumber { get; set; }

    public ZVMEventDeckData? EventDeck { get; set; }

    /// <summary>0: whole.</summary>
    public float ShipHP { get; set; }

    public int Kills { get; set; }

    /// <summary>How far the run is with each of its two missions.</summary>
    public int[] Totals { get; set; } = [0, 0];

    /// <summary>Who has done what in the battles until now.</summary>
    public List<ZVMGameRecordUnitData> Deeds { get; set; } = [];

    public ZVMDeckIndex Deck() => new(ZVM_DECK_TYPE.NDT_DAILY, DeckNumber);

    /// <summary>Adds the earlier battles to the notice of one that is over: its statistics are read as those of the run.</summary>
    public void AddTo(ZVMPacket_GAME_END_NOT notice)
    {
        notice.totalPlayTime += State!.totalPlayTime;
        var record = notice.gameRecord = notice.gameRecord!.DeepCopy();
        foreach (var (index, deeds) in Deeds.Index())
        {
            // No unit of the battle itself has a negative id.
            record.unitRecords.Add((short)~index, deeds);
        }
    }

    public void Count(ZVMPhaseTemplet phases, HostedBattle battle)
    {
        State!.totalPlayTime += battle.Runtime.GetGamePlayTime();
        Deeds.AddRange(battle.m_GameRecord.unitRecords.Values);
        Kills = battle.Kills ?? 0;
        ShipHP = battle.Game.m_ZVMGameTeamDataA.m_MainShip?.m_listGameUnitUID.Sum(uid => battle.GetUnit(uid, true, true)?.GetNowHP()) ?? 0;
        Totals = [Total(phases.m_DGMissionType_1, Totals[0]), Total(phases.m_DGMissionType_2, Totals[1])];

        // The ship's damage is counted from the run's beginning already, and the deck stays the same.
        int Total(DUNGEON_GAME_MISSION_TYPE mission, int before) =>
            ZVMDungeonManager.GetCurrentMissionValue(battle, mission) + (mission is DGMT_TIME or DGMT_COST or DGMT_RESPAWN ? before : 0);
    }

    public (bool First, bool Second) MissionsMet(ZVMPhaseTemplet phases) =>
        (
            ZVMDungeonManager.IsMissionMet(phases.m_DGMissionType_1, phases.m_DGMissionValue_1, Totals[0]),
            ZVMDungeonManager.IsMissionMet(phases.m_DGMissionType_2, phases.m_DGMissionValue_2, Totals[1])
        );
}
