namespace Veltrane.Client;

/// <summary>Where trims are chosen and prepared.</summary>
public sealed class ZVC_SCEN_TRIM() : ScreenScene<ZVCUITrimMain>(ZVM_SCEN_ID.NSI_TRIM)
{
    /// <summary>The period with which it has opened; 0 for none.</summary>
    public int TrimIntervalId { get; private set; }

    /// <summary>Making the squad screen takes its time.</summary>
    protected override ZVCUIBase?[] FirstScreens => [.. base.FirstScreens, ZVCUIDeckViewer.Instance];

    public override void ScenStart()
    {
        base.ScenStart();
        TrimIntervalId = 0;
        if (ZVCUITrimMain.Instance is not { } screen)
        {
            Log.Error("TrimMain ui not found");
            ZVCPopupOKCancel.OpenOKBox(ZVM_ERROR_CODE.NEC_FAIL_GAME_LOAD_FAILED, Leave);
        }
        else if (!ZVCContentManager.IsContentsUnlocked(ContentsType.DIMENSION_TRIM))
        {
            Prompts.TellText(ZVCContentManager.GetLockedMessage(ContentsType.DIMENSION_TRIM), Leave);
        }
        else if (ZVMTrimIntervalTemplet.Find(ZVCSynchronizedTime.ServiceTime) is { } interval && ZVCUITrimUtility.OpenTagEnabled)
        {
            TrimIntervalId = interval.TrimIntervalID;
            screen.Open(interval);
        }
        else
        {
            Prompts.Tell("SI_PF_TRIM_DUNGEON_START_POPUP_INTERVAL_TEXT", Leave);
        }
    }

    public override void ScenEnd()
    {
        base.ScenEnd();
        ZVCUIPopupTrimDungeon.CheckInstanceAndClose();
    }

    /// <summary>The period is over, or the scene cannot show anything.</summary>
    public static void Leave() => ModeDoor.Leave(static () => ZVCScenManager.GetScenManager()?.ScenChangeFade(ZVM_SCEN_ID.NSI_WORLDMAP));
}
