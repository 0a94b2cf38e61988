namespace Veltrane.Client;

/// <summary>What players read of episodes, acts and stages.</summary>
public static class EpisodeTexts
{
    extension(ZVMEpisodeTemplet episode)
    {
        public string GetEpisodeTitle() => ZVCStringTable.GetString(episode.m_EpisodeTitle);

        public string GetEpisodeName() => ZVCStringTable.GetString(episode.m_EpisodeName);
    }

    extension(ZVMEpisodeSubTemplet sub)
    {
        public string GetEpisodeDesc() => Optional(sub.m_EpisodeDesc);

        public string GetEpisodeDescSub() => Optional(sub.m_EpisodeDescSub);

        public string GetEventMissionShortCutDesc() => Optional(sub.ButtonShortCutDesc);
    }

    extension(ZVMActTemplet act)
    {
        public string GetActName() => Optional(act.m_ActName);
    }

    extension(ZVMStageTemplet stage)
    {
        public string GetStageDesc() => Optional(stage.m_StageDesc);

        public string GetDungeonName() =>
            stage switch
            {
                { WarfareTemplet: { } warfare } => Optional(warfare.m_WarfareName),
                { PhaseTemplet: { } phase } => phase.GetName(),
                _ => stage.DungeonTempletBase?.GetDungeonName() ?? "",
            };

        public string GetDungeonDesc() => stage.PhaseTemplet?.GetDesc() ?? stage.DungeonTempletBase?.GetDungeonDesc() ?? "";

        public ZVCCutScenTemplet? GetStageBeforeCutscen() => ZVCCutScenManager.GetCutScenTemple(stage.CutsceneBefore);

        public ZVCCutScenTemplet? GetStageAfterCutscen() => ZVCCutScenManager.GetCutScenTemple(stage.CutsceneAfter);
    }

    extension(ZVMPhaseTemplet phase)
    {
        public string GetName() => ZVCStringTable.GetString(phase.Name);

        public string GetDesc() => ZVCStringTable.GetString(phase.Desc);
    }

    extension(ZVMEpisodeMgr)
    {
        public static string GetEpisodeBattleName(ZVMStageTemplet? cZVMStageTemplet) => cZVMStageTemplet?.GetDungeonName() ?? "";

        public static string GetEpisodeBattleName(string battleStrID) =>
            ZVMEpisodeMgr.FindStageTempletByBattleStrID(battleStrID)?.GetDungeonName() ?? "";

        public static string GetEpisodeBattleName(int stageID) => ZVMStageTemplet.Find(stageID)?.GetDungeonName() ?? "";
    }

    static string Optional(string key) => key.Length == 0 ? "" : ZVCStringTable.GetString(key);
}
