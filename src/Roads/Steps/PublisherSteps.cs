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
}
