namespace Veltrane.Client;

/// <summary>A battle to try out a unit or ship, which leads back to its profile.</summary>
static class ProfilePractice
{
    public static void Ask(ZVMUnitData unit) => Prompts.Ask("SI_DP_COLLECTION_TRAINING_MODE_CHANGE_REQ", () => Start(unit));

    static void Start(ZVMUnitData unit)
    {
        var scenes = ZVCScenManager.GetScenManager();
        var wayBack =
            scenes?.GetNowScenID() == ZVM_SCEN_ID.NSI_COLLECTION
                ? ZVC_SCEN_COLLECTION.GetCurrentShortcutType()
                : ZVM_SHORTCUT_TYPE.SHORTCUT_NONE;
        scenes?.Get_SCEN_GAME()?.PlayPracticeGame(unit, wayBack, ZVMUnitManager.GetUnitStrID(unit.m_UnitID) ?? "");
    }
}
