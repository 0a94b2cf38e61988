namespace Veltrane.Model;

/// <summary>All tables that client and server share: loaded, joined and dropped as one.</summary>
public static partial class GameTables
{
    /// <summary>The versions and constants that decide how everything else is read.</summary>
    public static void LoadFoundation()
    {
        ZVMDataVersion.LoadFromLUA();
        ZVMContentsVersionManager.LoadDefaultVersion();
    }

    /// <summary>Resolves what tables say of each other.</summary>
    public static void Join()
    {
        ZVCTempletContainerUtil.InvokeJoin();
        ZVMPvpCommonConst.Instance.Join();
        ZVMPVPManager.Join();
        GuildLevelTemplet.Join();
        GuildDungeonTempletManager.Join();
        ZVMMissionManager.Join();
        ZVMUnitExtractBonuseTemplet.Instance?.Join();
        ZVMShipModuleGroupTemplet.Join();
        ZVMEpisodeMgr.Initialize();
        ZVMEpisodeMgr.SortEpisodeTemplets();
    }

    /// <summary>
    /// For the server, whose periods the client is told at sign-in. They are written relative to today, so they are read
    /// anew whenever they are handed out.
    /// </summary>
    public static void RenewIntervals()
    {
        TableFiles.Rows(ZVMIntervalTemplet.LoadFromLUA, "LUA_INTERVAL_TEMPLET_V2", "INTERVAL_TEMPLET", textKey: static row => row.StrKey);
        PostJoin();
    }

    /// <summary>Resolves the periods that rows name. Runs again whenever the periods change.</summary>
    public static void PostJoin()
    {
        ZVMMissionManager.PostJoin();
        ZVMAttendanceManager.PostJoin();
        ZVMRewardManager.PostJoin();
        ZVMEpisodeMgr.JoinIntervals();
        ZVCTempletContainerUtil.InvokePostJoin();
        ShopTabTempletContainer.PostJoin();
        ZVMPVPManager.PostJoin();
        ZVMTrimIntervalTemplet.Join();
    }

    /// <summary>Reports what is wrong with them. Only once the open tags are known: closed rows are left alone.</summary>
    public static void Validate()
    {
        ZVCTempletContainerUtil.InvokeValidate();
        ZVMEquipTuningManager.Validate();
        ZVCRandomBoxManager.Validate();
        ZVMPvpCommonConst.Instance.Validate();
        ZVMPVPManager.Validate();
        TrimTables.Validate();
        GuildLevelTemplet.Validate();
        GuildAttendanceTemplet.Validate();
        GuildDungeonTempletManager.Validation();
        ZVMShipModuleGroupTemplet.Validate();
        ZVMOfficeGradeTemplet.Validate();
        ZVMEventManager.CheckValidation();
        ZVMEventPassMissionGroupTemplet.ValidateServerOnly();
    }

    /// <summary>For the return to the patch scene: nothing of the old data may survive, the client's and side lists included.</summary>
    public static void Drop()
    {
        ZVCTempletContainerUtil.InvokeDrop();
        MarkedMethods<DropsTablesAttribute>.Call();
    }
}
