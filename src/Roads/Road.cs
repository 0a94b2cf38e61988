namespace Veltrane.Roads;

/// <summary>
/// The real client in this process, against a real server of its own, driven as a player would. The client is full of statics, so a
/// process plays one road. What a road can do is in <c>Steps/</c>.
/// </summary>
public sealed partial class Road : IDisposable
{
    static bool isProcessUsed;

    readonly string folder;
    readonly GameLoop loop;
    readonly LogWatch log = new();
    readonly RequestWatch requests = new();
    readonly Account? account;
    readonly PriceCheck? prices;
    readonly Task installing;
    readonly bool keepsFolder;
    bool hasFailed;

    Road(RoadOptions options)
    {
        Options = options;
        (folder, keepsFolder) = (options.Folder ?? RoadFolder.New(), options.Folder is not null);
        // Roads then find the same offers and the same time left at any hour, and no new day begins while they are under way.
        var noon = options.Day.ToDateTime(new(12, 0), DateTimeKind.Utc);
        time = keepsFolder || options.HostPort is not null ? DateTime.UtcNow : noon;
        (account, prices) = options.Account is { } file ? (new Account(file), new PriceCheck()) : (null, null);
        // The server reads its tables, and the files are put in their places, while the window opens.
        Server = options.HostPort is { } port
            ? new RoadServer(port)
            : new RoadServer(Repository.Pack(), Path.Combine(folder, "state"), keepsFolder ? null : noon);
        installing = Task.Run(Install);
        Later.WorksAhead = options.HasWindow;
        if (!options.HasWindow)
        {
            // Making two hundred thousand of them is a twentieth of a short road's work.
            ZVCPacketObjectPool.ReadyObjects = 100;
        }

        Hands = new RoadPlatform(options);
        loop = new GameLoop(Hands);
        ZVCSynchronizedTime.DeviceClock = () => time;
    }

    public RoadOptions Options { get; }

    public RoadServer Server { get; }

    /// <summary>Pointer and keys, for steps that need more than clicks and drags.</summary>
    public RoadPlatform Hands { get; }

    public ZVCScenManager Game => ZVCScenManager.GetScenManager() ?? throw new RoadFailure("the game has not got past the patcher");

    public ZVMUserData User => ZVCScenManager.CurrentUserData() ?? throw new RoadFailure("nobody is signed in");

    /// <summary>When the title screen was first there.</summary>
    public DateTime TitleTime { get; private set; }

    /// <summary>The client's record is compared with a fresh sign-in at the end.</summary>
    public bool ChecksRecord { get; set; } = true;

    /// <summary>Otherwise each is skipped as it begins, so that a new scene in the story breaks no road.</summary>
    public bool WatchesCutscenes { get; set; }

    /// <summary>Each step of a script is followed by <see cref="Settle"/>.</summary>
    public bool SettlesAlways { get; set; }

    /// <summary>After each step of a script: where it stands, and the step itself.</summary>
    public event Action<string, Action<Road>>? StepTaken;

    /// <summary>Starts the game, takes the steps and makes the last checks.</summary>
    /// <returns>The exit code: 1 after a failure, which has been told on the error stream.</returns>
    public static int Play(RoadOptions options, Action<Road> steps)
    {
        if (isProcessUsed)
        {
            throw new InvalidOperationException("A process plays one road.");
        }

        isProcessUsed = true;
        EngineLog.ToConsole = options.IsVerbose;
        Road? road = null;
        try
        {
            road = new Road(options);
            road.Begin();
            steps(road);
            road.End();
            return 0;
        }
        catch (Exception fault)
        {
            Console.Error.WriteLine($"FAILED {(fault is PlainFailure ? fault.Message : fault)}");
            road?.TellWhereItStands();
            return 1;
        }
        finally
        {
            road?.Dispose();
        }
    }

    /// <summary>Logged errors that contain the text are expected from now on.</summary>
    public void Allow(string text) => log.Allow(text);

    internal void TellStep(string place, Action<Road> step) => StepTaken?.Invoke(place, step);

    public void Dispose()
    {
        log.Dispose();
        requests.Dispose();
        World.Quit();
        loop.Dispose();
        Server.Dispose();
        if (hasFailed && !keepsFolder)
        {
            RoadFolder.KeepTraces(folder);
        }
        else if (!keepsFolder)
        {
            Repository.Remove(folder);
        }
    }

    static bool IsSignedIn => ZVCScenManager.GetScenManager()?.GetConnectGame() is { HasLoggedIn: true };

    string DataFolder => Path.Combine(folder, RoadFolder.Data);

    string ShippedFolder => Path.Combine(folder, RoadFolder.Shipped);

    void Install()
    {
        var release = new CurrentRelease(Repository.Packed);
        release.Ship(ShippedFolder);
        if (Options.Player != RoadOptions.NewPlayer)
        {
            var downloads = Path.Combine(DataFolder, AssetBundleManager.DownloadFolderName);
            if (Directory.Exists(downloads))
            {
                throw new PlainFailure($"Somebody has played in {folder} already: --player new goes on there, from \"sign in\".");
            }

            release.PretendDownload(downloads);
        }
    }

    void Begin()
    {
        installing.GetAwaiter().GetResult();
        // A loaded machine may keep the server from answering for long, and while the game waits, its seconds are shorter than the server's.
        (WebRequest.Patience, ContentsVersionChecker.Timeout, ZVCConnectBase.ConnectTimeout) = (300, LongestBusyTime, LongestBusyTime);
        WebBrowser.Opener = static _ => { };
        PublisherStandIns.Attach(Options.Edition, Server, Login);
        StartClient();
        // Only now is the server waited for.
        CurrentRelease.Direct(ShippedFolder, Server.Address);
        log.Follow(Server);
        if (Options.Player != RoadOptions.NewPlayer)
        {
            EnterAsKnownPlayer();
        }
    }

    bool IsSample => Options.Player is not (RoadOptions.NewPlayer or RoadOptions.NoPlayer);

    string Login =>
        IsSample ? Options.SampleAccount
        : Options.Player == RoadOptions.NewPlayer ? "player"
        : "";

    void StartClient()
    {
        ClientStart.Begin(
            new StartOptions
            {
                DataFolder = DataFolder,
                ShippedFolder = ShippedFolder,
                Headless = !Options.HasWindow,
                Edition = Options.Edition,
                Login = Login,
                Language = Options.Language,
                AskForTrouble = Server.AskForTrouble,
                IsUnattended = true,
            }
        );
        // Roads run side by side, also those of an edition that allows one copy of the program.
        ZVCDefineManager.DEFINE_MV_PC = false;
        if (Options.Player != RoadOptions.NewPlayer)
        {
            StoredSettings.Store.SetInt(ZVCPopupFirstRunOptionSetup.FIRST_OPTION_SETUP_KEY, 0);

            // As for a player who has only confirmed that setup: the glow is dear without a graphics card.
            ZVCGameOptionData.SaveOptionValue("ZVM_LOCAL_SAVE_GAME_OPTION_GRAPHIC_USE_COMMON_EFFECT", false);
        }
    }

    void EnterAsKnownPlayer()
    {
        this.ReachTitle();
        TitleTime = DateTime.Now;
        Server.Tell($"opening false");
        if (IsSample)
        {
            // The player's operator has a skill drawn by chance, which would send his battles another way.
            Server.Repeat();
            Server.Tell($"another {Options.Player} {Login}");
        }

        LongestTexts.Learn(this);

        // The option is left as it would be after a first run of the game.
        Game.GetGameOptionData().UseDamageAndBuffNumberFx = GameOptionDamageNumber.On;
        Game.GetGameOptionData().Save();
        if (IsSample && !Options.StopsAtTitle)
        {
            this.SignIn();
        }
    }

    void End()
    {
        if (!App.IsQuitWanted)
        {
            Settle();
            requests.CheckAllAnswered();
            if (ChecksRecord && IsSignedIn)
            {
                RecordCheck.Run(this);
            }
        }

        log.Check();
        var user = ZVCScenManager.GetScenManager() is null ? null : ZVCScenManager.CurrentUserData();
        account?.Close(user, Options.AcceptsAccount);
        if (user is not null && !App.IsQuitWanted)
        {
            UnloadScreens();
            ListenerCheck.Run(user);
        }
    }

    /// <summary>As a device short of memory would.</summary>
    void UnloadScreens()
    {
        ZVCUIManager.UnloadAllUI(ZVCUIManager.eUIUnloadFlag.ONLY_MEMORY_SHORTAGE, dontCloseOpenedUI: false);
        // They go at the end of a frame, and what they have made themselves with the next.
        loop.RunFrame(draws: false);
        loop.RunFrame(draws: false);
    }

    void TellWhereItStands()
    {
        hasFailed = true;
        log.Allow("");
        Console.Error.WriteLine(Report.Whole());
        Console.Error.WriteLine($"  Logs: {Path.Combine(DataFolder, "Log")}, {Server.LogFile}");
        var file = Path.Combine(folder, "failed.png");
        Picture? picture = null;
        Picture.RequestScreen(taken => picture = taken);
        Hands.IsDrawing = true;
        loop.RunFrame();
        if (picture?.SavePng(file) == true)
        {
            Console.Error.WriteLine($"  Picture: {file}");
        }
    }
}
