namespace Veltrane.Client.Tests;

/// <summary>What lies over the screens: the wait box and the fade.</summary>
public sealed class CoverTests : IDisposable
{
    readonly ShellStage stage = new();

    public CoverTests() => stage.UntilScen(ZVM_SCEN_ID.NSI_LOGIN);

    public void Dispose() => stage.Dispose();

    [Fact]
    public void The_wait_box_closes_when_its_condition_or_its_time_is_over()
    {
        var isWaiting = true;
        ZVMPopUpBox.OpenWaitBox(ZVC_OPEN_WAIT_BOX_TYPE.NOWBT_SMALL, 10, "late", () => isWaiting);
        ShellStage.Frame();
        Assert.True(ZVMPopUpBox.IsOpenedWaitBox());
        isWaiting = false;
        ShellStage.Frame();
        Assert.Equal((false, false), (ZVMPopUpBox.IsOpenedWaitBox(), ZVCPopupOKCancel.isOpen()));

        ZVMPopUpBox.OpenWaitBox(ZVC_OPEN_WAIT_BOX_TYPE.NOWBT_NORMAL, 1, "late");
        ShellStage.Frames(0.9f);
        Assert.True(ZVMPopUpBox.IsOpenedWaitBox());
        ShellStage.Frames(0.2f);
        Assert.Equal((false, true), (ZVMPopUpBox.IsOpenedWaitBox(), ZVCPopupOKCancel.isOpen()));
    }

    [Fact]
    public void The_jukebox_is_heard_from_behind_other_windows_also_in_the_dark()
    {
        using var loop = new GameLoop(new NullPlatform { HasFocus = false });
        loop.RunFrame(draws: false);
        Assert.Equal(0, Mixer.Volume);

        // An open jukebox does not fall silent with the focus.
        Mixer.Volume = 1;
        stage.Manager.GetZVCPowerSaveMode().SetJukeBoxMode(true);
        stage.Manager.GetZVCPowerSaveMode().SetEnable(true);
        ShellStage.Frames(6);
        Assert.Equal((true, 1f), (ZVCUIPowerSaveMode.IsInstanceOpen, Mixer.Volume));
    }

    [Fact]
    public void The_back_key_does_nothing_behind_the_wait_box()
    {
        ZVMPopUpBox.OpenWaitBox();
        ShellStage.Press(Key.Escape);
        Assert.False(ZVCPopupOKCancel.isOpen());

        ZVMPopUpBox.CloseWaitBox();
        ShellStage.Until(ZVCUIFadeInOut.IsFinshed, "the end of the fade");
        ShellStage.Press(Key.Escape);
        Assert.True(ZVCPopupOKCancel.isOpen());
    }

    [Fact]
    public void A_forgotten_darkness_goes_by_itself()
    {
        ZVCUIFadeInOut.Close(false);
        var cover = World.Find("ZVM_FADE_IN_OUT")!;
        var isDark = false;
        ZVCUIFadeInOut.FadeOut(0.1f, () => isDark = true, fTimeOutForFadeOut: 7);
        ShellStage.Frame(0.3f);
        Assert.False(isDark);
        ShellStage.Frames(0.2f);
        Assert.True(isDark && ZVCUIFadeInOut.IsFinshed() && cover.ActiveSelf);
        ShellStage.Frames(7.1f);
        Assert.False(cover.ActiveSelf);
    }

    [Fact]
    public void The_confirm_key_answers_a_question()
    {
        var isConfirmed = false;
        ZVCPopupOKCancel.OpenOKBox("title", "text", () => isConfirmed = true);
        ShellStage.Frames(1);
        ShellStage.Press(Key.Enter);
        Assert.True(isConfirmed);
    }
}
