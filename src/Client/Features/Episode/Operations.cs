using static Veltrane.Client.ZVCStringTable;

namespace Veltrane.Client;

/// <summary>What all screens on the way to a stage need: the two scenes, the ways on, and the refusals that they share.</summary>
static class Operations
{
    public const string Bundle = "AB_UI_ZVM_UI_OPERATION";
    public const string SpriteBundle = "AB_UI_ZVM_UI_OPERATION_SPRITE";

    public static ZVCScenManager Manager => ZVCScenManager.GetScenManager()!;

    public static ZVMUserData? User => ZVCScenManager.CurrentUserData();

    public static ZVC_SCEN_OPERATION OperationScene => Manager.Get_SCEN_OPERATION()!;

    public static ZVC_SCEN_EPISODE EpisodeScene => Manager.Get_SCEN_EPISODE()!;

    public static bool IsWarfareRunning => Manager.WarfareGameData is { warfareGameState: not ZVM_WARFARE_GAME_STATE.NWGS_STOP };

    public static ZVMWarfareTemplet? RunningWarfare =>
        IsWarfareRunning ? ZVMWarfareTemplet.Find(Manager.WarfareGameData!.warfareTempletID) : null;

    /// <summary>Empty unless a warfare runs that belongs to an episode.</summary>
    public static string RunningWarfareText =>
        RunningWarfare?.StageTemplet is { } stage
            ? ZVCUtilString.GetPlayingWarfare(stage.EpisodeTemplet.GetEpisodeTitle(), stage.ActId, stage.m_StageUINum)
            : "";

    public static void GoTo(ZVM_SCEN_ID scene) => ZVCScenManager.GoTo(scene, force: true);

    public static void LeaveExpiredEvent() =>
        Prompts.Tell("SI_MENU_EXCEPTION_EVENT_EXPIRED_POPUP", static () => GoTo(ZVM_SCEN_ID.NSI_HOME));

    /// <summary>False, after the notice that leads home, for an episode whose period is over.</summary>
    public static bool CheckRunning(ZVMEpisodeTemplet episode)
    {
        if (episode.subTemplet is { IsOpen: false })
        {
            LeaveExpiredEvent();
            return false;
        }

        return true;
    }

    public static void ResumeWarfare()
    {
        if (RunningWarfare is { MapTemplet: not null } warfare)
        {
            Manager.Get_ZVC_SCEN_WARFARE_GAME()?.SetWarfareStrID(warfare.m_WarfareStrID);
            GoTo(ZVM_SCEN_ID.NSI_WARFARE_GAME);
        }
        else if (IsWarfareRunning)
        {
            ZVCPopupOKCancel.OpenOKBox(
                RunningWarfare is null
                    ? ZVM_ERROR_CODE.NEC_FAIL_WARFARE_GAME_CANNOT_FIND_WARFARE_TEMPLET
                    : ZVM_ERROR_CODE.NEC_FAIL_WARFARE_GAME_CANNOT_FIND_WARFARE_MAP_TEMPLET
            );
        }
    }

    /// <summary>Tells the scene in which the stage begins about it.</summary>
    /// <returns>That scene; none for a stage without a battle.</returns>
    public static ZVM_SCEN_ID? Prepare(ZVMStageTemplet stage)
    {
        switch (stage)
        {
            case { WarfareTemplet: not null }:
                Manager.Get_ZVC_SCEN_WARFARE_GAME()?.SetWarfareStrID(stage.m_StageBattleStrID);
                return ZVM_SCEN_ID.NSI_WARFARE_GAME;
            case { PhaseTemplet: not null }:
                Manager.Get_SCEN_DUNGEON_ATK_READY()?.SetDungeonInfo(stage, DeckContents.PHASE);
                return ZVM_SCEN_ID.NSI_DUNGEON_ATK_READY;
            case { DungeonTempletBase: { m_DungeonType: ZVM_DUNGEON_TYPE.NDT_CUTSCENE } scene }:
                Manager.Get_ZVC_SCEN_CUTSCEN_DUNGEON()?.SetReservedDungeonType(scene.m_DungeonID);
                return scene.HasCutscen() ? ZVM_SCEN_ID.NSI_CUTSCENE_DUNGEON : null;
            case { DungeonTempletBase: not null }:
                Manager.Get_SCEN_DUNGEON_ATK_READY()?.SetDungeonInfo(stage);
                return ZVM_SCEN_ID.NSI_DUNGEON_ATK_READY;
            default:
                return null;
        }
    }

    public static void BuyDailyTicket(int episodeID)
    {
        var product = ZVCShopManager.GetDailyMissionTicketShopID(episodeID);
        if (ZVCShopManager.GetBuyCountLeft(product) < 1)
        {
            Prompts.Say("SI_DP_ENTER_LIMIT_OVER");
        }
        else
        {
            ZVCShopManager.OnBtnProductBuy(product);
        }
    }
}
