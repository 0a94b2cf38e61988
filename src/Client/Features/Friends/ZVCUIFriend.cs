namespace Veltrane.Client;

/// <summary>Friends, requests, mentoring and the player's card.</summary>
[ScreenLayout("ab_ui_zvm_ui_friend", "ZVM_UI_FRIEND", ZVCUIManager.eUIBaseRect.UIFrontCommon)]
public sealed class ZVCUIFriend : SingleScreen<ZVCUIFriend>
{
    public override eMenutype eUIType => eMenutype.FullScreen;

    public override string MenuName => ZVCUtilString.GET_STRING_FRIEND;

    public void Open() => UIOpened();
}
