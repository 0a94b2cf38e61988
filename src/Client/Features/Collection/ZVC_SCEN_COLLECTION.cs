namespace Veltrane.Client;

/// <summary>Still without screens of its own.</summary>
public sealed class ZVC_SCEN_COLLECTION() : ZVC_SCEN_BASIC(ZVM_SCEN_ID.NSI_COLLECTION)
{
    /// <summary>What leads back to where the player is.</summary>
    public static ZVM_SHORTCUT_TYPE GetCurrentShortcutType() =>
        ZVCUICollection.OpenedInstance?.GetShortcutType() ?? ZVM_SHORTCUT_TYPE.SHORTCUT_COLLECTION;

    // TODO(ZVCUICollection): opens it at the tab and the profile
    public static void SetOpenReserve(ZVCUICollection.CollectionType type, string unitStrID) => Log.Debug($"{type} {unitStrID}");
}
