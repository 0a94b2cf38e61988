/*
 * Checks the desktop side of the publisher services: the launcher's passport, the store's
 * language, sign-in and rewarded advertisements. The nested classes stand in for the store, the
 * sign-on and the advertisements; Store and SilentAds only collect callbacks, so a test decides
 * when, how often and in what order answers come. The services are static, and Dispose puts them
 * back.
 */
namespace Veltrane.Client.Tests;

public sealed class DesktopEditionTests : IDisposable
{
    readonly IStoreClient before = PublisherServices.Store;
    readonly ISignOn signOnBefore = PublisherServices.SignOn;
    readonly Store store = new();

    public DesktopEditionTests() => PublisherServices.Store = store;

    public void Dispose()
    {
        (PublisherServices.Store, PublisherServices.SignOn, PublisherServices.Ads) = (before, signOnBefore, null);
        LauncherPassport.Current = "";
    }

    [Theory]
    [InlineData("/passport:abc", "abc", 1)]
    [InlineData("--developer", "", 2)]
    public void The_launchers_passport_leaves_the_command_line(string first, string passport, int left)
    {
        LauncherPassport.Current = "";
        // Two arguments go in. A passport is taken out and leaves one, while an unrelated switch
        // stays and leaves both.
        Assert.Equal(left, LauncherPassport.TakeFrom([first, "--headless"]).Length);
        Assert.Equal(passport, LauncherPassport.Current);
    }

    /// <summary>
    /// The two codes are looked up separately: Dutch is "nl" for the web but falls back to "de" in
    /// the game, and Finnish has a web code only. An unknown or missing language gives two empty
    /// strings.
    /// </summary>
    [Theory]
    [InlineData("dutch", "nl", "de")]
    [InlineData("vietnamese", "vn", "vi")]
    [InlineData("finnish", "fi", "")]
    [InlineData("unheard-of", "", "")]
    [InlineData(null, "", "")]
    public void The_stores_language_leads_to_one_that_the_game_speaks(string? language, string web, string own)
    {
        var localization = new ZVCPMSteamPC.LocalizationSteam();
        store.GameLanguage = language;
        Assert.Equal((web, own), (localization.GetCurrentWebApiLanguageCode(), localization.GetCurrentVTLanguageCode()));
    }

    [Fact]
    public void Only_the_last_request_for_a_ticket_counts_and_only_once()
    {
        var auth = new ZVCPMSteamPC.AuthSteam();
        List<ZVC_PUBLISHER_RESULT_CODE> results = [];
        // This callback records NPRC_BUSY whatever it is told, so any call to it would show up in
        // the results.
        auth.LoginToPublisher((_, _) => results.Add(ZVC_PUBLISHER_RESULT_CODE.NPRC_BUSY));
        auth.LoginToPublisher((result, _) => results.Add(result));
        // The answer to the replaced request must be dropped; it neither completes the login nor
        // fails it.
        store.Requests[0](null);
        Assert.False(auth.LoginToPublisherCompleted);
        store.Requests[1](new([1, 2], 7, "9"));
        // A second answer to the same request changes nothing, although it carries no ticket.
        store.Requests[1](null);
        Assert.Equal([ZVC_PUBLISHER_RESULT_CODE.NPRC_OK], results);
        Assert.True(auth.LoginToPublisherCompleted);
        Assert.Equal("7", auth.GetPublisherAccountCode());
    }

    [Theory]
    [InlineData("", ZVC_PUBLISHER_RESULT_CODE.NPRC_AUTH_LOGIN_FAIL)]
    [InlineData("abc", ZVC_PUBLISHER_RESULT_CODE.NPRC_OK)]
    public void Nobody_is_signed_in_without_a_passport(string passport, ZVC_PUBLISHER_RESULT_CODE expected)
    {
        PublisherServices.SignOn = new TrustingSignOn();
        LauncherPassport.Current = passport;
        var auth = new ZVCPMJPPC.AuthJPPC();
        List<ZVC_PUBLISHER_RESULT_CODE> results = [];
        auth.LoginToPublisher((result, _) => results.Add(result));
        // The sign-on posts its answer instead of calling back directly, so frames have to pass
        // before the result is there.
        World.Step(0.1f);
        World.Step(0.1f);
        Assert.Equal([expected], results);
        Assert.Equal(passport.Length > 0, auth.LoginToPublisherCompleted);
    }

    [Fact]
    public void An_advertisement_that_never_ends_stands_in_the_way_of_the_next_only_for_a_while()
    {
        var service = new SilentAds();
        PublisherServices.Ads = service;
        var ads = new SceneObject("ads").AddComponent<ZVCAdService>();
        var (earned, refused) = (0, 0);
        Watch();
        // The first advertisement is still open, so this one is refused and never reaches the
        // service.
        Watch();
        Assert.Equal((0, 1), (earned, refused));

        // 300 frames of a third of a second make 100 seconds of game time, enough for the first
        // advertisement to be given up.
        for (var frame = 0; frame < 300; frame++)
        {
            World.Step(1f / 3);
        }

        Watch();
        // Index 1 is the third call, because the refused one was never shown. Its end is reported
        // twice but must be rewarded once.
        service.Shown[1](AdEnd.Watched);
        service.Shown[1](AdEnd.Watched);
        // The count of refusals is still 1, so giving up the first advertisement did not report a
        // refusal to its caller.
        Assert.Equal((1, 1), (earned, refused));

        void Watch() => ads.WatchRewardedAd(ZVCAdBase.AD_TYPE.CREDIT, () => earned++, (_, _) => refused++);
    }

    sealed class TrustingSignOn : ISignOn
    {
        public Action<uint>? Closed { get; set; }

        /// <summary>
        /// Accepts whatever passport it gets, so the failure expected for an empty one must come
        /// from the login itself.
        /// </summary>
        public void Validate(string passport, string gameId, Action<SignOnData?> onAnswer) =>
            ServiceReports.Post(() => onAnswer(new("accepted", "", default, "")));
    }

    sealed class SilentAds : IRewardedAds
    {
        public List<Action<AdEnd>> Shown { get; } = [];

        public void Show(Action<AdEnd> onEnd) => Shown.Add(onEnd);
    }

    sealed class Store : IStoreClient
    {
        public List<Action<StoreTicket?>> Requests { get; } = [];

        public string? GameLanguage { get; set; }

        public string? Country => null;

        public bool Start() => true;

        public void RequestTicket(Action<StoreTicket?> onAnswer) => Requests.Add(onAnswer);
    }
}
