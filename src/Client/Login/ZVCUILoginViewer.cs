namespace Veltrane.Client;

public sealed class ZVCUILoginViewer : ZVCUIBase
{
    public override eMenutype eUIType => eMenutype.FullScreen;

    public override string MenuName => "로그인";

    public override void CloseInternal() => Object.Hide();

    public void UpdateLoginMsgUI()
    {
    }

    public void SetLoginTouchDelay()
    {
    }
}
