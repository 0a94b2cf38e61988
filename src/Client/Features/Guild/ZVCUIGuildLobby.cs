namespace Veltrane.Client;

/// <summary>The player's guild.</summary>
[ScreenLayout("AB_UI_ZVM_UI_CONSORTIUM", "ZVM_UI_CONSORTIUM_LOBBY", ZVCUIManager.eUIBaseRect.UIFrontCommon)]
public sealed class ZVCUIGuildLobby : SingleScreen<ZVCUIGuildLobby>
{
    public override eMenutype eUIType => eMenutype.FullScreen;

    public override string MenuName => ZVCUtilString.GET_STRING_CONSORTIUM_INTRO;

    public void Open() => UIOpened();
}
