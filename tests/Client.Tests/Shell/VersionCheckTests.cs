using static Veltrane.Client.ZVCPatchDownloader;

namespace Veltrane.Client.Tests;

/// <summary>The look for a newer program and newer data, without which no sign-in and no reconnect goes on.</summary>
public sealed class VersionCheckTests : IDisposable
{
    readonly ShellStage stage = new();
    int successes;

    public void Dispose() => stage.Dispose();

    [Theory]
    [InlineData(BuildStatus.UpToDate, VersionStatus.UpToDate, true)]
    [InlineData(BuildStatus.UpToDate, VersionStatus.RequireDownload, false)]
    // Nobody has answered: the connection that is made next says what is wrong.
    [InlineData(BuildStatus.Error, VersionStatus.Error, true)]
    [InlineData(BuildStatus.RequireAppUpdate, VersionStatus.Unchecked, false)]
    public void Only_who_is_up_to_date_goes_on_and_the_others_hear_why(BuildStatus build, VersionStatus data, bool goesOn)
    {
        var downloader = Answers.Create();
        Check();
        Assert.True(ZVMPopUpBox.IsOpenedWaitBox());

        downloader.Answer(build, data);
        ShellStage.Frame();
        Assert.Equal((goesOn ? 1 : 0, !goesOn), (successes, ZVCPopupOKCancel.isOpen()));
        Assert.False(ZVMPopUpBox.IsOpenedWaitBox());
    }

    [Fact]
    public void An_offered_update_can_be_refused_and_a_question_that_is_lost_bars_no_later_check()
    {
        var downloader = Answers.Create();
        Offer();
        ZVCPopupOKCancel.PressBackButton();
        ShellStage.Frame();
        Assert.Equal(1, successes);

        Offer();
        Prompts.Tell("SI_DP_NOTICE");
        ZVCPopupOKCancel.PressBackButton();
        ShellStage.Frame();
        Assert.Equal(1, successes);

        Offer();
        ZVCPopupOKCancel.PressBackButton();
        ShellStage.Frame();
        Assert.Equal(2, successes);

        void Offer()
        {
            downloader.ForgetCheck();
            Check();
            downloader.Answer(BuildStatus.UpdateAvailable, VersionStatus.UpToDate);
            ShellStage.Frame();
            Assert.True(ZVCPopupOKCancel.isOpen());
        }
    }

    void Check() => stage.Manager.VersionCheck(() => successes++);

    /// <summary>Says what the test wants, when the test wants it.</summary>
    sealed class Answers : ZVCPatchDownloader
    {
        public override bool IsInit => true;

        public override long TotalSize => 0;

        public override long CurrentSize => 0;

        public static Answers Create() => Create<Answers>(static _ => { });

        public void Answer(BuildStatus build, VersionStatus data) => CheckVersionImplAfterProcess(build, data, "");

        public override void StartFileDownload() { }

        public override void Unload() { }

        public override bool IsFileWillDownloaded(string filePath) => false;

        protected override void CheckVersionImpl(List<string> lstVariants) { }
    }
}
