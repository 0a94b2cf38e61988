using static Veltrane.Client.ZVC_REPEAT_OPERATION_TYPE;

namespace Veltrane.Client;

// What can be repeated, and what the running scene would repeat.
public sealed partial class ZVCRepeatOperaion
{
    static ZVC_SCEN_DUNGEON_ATK_READY? Ready => ZVCScenManager.GetScenManager()?.Get_SCEN_DUNGEON_ATK_READY();

    /// <summary>False in a scene that has nothing to do with a stage; even in the others there may be none.</summary>
    public static bool GetRepeatOperationType(out ZVC_REPEAT_OPERATION_TYPE type, out ZVMStageTemplet? stageTemplet)
    {
        var (manager, game) = (Operations.Manager, BattleStage.Game?.GetGameData());
        (ZVC_REPEAT_OPERATION_TYPE, ZVMStageTemplet?)? found = (manager.GetNowScenID(), game?.m_ZVM_GAME_TYPE) switch
        {
            (ZVM_SCEN_ID.NSI_WARFARE_GAME, _) or (ZVM_SCEN_ID.NSI_GAME, ZVM_GAME_TYPE.NGT_WARFARE) => (
                NROT_WARFARE,
                ZVMWarfareTemplet.Find(manager.Get_ZVC_SCEN_WARFARE_GAME()!.GetWarfareStrID())?.StageTemplet
            ),
            (ZVM_SCEN_ID.NSI_GAME, ZVM_GAME_TYPE.NGT_PHASE) => (NROT_NONE, ZVCPhaseManager.GetStageTemplet()),
            (ZVM_SCEN_ID.NSI_GAME, not null) => (NROT_DUNGEON, ZVMDungeonManager.GetDungeonTempletBase(game!.m_DungeonID)?.StageTemplet),
            (ZVM_SCEN_ID.NSI_DUNGEON_ATK_READY, _) => (NROT_DUNGEON, Ready?.GetStageTemplet()),
            (ZVM_SCEN_ID.NSI_GAME_RESULT, _) => (NROT_NONE, ZVMStageTemplet.Find(manager.Get_ZVC_SCEN_GAME_RESULT()!.GetStageID())),
            _ => null,
        };
        (type, stageTemplet) = found ?? default;
        return found is not null;
    }

    /// <summary>Whether the stage has a button for it.</summary>
    public static bool CheckVisible(ZVMStageTemplet? stageTemplet) =>
        stageTemplet is { m_bNoAutoRepeat: false }
        && !ZVMDungeonManager.IsTutorialDungeon(stageTemplet.DungeonTempletBase?.m_DungeonID ?? 0);

    public static bool CheckVisible(int stageID) => CheckVisible(ZVMStageTemplet.Find(stageID));

    public static bool CheckPossible(int stageID, bool bShowMessage = true)
    {
        if (!AreUnlocked(ContentsType.BATTLE_AUTO_RESPAWN, bShowMessage) || ZVMStageTemplet.Find(stageID) is not { } stage)
        {
            return false;
        }

        // A battle that was found running at signing in has not come through the squad screen.
        var hasSquad = Ready?.GetStageTemplet() == stage;
        return stage.EntriesLeft() is null or > 0
            && Require(hasSquad, "SI_TOAST_REPEAT_UNABLE_BY_RECONNECT_DUNGEON", bShowMessage)
            && RequireClear(stage.IsCleared, bShowMessage);
    }

    public static bool CheckPossibleForWarfare(string warfareStrID, bool bShowMessage = true) =>
        AreUnlocked(ContentsType.WARFARE_AUTO_MOVE, bShowMessage)
        && RequireClear(Operations.User?.CheckWarfareClear(warfareStrID) == true, bShowMessage);

    /// <summary>Repeating itself, and the automatic play that it needs.</summary>
    static bool AreUnlocked(ContentsType automatic, bool bShowMessage)
    {
        foreach (var content in (ReadOnlySpan<ContentsType>)[ContentsType.OPERATION_REPEAT, automatic])
        {
            if (!ZVCContentManager.IsContentsUnlocked(content))
            {
                if (bShowMessage)
                {
                    ZVCContentManager.ShowLockedMessagePopup(content);
                }

                return false;
            }
        }

        return true;
    }

    static bool RequireClear(bool isCleared, bool bShowMessage)
    {
        var mayRepeat = isCleared || Operations.User?.IsSuperUser() == true;
        if (!mayRepeat && bShowMessage)
        {
            ZVCPopupMessageManager.AddPopupMessage(ZVCUtilString.GET_STRING_CONTENTS_UNLOCK_CLEAR_STAGE);
        }

        return mayRepeat;
    }

    static bool Require(bool holds, string otherwise, bool bShowMessage)
    {
        if (!holds && bShowMessage)
        {
            Prompts.Say(otherwise);
        }

        return holds;
    }
}
