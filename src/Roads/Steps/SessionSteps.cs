/*
 * Takes the client from the patcher into a signed-in session and then disturbs that session: lost
 * requests, cut connections, server restarts and clock jumps. Steps after which the game must come
 * back go through Rejoin or LoseWithConnection. Both remember the user record beforehand and leave
 * it to AwaitJoin to wait until another object has taken its place. Most steps settle the road
 * before they end, so the next one starts from a quiet scene.
 */
namespace Veltrane.Roads;

public static class SessionSteps
{
    [Step("agrees to the download, if there is one, and waits for the title screen")]
    public static void ReachTitle(this Road road)
    {
        // The condition acts as well as asks: on each poll it answers an open box with Enter or,
        // for a new player, clicks the middle of the screen. It ends once there is a scene
        // manager.
        road.Until(
            () =>
            {
                if (ZVCScenManager.GetScenManager() is not null)
                {
                    return true;
                }

                if (ZVCPopupOKCancel.isOpen())
                {
                    road.Press(Key.Enter);
                }
                else if (road.Options.Player == RoadOptions.NewPlayer)
                {
                    road.ClickAt(Screen.Size / 2);
                }

                return false;
            },
            "the end of the patcher"
        );
        road.WaitScene(ZVM_SCEN_ID.NSI_LOGIN);
    }

    [Step("goes through patcher and title screen, and waits for the scene behind them")]
    public static void SignIn(this Road road)
    {
        road.ReachTitle();
        road.PassPublisher();
        road.ClickAt(Screen.Size / 2);
        road.Until(() => IsPast(ZVM_SCEN_ID.NSI_LOGIN), "the sign-in");
        // Asked only after the sign-in, because the name comes from the user record. Other players
        // keep their news and events unseen.
        if (road.User.m_UserNickName is "rookie" or "veteran" or "hoarder")
        {
            // The sample players have read the news and seen the events, whichever day a road moves them to.
            ZVCNewsManager.KeepClosedUntil(DateTime.MaxValue);
            ZVCUIEvent.RememberSeen(ZVMTempletContainer<ZVMEventTabTemplet>.Values);
            ZVC_SCEN_HOME.RememberChampions(DateTime.MaxValue);
            ZVMFierceTemplet.Values.ToList().ForEach(static season => ZVC_SCEN_HOME.RememberHunt(season.Key));
        }

        road.Settle();

        // A new player is asked about the device first, and confirms.
        bool IsPast(ZVM_SCEN_ID scene)
        {
            // Done inside the polled condition, so the box is met whenever it appears during the
            // wait. Without the key press the scene would not change and the wait would fail.
            if (ZVCPopupFirstRunOptionSetup.IsInstanceOpen && road.Game.GetNowScenID() == scene)
            {
                road.Press(Key.Enter);
            }

            return road.Game.GetNowScenID() != scene;
        }
    }

    [Step("signs in anew without leaving the scene: the client's record is then what the server has kept")]
    public static void SignInAgain(this Road road) =>
        road.Rejoin(() =>
        {
            // Ticket and key have to be replaced before Reconnect, which starts the join that
            // Rejoin waits for.
            road.RenewTicket();
            road.Game.GetConnectGame().SetReconnectKey("");
            road.Game.GetConnectGame().Reconnect();
        });

    [Step("changes the scene without the way to it")]
    public static void GoToScene(this Road road, ZVM_SCEN_ID scene)
    {
        road.Settle();
        // If the scene is already open, no change is ordered and only the wait below remains.
        if (road.Game.GetNowScenID() != scene)
        {
            road.Game.ScenChangeFade(scene);
        }

        road.WaitScene(scene);
    }

    [Step("cuts the connection and waits until the game has come back by itself")]
    public static void CutConnection(this Road road) => road.Rejoin(road.Game.GetConnectGame().SimulateDisconnect);

    [Step("clicks it; a request that this sends is lost with the connection, and the game has to come back by itself")]
    public static void ClickAndCut(this Road road, string thing)
    {
        // The place is found first, so that only the click runs while requests are being watched.
        // Any request but a heartbeat counts; if the click sends none, nothing is cut and no new
        // join is awaited.
        var point = road.Aim(thing);
        road.LoseWithConnection(static _ => true, _ => road.ClickAt(point));
    }

    [Step("clicks it; the server refuses the first request that this sends, and the box that tells of it is closed")]
    public static void ClickAndRefuse(this Road road, string thing)
    {
        var point = road.Aim(thing);
        // The refusal is set for this player after aiming and just before the click. It is lifted
        // only when the notices have arrived, as lifting it sooner could let the request through.
        road.Server.Tell($"denyany {road.User.m_UserUID}");
        road.ClickAt(point);
        road.AwaitNotices();
        road.Server.Tell($"denyany 0");
        road.Frames(0.5f);
        if (ZVCPopupOKCancel.isOpen())
        {
            // At once: a scene that lacks what it has asked for goes on loading until the player goes back.
            ZVCPopupOKCancel.PressBackButton();
        }

        road.Settle();
    }

    /// <summary>
    /// Compares the end of the packet's type name, so GAME_LOAD_REQ also finds a type with a prefix
    /// before it. The cause does nothing but wait until Cut has met such a request.
    /// </summary>
    [Step("waits until a request is sent, such as GAME_LOAD_REQ, and loses it in the same way")]
    public static void Lose(this Road road, string request) =>
        road.LoseWithConnection(
            sent => sent.GetType().Name.EndsWith(request, StringComparison.Ordinal),
            isLost => road.Until(isLost, $"the game to send {request}")
        );

    [Step("from here on the game hears of each answer and notice so many seconds late; 0 ends that")]
    public static void SlowLine(this Road road, float seconds)
    {
        // The delay is static and outlives the step: later steps run under it until one sets 0.
        RecvController.Delay = seconds;
        if (seconds == 0)
        {
            road.Frame();
        }
    }

    [Step("the next message of that name from the server, such as GAME_END_NOT, is lost with the connection; goes on at once")]
    public static void Miss(this Road road, string message) => road.Server.Tell($"lose {message}");

    [Step("kills the server, starts it again and waits until the game has come back by itself")]
    public static void RestartServer(this Road road)
    {
        // Without a user record there is no join to wait for, so the restart alone is enough.
        if (ZVCScenManager.CurrentUserData() is null)
        {
            // In the middle of a download.
            road.Server.Restart();
            return;
        }

        road.Settle();
        road.Rejoin(() => road.Server.Restart());
    }

    [Step("the same, minutes after the game has last looked for newer data; the server stays away until it has looked once more, in vain")]
    public static void LoseServer(this Road road)
    {
        road.Settle();
        road.Allow("connection failed");
        road.Allow("DownloadAppVersion");
        // Moves the device's time far enough for another look for newer data to fall due. The two
        // failures are allowed beforehand, as they are expected while the server is away.
        road.AdvanceDevice(TimeSpan.FromMinutes(6));
        var (downloader, hasLooked) = (ZVCPatchDownloader.Instance!, false);
        downloader.onVersionCheckResult += Note;
        // The callback given to Restart waits for Note, which sets the flag whatever the result of
        // the look. Note must therefore be attached before the restart and is detached after the
        // join.
        road.Rejoin(() => road.Server.Restart(() => road.Until(() => hasLooked, "a look for newer data")));
        downloader.onVersionCheckResult -= Note;

        void Note(ZVCPatchDownloader.BuildStatus build, ZVCPatchDownloader.VersionStatus version, string error) => hasLooked = true;
    }

    [Step("moves the server's clock on (90s, 30m, 5h, 1d)")]
    public static void MoveClock(this Road road, TimeSpan span)
    {
        road.Settle();
        // The server is told whole spans in seconds: 30m is sent as "clock 1800".
        road.Server.Tell($"clock {span.TotalSeconds}");
        road.AwaitNotices();
        road.Settle();
    }

    [Step(
        "moves the server's clock on to noon of the next Monday, or whichever day. What runs by the week then stands the same on all dates"
    )]
    public static void MoveClockTo(this Road road, DayOfWeek day)
    {
        var now = ZVCSynchronizedTime.ServiceTime;
        // Adding 7 before the remainder keeps the day count between 0 and 6. From Wednesday 15:00
        // to Monday it is (1 - 3 + 7) % 7 = 5 days, so the clock moves 4 days and 21 hours.
        var noon = now.Date.AddDays((day - now.DayOfWeek + 7) % 7).AddHours(12);
        // On the wanted day itself the count is 0. If noon has passed or is exactly now, a week is
        // added, so the clock always moves forward: Monday 13:00 goes on by 6 days and 23 hours.
        road.MoveClock((noon > now ? noon : noon.AddDays(7)) - now);
    }

    /// <summary>
    /// The leading "ok" is cut from the server's answer, and the rest is printed only if more than
    /// blanks remain.
    /// </summary>
    [Step("runs a [Command] of the server, such as: give RT_MISC 1 5000 (and then: sign in again)")]
    public static void Server(this Road road, string command)
    {
        // What it tells is worth reading where somebody plays by hand.
        if (road.Server.Tell($"{command}")["ok".Length..].Trim() is { Length: > 0 } told)
        {
            Console.WriteLine(told);
        }

        road.AwaitNotices();
        road.Settle();
    }

    /// <summary>Every join brings a new record.</summary>
    static void Rejoin(this Road road, Action cause)
    {
        // Has to be read before the cause runs, since the new record may be there by the time it
        // returns.
        var before = road.User;
        cause();
        road.AwaitJoin(before);
    }

    /// <param name="cause">May ask whether the request has been sent and lost.</param>
    static void LoseWithConnection(this Road road, Predicate<ISerializable> isMeant, Action<Func<bool>> cause)
    {
        // One flag is shared by Cut, which sets it, and by the cause, which can poll it through
        // the function it is given.
        var (before, isLost) = (road.User, false);
        Connection.Sending += Cut;
        try
        {
            cause(() => isLost);
        }
        finally
        {
            // Detached even if the cause throws, so that a failed step does not go on cutting the
            // requests of later ones.
            Connection.Sending -= Cut;
        }

        // A cause that led to no matching request has left the connection alone, and waiting for a
        // join would then run into a failure.
        if (isLost)
        {
            road.AwaitJoin(before);
        }

        void Cut(Connection connection, ISerializable request)
        {
            // Only the first match is cut, so the requests of the rejoin get through. Heartbeats
            // go out by themselves and would otherwise be taken for the request that was meant.
            if (!isLost && request is not ZVMPacket_HEART_BIT_REQ && isMeant(request))
            {
                isLost = true;
                connection.CloseConnection();
            }
        }
    }

    static void AwaitJoin(this Road road, ZVMUserData before)
    {
        // Compares references, so a new record counts as a new join even if its contents equal the
        // old one's.
        road.Until(() => !ReferenceEquals(ZVCScenManager.CurrentUserData(), before), "the game to join again");
        road.Settle();
    }
}
