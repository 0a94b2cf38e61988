namespace Veltrane.Client;

/// <summary>The map on which squads move in turns.</summary>
[ScreenLayout("ab_ui_zvm_ui_warfare", "NUM_WARFARE_UI", ZVCUIManager.eUIBaseRect.UIFrontCommon)]
public sealed class ZVCWarfareGame : SingleScreen<ZVCWarfareGame>
{
    public override eMenutype eUIType => eMenutype.FullScreen;

    public override string MenuName => ZVCUtilString.GET_STRING_MENU_NAME_WARFARE;

    public void Open() => UIOpened();
}
