namespace Veltrane.Client;

public sealed class ZVC_SCEN_COLLECTION() : ScreenScene<ZVCUICollection>(ZVM_SCEN_ID.NSI_COLLECTION)
{
    ZVCUICollection.CollectionType m_eReserveState = ZVCUICollection.CollectionType.CT_NONE;
    string m_ReserveUnitStrID = "";

    /// <summary>For the next opening only.</summary>
    /// <param name="unitStrID">Whose profile opens on top; empty for none.</param>
    public void SetOpenReserve(ZVCUICollection.CollectionType type, string unitStrID) =>
        (m_eReserveState, m_ReserveUnitStrID) = (type, unitStrID);

    /// <summary>The shortcut that leads back to where the player is.</summary>
    public static ZVM_SHORTCUT_TYPE GetCurrentShortcutType() =>
        ZVCUICollection.OpenedInstance?.GetShortcutType() ?? ZVM_SHORTCUT_TYPE.SHORTCUT_COLLECTION;

    public override void ScenLoadUIStart()
    {
        base.ScenLoadUIStart();
        ZVCCollectionManager.Init();
    }

    public override void ScenStart()
    {
        base.ScenStart();
        ZVCUICollection.Instance?.Open(m_eReserveState, m_ReserveUnitStrID);
        SetOpenReserve(ZVCUICollection.CollectionType.CT_NONE, "");
    }

    /// <remarks>What is reserved stays: a shortcut within the collection ends the scene to begin it anew.</remarks>
    public override void ScenEnd()
    {
        base.ScenEnd();
        if (ZVCUICutScenPlayer.LoadedInstance is { } player)
        {
            player.StopWithInvalidatingCallBack();
            player.UnLoad();
        }
    }

    public override void DoAfterLogout() => SetOpenReserve(ZVCUICollection.CollectionType.CT_NONE, "");

    public override bool GoOnAfterRejoin()
    {
        ZVCUICollection.OpenedInstance?.OnRecvTeamCollectionRewardAck();
        return true;
    }
}
