namespace Veltrane.Client;

// What stands between a tap on start and the battle.
public static partial class ZVCUtil
{
    /// <summary>Whether there is room for what a battle may give. Ships only must not be too many already.</summary>
    public static ZVM_ERROR_CODE CheckCommonStartCond(ZVMUserData? cZVMUserData) =>
        cZVMUserData is not { m_ArmyData: var army } ? ZVM_ERROR_CODE.NEC_FAIL_USER_DATA_NULL
        : !army.CanGetMoreUnit(1) ? ZVM_ERROR_CODE.NEC_FAIL_ARMY_FULL
        : !army.CanGetMoreShip(0) ? ZVM_ERROR_CODE.NEC_FAIL_SHIP_FULL
        : !cZVMUserData.m_InventoryData.CanGetMoreEquipItem(1) ? ZVM_ERROR_CODE.NEC_FAIL_EQUIP_ITEM_FULL
        : !army.CanGetMoreOperator(1) ? ZVM_ERROR_CODE.NEC_FAIL_OPERATOR_FULL
        : !army.CanGetMoreTrophy(1) ? ZVM_ERROR_CODE.NEC_FAIL_TROPHY_FULL
        : ZVM_ERROR_CODE.NEC_OK;

    /// <summary>True for a stage that costs something else.</summary>
    public static bool IsCanStartZeroduzeStage(ZVMStageTemplet? stageTemplet, bool bCallLackPopup = false)
    {
        if (stageTemplet is not { m_StageReqItemID: ZVMMain.IMI_ZERODUZE })
        {
            return true;
        }

        var cost = stageTemplet.EntryCost();
        var canPay = ZVCScenManager.CurrentUserData()?.CheckPrice(cost, ZVMMain.IMI_ZERODUZE) ?? false;
        if (!canPay && bCallLackPopup)
        {
            ZVCPopupItemLack.OpenAfterAdOffer(ZVMMain.IMI_ZERODUZE, cost);
        }

        return canPay;
    }

    /// <summary>Tells the player about an error. True when there is none.</summary>
    public static bool ProcessDeckErrorMsg(ZVM_ERROR_CODE errorCode)
    {
        if (errorCode != ZVM_ERROR_CODE.NEC_OK)
        {
            ZVCPopupOKCancel.OpenOKBox(errorCode);
        }

        return errorCode == ZVM_ERROR_CODE.NEC_OK;
    }

    public static void PlayStartCutscenAndStartGame(ZVMGameData? cZVMGameData)
    {
        var dungeon = ZVMDungeonManager.GetDungeonTempletBase(cZVMGameData?.m_DungeonID ?? 0);
        PlayOpeningCutscene(
            cZVMGameData is { m_bLocal: false } game && !IsRunByItself(game) ? dungeon : null,
            dungeon is not null && ZVCPhaseManager.IsCurrentPhaseDungeon(dungeon.m_DungeonID)
                ? ZVCPhaseManager.GetStageTemplet()
                : dungeon?.StageTemplet,
            static () => ZVCScenManager.GetScenManager()!.ScenChangeFade(ZVM_SCEN_ID.NSI_GAME)
        );
        if (cZVMGameData is { m_WarfareID: 0 } && dungeon is not null)
        {
            MarkEntered(dungeon);
        }
    }

    /// <summary>Goes on at once where the dungeon has none, or the player has cleared it and wants no repeats.</summary>
    /// <param name="stage">None for the dungeons of modes that have no stages.</param>
    public static void PlayOpeningCutscene(ZVMDungeonTempletBase? dungeon, ZVMStageTemplet? stage, Action goOn)
    {
        var isCleared = stage is null
            ? Operations.User?.CheckDungeonClear(dungeon?.m_DungeonID ?? 0)
            : Operations.User?.CheckStageCleared(stage);
        PlayUnlessSeen(dungeon?.m_CutScenStrIDBefore, isCleared, stage, goOn);
    }

    public static void PlayOpeningCutscene(string? cutscene, ZVMStageTemplet? stage, Action goOn) =>
        PlayUnlessSeen(cutscene, Operations.User?.CheckStageCleared(stage), stage, goOn);

    /// <summary>While it is stored, the stage of that battle shows no mark of being new.</summary>
    public static string GetEnteredKey(ZVMUserData? user, string battleStrID) =>
        FormattableString.Invariant($"{user?.m_UserUID}_{battleStrID}");

    public static bool ProcessWFExpireTime() =>
        TellIf(
            ZVCScenManager.GetScenManager()?.WarfareGameData is null or { warfareGameState: ZVM_WARFARE_GAME_STATE.NWGS_STOP },
            ZVM_ERROR_CODE.NEC_FAIL_WARFARE_GAME_EXPIRED
        );

    public static bool ProcessDiveExpireTime() =>
        TellIf(ZVCScenManager.CurrentUserData()?.m_DiveGameData is null, ZVM_ERROR_CODE.NEC_FAIL_DIVE_EXPIRED);

    static void PlayUnlessSeen(string? cutscene, bool? isCleared, ZVMStageTemplet? stage, Action goOn) =>
        ZVC_SCEN_CUTSCEN_DUNGEON.PlayThen(IsSkipped(isCleared) || StoryBookmark.IsRepeat(cutscene) ? null : cutscene, stage, goOn);

    static bool IsSkipped(bool? isCleared) =>
        isCleared == true && (Operations.User is { m_UserOption.m_bPlayCutscene: false } || ZVCRepeatOperaion.IsRunning);

    static bool IsRunByItself(ZVMGameData game) =>
        (game.m_ZVM_GAME_TYPE, ZVCScenManager.CurrentUserData()?.m_UserOption)
            is
                (ZVM_GAME_TYPE.NGT_DIVE, { m_bAutoDive: true })
                or
                (ZVM_GAME_TYPE.NGT_WARFARE, { m_bAutoWarfare: true });

    static void MarkEntered(ZVMDungeonTempletBase dungeon)
    {
        if (ZVCScenManager.CurrentUserData() is { } user && !user.CheckWarfareClear(dungeon.m_DungeonStrID))
        {
            StoredSettings.Store.SetInt(GetEnteredKey(user, dungeon.m_DungeonStrID), 0);
        }
    }

    /// <summary>Only informs: the answer is always true.</summary>
    static bool TellIf(bool hasExpired, ZVM_ERROR_CODE reason)
    {
        if (hasExpired)
        {
            ZVCPopupMessageManager.AddPopupMessage(reason);
        }

        return true;
    }
}
