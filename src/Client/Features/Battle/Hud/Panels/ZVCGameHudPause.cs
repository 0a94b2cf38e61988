/*
 * Shows a pause panel with one button for the options and one for going on. Open stores the
 * caller's callback before it shows the panel, and the continue button only invokes that callback,
 * so closing is left to the caller through Close.
 */
namespace Veltrane.Client;

/// <summary>Lies over a paused battle. The field below can still be dragged, to look around.</summary>
public sealed class ZVCGameHudPause : Component
{
    /// <summary>
    /// Read at the click, so SetOnClickContinue can replace it while the panel is open; null makes
    /// the button do nothing.
    /// </summary>
    Action? m_dOnClickContinue;

    public ZVCUIComStateButton m_csbtnOption = null!;
    public ZVCUIComStateButton m_csbtnContinue = null!;

    public bool IsOpen() => Object.ActiveSelf;

    public void Open(Action? dOnClickContinue)
    {
        SetOnClickContinue(dOnClickContinue);
        Object.Show();
    }

    public void Close() => Object.Hide();

    public void SetOnClickContinue(Action? dOnClickContinue) => m_dOnClickContinue = dOnClickContinue;

    public void OnClickContinue() => m_dOnClickContinue?.Invoke();

    protected override void OnCreated()
    {
        ZVCUtil.SetButtonClickDelegate(m_csbtnOption, OnClickOption);
        ZVCUtil.SetButtonClickDelegate(m_csbtnContinue, OnClickContinue);
    }

    static void OnClickOption() =>
        ZVCUIGameOption.Instance?.Open(
            ZVCReplayMgr.IsPlayingReplay() ? ZVC_GAME_OPTION_MENU_TYPE.REPLAY : ZVC_GAME_OPTION_MENU_TYPE.DUNGEON
        );
}
