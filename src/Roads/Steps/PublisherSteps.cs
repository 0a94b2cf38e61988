/*
 * Plays the publisher's side for a road: steps choose its answers, raise its callbacks and open
 * its popups. PassPublisher and RenewTicket are no steps but helpers for the sign-in; they do
 * nothing where the module reports no publisher, and otherwise wait until it has answered.
 * ShowPage and ShowFrame tell through the ticker that their popup was closed.
 */
namespace Veltrane.Roads;

/// <summary>For roads in a publisher's edition, which their first line names: player veteran steam.</summary>
public static class PublisherSteps
{
    const float NoticeSeconds = 1;

    [Step("chooses what the publisher answers to its next call of that name: RequestTicket Cancel")]
    public static void Publisher(this Road road, string call, ServiceAnswer answer) => PublisherStandIns.Answers.Choose(call, answer);

    [Step("looks at another window, such as the browser, and comes back")]
    public static void LookAway(this Road road)
    {
        // The game has to run a frame without focus, or it would see no change at all.
        road.Hands.HasFocus = false;
        road.Frame();
        road.Hands.HasFocus = true;
        road.Frame();
    }

    /// <summary>
    /// The flag is static and stays off for the steps that follow.
    /// </summary>
    [Step("makes this a phone's edition, which offers what desktops lack, such as sharing pictures")]
    public static void BeAPhone(this Road road) => ZVCDefineManager.DEFINE_ENGINE_STANDALONE = false;

    [Step("asks who vouches for the account, as the account service's edition would")]
    public static void AskLoginType(this Road road) => ZVCPopupSelectLoginType.Instance!.Open(null, isAddMappingState: false);

    [Step("shows who vouches for the account: google, guest")]
    public static void ShowLoginType(this Road road, string provider) => ZVCPopupCurrentLoginType.Instance!.Open(null, provider);

    [Step("the account service answers a sign-in with this result, such as NPRC_AUTH_LOGIN_QUIT_USER")]
    public static void AnswerLogin(this Road road, ZVC_PUBLISHER_RESULT_CODE result) => GameBaseCallBack.LoginResponseCallBack(result);

    /// <summary>
    /// Does nothing while nobody listens to Closed.
    /// </summary>
    [Step("the launcher's sign-on ends over there, for this reason")]
    public static void EndSignOn(this Road road, int reason) => PublisherServices.SignOn.Closed?.Invoke((uint)reason);

    [Step("shows what stands for a publisher's page: show page https://example.org/notices")]
    public static void ShowPage(this Road road, string address) => ZVCPopupNoticeWeb.Instance!.Open(address, Announce("Page closed"));

    [Step("shows the frame around a page that a phone would draw over the game")]
    public static void ShowFrame(this Road road)
    {
        ZVCPopupWebBG.CalculateMarginSizeForMVPWeb(out var x, out var top, out var bottom, out var width, out var height);
        ZVCPopupWebBG.Instance!.Open(
            x,
            top,
            bottom,
            width,
            height,
            static () => ZVCPopupMessageManager.AddPopupMessage(Proofs.Own("Frame closed"))
        );
    }

    [Step("asks the player to rate the game, as some unlocked contents do in editions of a store")]
    public static void AskToRate(this Road road) => ZVCPublisherModule.Marketing.OpenMarketReviewPopup("road", null);

    /// <summary>
    /// The report is posted and not raised here, so Report is looked up when the posted action
    /// runs; with no listener it goes nowhere.
    /// </summary>
    [Step("the regional publisher's program reports something that the game has not asked for: onLogoutSuccess")]
    public static void PublisherReports(this Road road, string report, string text = "{}") =>
        ServiceReports.Post(() => PublisherServices.Regional.Report?.Invoke(report, text));

    [Step("has the publisher sign in somebody else from the next time on: rookie, veteran or a new name")]
    public static void PublisherSignsIn(this Road road, string account)
    {
        // For these names the server is sent a sample command before the account is switched;
        // another name is just set.
        if (account is "rookie" or "veteran" or "hoarder")
        {
            road.Server.Tell($"sample {account}");
        }

        PublisherStandIns.Account = account;
    }

    /// <summary>Some publishers sign in before the title can be clicked, and show their notices first.</summary>
    internal static void PassPublisher(this Road road)
    {
        if (ZVCPublisherModule.IsPublisherNoneType())
        {
            return;
        }

        // Gives the sign-in and its notices a second to show up before the state is checked.
        road.Frames(NoticeSeconds);
        if (!ZVCPublisherModule.Auth.LoginToPublisherCompleted)
        {
            // If the sign-on was refused or cancelled before, a click on the title asks again.
            road.ClickAt(Screen.Size / 2);
            road.Until(static () => ZVCPublisherModule.Auth.LoginToPublisherCompleted, "the publisher to sign the player in");
        }

        // Comes after the sign-in, since a notice may open with it and would lie over the title.
        if (ZVCPopupNoticeWeb.IsInstanceOpen)
        {
            road.Press(Key.Escape);
            road.Settle();
        }
    }

    /// <summary>Signs in with the publisher again, since a ticket is good for one sign-in only.</summary>
    internal static void RenewTicket(this Road road)
    {
        if (!ZVCPublisherModule.IsPublisherNoneType())
        {
            var isAnswered = false;
            // The callback ignores the result, so a refusal ends the wait as well; what counts is
            // that an answer came.
            ZVCPublisherModule.Auth.LoginToPublisher((_, _) => isAnswered = true);
            road.Until(() => isAnswered, "the publisher to sign the player in again");
        }
    }

    /// <summary>
    /// Makes a callback that puts the result behind the text, so that the ticker also tells how the
    /// call ended.
    /// </summary>
    static ZVCPublisherModule.OnComplete Announce(string text) =>
        (result, _) => ZVCPopupMessageManager.AddPopupMessage(Proofs.Own($"{text}: {result}"));
}
