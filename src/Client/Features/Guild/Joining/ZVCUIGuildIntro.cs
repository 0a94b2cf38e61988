namespace Veltrane.Client;

/// <summary>For a player without a guild.</summary>
[ScreenLayout("AB_UI_ZVM_UI_CONSORTIUM", "ZVM_UI_CONSORTIUM_INTRO", ZVCUIManager.eUIBaseRect.UIFrontCommon)]
public sealed class ZVCUIGuildIntro : SingleScreen<ZVCUIGuildIntro>
{
    public override eMenutype eUIType => eMenutype.FullScreen;

    public override string MenuName => ZVCUtilString.GET_STRING_CONSORTIUM_INTRO;

    public void Open() => UIOpened();
}
