using static Veltrane.Client.ZVCUICutScenPlayer;

namespace Veltrane.Client;

/// <summary>Plays what has been reserved: a stage that is only story, or one cutscene before or after a battle.</summary>
public sealed class ZVC_SCEN_CUTSCEN_DUNGEON() : ScreenScene<ZVCUICutscenDungeon>(ZVM_SCEN_ID.NSI_CUTSCENE_DUNGEON)
{
    List<string> cutscenes = [];

    /// <summary>0 for a single cutscene.</summary>
    int m_DungeonID;
    int m_stageID;
    CutScenCallBack? m_CutscenCallBack;

    /// <summary>The player has seen it, and what follows has yet to come.</summary>
    public static bool IsOver => ZVCScenManager.IsSceneSettled() && !ZVCUICutScenPlayer.IsInstanceOpen;

    /// <summary>Goes on after the cutscene, or at once where there is none of that name.</summary>
    public static void PlayThen(string? cutscenStrID, ZVMStageTemplet? stage, Action goOn)
    {
        if (ZVCCutScenManager.GetCutScenTemple(cutscenStrID) is null || ZVCScenManager.GetScenManager() is not { } game)
        {
            goOn();
            return;
        }

        game.Get_ZVC_SCEN_CUTSCEN_DUNGEON()?.SetReservedOneCutscenType(cutscenStrID!, GoOn, stage?.Key ?? 0);
        game.ScenChangeFade(ZVM_SCEN_ID.NSI_CUTSCENE_DUNGEON);

        void GoOn()
        {
            StoryBookmark.Put(cutscenStrID!);
            goOn();
        }
    }

    public void SetReservedDungeonType(int dungeonID)
    {
        var dungeon = ZVMDungeonManager.GetDungeonTempletBase(dungeonID);
        cutscenes = [dungeon?.m_CutScenStrIDBefore ?? "", dungeon?.m_CutScenStrIDAfter ?? ""];
        cutscenes.RemoveAll(string.IsNullOrEmpty);
        (m_DungeonID, m_stageID) = (dungeon?.m_DungeonID ?? 0, StageOf(dungeon?.m_DungeonStrID));
        m_CutscenCallBack = DoAfterCutscenForDungeonScenStartType;
    }

    public void SetReservedOneCutscenType(string cutscenStrID, CutScenCallBack? callback, string dungeonStrID) =>
        SetReservedOneCutscenType(cutscenStrID, callback, StageOf(dungeonStrID));

    public void SetReservedOneCutscenType(string cutscenStrID, CutScenCallBack? callback, int stageID = 0) =>
        (cutscenes, m_CutscenCallBack, m_DungeonID, m_stageID) = ([cutscenStrID], callback, 0, stageID);

    public override void ScenLoadUIStart()
    {
        base.ScenLoadUIStart();
        ZVCUICutScenPlayer.Instance?.UnLoad();
        cutscenes.ForEach(static strID => ZVCUICutScenPlayer.Instance?.Load(strID));
    }

    public override void ScenStart()
    {
        base.ScenStart();
        ZVCUICutscenDungeon.Instance?.Open();
        if (m_DungeonID > 0)
        {
            ZVCPacketSender.Send_ZVMPacket_CUTSCENE_DUNGEON_START_REQ(m_DungeonID);
        }

        ZVCUICutScenPlayer.Instance?.Play(new Queue<string>(cutscenes), m_stageID, m_CutscenCallBack);
    }

    public override void ScenEnd()
    {
        ZVCUICutScenPlayer.LoadedInstance?.StopWithInvalidatingCallBack();
        ZVCUICutScenPlayer.LoadedInstance?.UnLoad();
        base.ScenEnd();
    }

    /// <summary>The request for what follows may have been lost with the connection, so it is made anew.</summary>
    public override bool LeadsOnAfterRejoin()
    {
        if (IsOver)
        {
            m_CutscenCallBack?.Invoke();
        }

        return true;
    }

    static int StageOf(string? dungeonStrID) => ZVMEpisodeMgr.FindStageTempletByBattleStrID(dungeonStrID)?.Key ?? 0;

    void DoAfterCutscenForDungeonScenStartType()
    {
        Operations.EpisodeScene.SetReservedCutscenDungeonClearDGID(m_DungeonID);
        ZVCScenManager.GetScenManager()?.ScenChangeFade(ZVM_SCEN_ID.NSI_EPISODE);
    }
}
