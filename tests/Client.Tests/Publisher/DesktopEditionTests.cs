namespace Veltrane.Client.Tests;

public sealed class DesktopEditionTests : IDisposable
{
    readonly IStoreClient before = PublisherServices.Store;
    readonly Store store = new();

    public DesktopEditionTests() => PublisherServices.Store = store;

    public void Dispose() => PublisherServices.Store = before;

    [Theory]
    [InlineData("/passport:abc", "abc", 1)]
    [InlineData("--developer", "", 2)]
    public void The_launchers_passport_leaves_the_command_line(string first, string passport, int left)
    {
        LauncherPassport.Current = "";
        Assert.Equal(left, LauncherPassport.TakeFrom([first, "--headless"]).Length);
        Assert.Equal(passport, LauncherPassport.Current);
        LauncherPassport.Current = "";
    }

    [Theory]
    [InlineData("dutch", "nl", "de")]
    [InlineData("vietnamese", "vn", "vi")]
    [InlineData("finnish", "fi", "")]
    [InlineData("unheard-of", "", "")]
    [InlineData(null, "", "")]
    public void The_stores_language_leads_to_one_that_the_game_speaks(string? language, string web, string own)
    {
        store.GameLanguage = language;
        var localization = new ZVCPMSteamPC.LocalizationSteam();
        Assert.Equal((web, own), (localization.GetCurrentWebApiLanguageCode(), localization.GetCurrentVTLanguageCode()));
    }

    [Fact]
    public void Only_the_last_request_for_a_ticket_counts_and_only_once()
    {
        var auth = new ZVCPMSteamPC.AuthSteam();
        List<ZVC_PUBLISHER_RESULT_CODE> results = [];
        auth.LoginToPublisher((_, _) => results.Add(ZVC_PUBLISHER_RESULT_CODE.NPRC_BUSY));
        auth.LoginToPublisher((result, _) => results.Add(result));
        store.Requests[0](null);
        Assert.False(auth.LoginToPublisherCompleted);
        store.Requests[1](new([1, 2], 7, "9"));
        store.Requests[1](null);
        Assert.Equal([ZVC_PUBLISHER_RESULT_CODE.NPRC_OK], results);
        Assert.True(auth.LoginToPublisherCompleted);
        Assert.Equal("7", auth.GetPublisherAccountCode());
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
