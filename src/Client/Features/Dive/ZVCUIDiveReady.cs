namespace Veltrane.Client;

/// <summary>The choice of a dive.</summary>
[ScreenLayout("AB_UI_ZVM_UI_WORLD_MAP_DIVE", "NUF_DIVE_READY_PREFAB", ZVCUIManager.eUIBaseRect.UIFrontCommon)]
public sealed class ZVCUIDiveReady : SingleScreen<ZVCUIDiveReady>
{
    public override eMenutype eUIType => eMenutype.FullScreen;

    public override string MenuName => ZVCUtilString.GET_STRING_DIVE_READY;

    public void Open() => UIOpened();
}
