namespace Veltrane.Client;

/// <summary>All people, ships, pictures and stories that there are.</summary>
[ScreenLayout("ab_ui_zvm_ui_collection", "ZVM_UI_COLLECTION", ZVCUIManager.eUIBaseRect.UIFrontCommon)]
public sealed partial class ZVCUICollection : SingleScreen<ZVCUICollection>
{
    public override eMenutype eUIType => eMenutype.FullScreen;

    public override string MenuName => ZVCUtilString.GET_STRING_COLLECTION;

    public void Open() => UIOpened();
}
