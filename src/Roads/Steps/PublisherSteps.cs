namespace Veltrane.Roads;

/// <summary>For roads in a publisher's edition, which their first line names: player veteran steam.</summary>
public static class PublisherSteps
{
    [Step("chooses what the publisher answers to its next call of that name: RequestTicket Cancel")]
    public static void Publisher(this Road road, string call, ServiceAnswer answer) => PublisherStandIns.Answers.Choose(call, answer);

    [Step("asks who vouches for the account, as the account service's edition would")]
    public static void AskLoginType(this Road road) => ZVCPopupSelectLoginType.Instance!.Open(null, isAddMappingState: false);

    [Step("shows who vouches for the account: google, guest")]
    public static void ShowLoginType(this Road road, string provider) => ZVCPopupCurrentLoginType.Instance!.Open(null, provider);

    [Step("the account service answers a sign-in with this result, such as NPRC_AUTH_LOGIN_QUIT_USER")]
    public static void AnswerLogin(this Road road, ZVC_PUBLISHER_RESULT_CODE result) => GameBaseCallBack.LoginResponseCallBack(result);

    [Step("the launcher's sign-on ends over there, for this reason")]
    public static void EndSignOn(this Road road, int reason) => PublisherServices.SignOn.Closed?.Invoke((uint)reason);

    [Step("shows what stands for a publisher's page: show page https://example.org/notices")]
    public static void ShowPage(this Road road, string address) => ZVCPopupNoticeWeb.Instance!.Open(address, Announce("Page closed"));

    [Step("shows the frame around a page that a phone would draw over the game")]
    public static void ShowFrame(this Road road)
    {
        ZVCPopupWebBG.CalculateMarginSizeForMVPWeb(out var x, out var top, out var bottom, out var width, out var height);
        ZVCPopupWebBG.Instance!.Open(x, top, bottom, width, height, static () => ZVCPopupMessageManager.AddPopupMessage("Frame closed"));
    }

    [Step("asks the player to rate the game, as phones do")]
    public static void AskToRate(this Road road) =>
        ZVCPopupReviewInduce.Instance!.OpenOKCancel(
            static () => ZVCPopupMessageManager.AddPopupMessage("Rated"),
            static () => ZVCPopupMessageManager.AddPopupMessage("Not rated")
        );

    static ZVCPublisherModule.OnComplete Announce(string text) =>
        (result, _) => ZVCPopupMessageManager.AddPopupMessage($"{text}: {result}");
}
