using static Veltrane.Client.ZVC_PUBLISHER_RESULT_CODE;

namespace Veltrane.Client.Tests;

public sealed class PublisherTests : IDisposable
{
    readonly ShellStage stage = new();

    public void Dispose()
    {
        stage.Dispose();
        WebBrowser.Opener = static _ => { };
    }

    [Theory]
    [InlineData("https://example.org/a?b=c", true)]
    [InlineData("http://example.org", true)]
    [InlineData("file:///etc/passwd", false)]
    [InlineData("/usr/bin/env", false)]
    [InlineData("www.example.org", false)]
    [InlineData("javascript:alert(1)", false)]
    [InlineData("", false)]
    public void Only_web_addresses_reach_the_system(string address, bool isOpened)
    {
        var opened = new List<Uri>();
        WebBrowser.Opener = opened.Add;
        var isCompleted = false;
        ZVCPublisherModule.Notice.OpenURL(address, (_, _) => isCompleted = true);
        Assert.Equal((isOpened, true), (opened.Count == 1, isCompleted));
    }

    [Fact]
    public void Results_that_are_no_failure_are_not_told()
    {
        var isPassedOn = false;
        Assert.False(ZVCPublisherModule.CheckError(NPRC_NOTICE_NO_SHOW, null, onOkButton: () => isPassedOn = true));
        Assert.Equal((true, false), (isPassedOn, ZVCPopupOKCancel.isOpen()));

        Assert.False(ZVCPublisherModule.CheckError(NPRC_AUTH_LOGOUT_FAIL, "x"));
        Assert.True(ZVCPopupOKCancel.isOpen());
        Assert.EndsWith("\n(P350)(x)", ZVCPublisherModule.GetErrorMessage(NPRC_AUTH_LOGOUT_FAIL, "x"));
    }

    [Fact]
    public void A_publisher_that_never_answers_is_not_waited_for_for_ever()
    {
        var results = new List<ZVC_PUBLISHER_RESULT_CODE>();
        ZVCPublisherModule.OnComplete? answer = null;
        ZVCPublisherModule.Instance.WaitForCall(complete => answer = complete, (result, _) => results.Add(result), 1);
        ShellStage.Frames(0.9f);
        Assert.Empty(results);
        ShellStage.Frames(0.3f);
        answer!(NPRC_OK);
        Assert.Equal([NPRC_TIMEOUT, NPRC_OK], results);
    }
}
