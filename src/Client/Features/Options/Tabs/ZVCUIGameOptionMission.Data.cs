namespace Veltrane.Client;

public sealed partial class ZVCUIGameOptionMission
{
    static MissionData OfBattle()
    {
        if (BattleStage.Game is not { } game || game.GetGameData() is not { } battle)
        {
            return default;
        }

        if (ZVCPhaseManager.IsCurrentPhaseDungeon(battle.m_DungeonID))
        {
            return ZVCPhaseManager.GetPhaseTemplet() is { } phase
                ? With(
                    phase.StageTemplet,
                    Text(phase.Name),
                    (phase.m_DGMissionType_1, phase.m_DGMissionValue_1),
                    (phase.m_DGMissionType_2, phase.m_DGMissionValue_2)
                )
                : default;
        }

        if (ZVMDungeonManager.GetDungeonTempletBase(battle.m_DungeonID) is not { } dungeon)
        {
            return default;
        }

        var warfare = battle.m_WarfareID > 0 ? ZVMWarfareTemplet.Find(battle.m_WarfareID) : null;
        return With(
            warfare?.StageTemplet ?? dungeon.StageTemplet,
            warfare is null ? dungeon.GetDungeonName() : Text(warfare.WarfareName),
            (dungeon.m_DGMissionType_1, dungeon.m_DGMissionValue_1),
            (dungeon.m_DGMissionType_2, dungeon.m_DGMissionValue_2)
        );

        MissionData With(
            ZVMStageTemplet? stage,
            string name,
            (DUNGEON_GAME_MISSION_TYPE, int) first,
            (DUNGEON_GAME_MISSION_TYPE, int) second
        ) =>
            new(stage, name, Line((DUNGEON_GAME_MISSION_TYPE.DGMT_CLEAR, 1)), Line(first), Line(second))
            {
                Held = [false, IsHeld(first), IsHeld(second)],
            };

        bool IsHeld((DUNGEON_GAME_MISSION_TYPE Type, int Value) mission) =>
            ZVMDungeonManager.IsMissionMet(mission.Type, mission.Value, ZVCUtilString.GetDGMissionProgress(game, mission.Type));

        string Line((DUNGEON_GAME_MISSION_TYPE Type, int Value) mission) =>
            ZVCUtilString.GetDGMissionTextWithProgress(game, mission.Type, mission.Value);
    }

    /// <summary>In the order in which the map lists its medals.</summary>
    static MissionData OfWarfare() =>
        ZVCScenManager.GetScenManager()?.WarfareGameData is { } run && ZVMWarfareTemplet.Find(run.warfareTempletID) is { } warfare
            ? new(
                warfare.StageTemplet,
                Text(warfare.WarfareName),
                ZVCUtilString.GetWFMissionTextWithProgress(run, warfare.m_WFMissionType_2, warfare.m_WFMissionValue_2),
                ZVCUtilString.GetWFMissionTextWithProgress(run, warfare.m_WFMissionType_1, warfare.m_WFMissionValue_1),
                ZVCUtilString.GetWFMissionTextWithProgress(run, WARFARE_GAME_MISSION_TYPE.WFMT_CLEAR, 1)
            )
            : default;

    readonly record struct MissionData(
        ZVMStageTemplet? Stage,
        string? m_MissionName,
        string? m_MissionCondition1Text,
        string? m_MissionCondition2Text,
        string? m_MissionCondition3Text
    )
    {
        /// <summary>Whether each would be met if the battle were won now. Null where nobody counts.</summary>
        public bool[]? Held { get; init; }
    }
}
