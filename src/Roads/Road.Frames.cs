using System.Diagnostics;

namespace Veltrane.Roads;

// A road's time is frames of one length, on client and server alike, and a reply arrives in the frame after its request. So a road
// goes the same way on a fast machine and on a loaded one.
public sealed partial class Road
{
    /// <summary>For what frames do not hurry: connecting, downloading, reading files.</summary>
    static readonly TimeSpan LongestBusyTime = TimeSpan.FromMinutes(2);

    static readonly TimeSpan BusyPause = TimeSpan.FromMilliseconds(8);

    /// <summary>Screens hear of a new size in the first one, and what they then change is laid out by the last.</summary>
    const int FramesOfNewSize = 3;

    /// <summary>The client's device clock, which goes by frames as the server's does.</summary>
    DateTime time;

    int lateFrames;
    int owedFrames;
    int idleFrames;
    bool isIdle;

    /// <summary>For measuring: <see cref="LastFrame"/> is this frame's.</summary>
    public event Action? FrameEnded;

    /// <summary>Seconds of a frame.</summary>
    public float FrameTime
    {
        get => Hands.FrameTime;
        set => Hands.FrameTime = value;
    }

    /// <summary>While nothing moves by itself on the server, its clock goes on once in so many: each time costs a wait for its process.</summary>
    public int FramesOfIdleServer { get; set; } = 1;

    /// <summary>Seconds of game time for which a step waits for what it needs.</summary>
    public float Patience { get; set; } = 10;

    /// <summary>What the client's last frame cost its main thread.</summary>
    public (TimeSpan Time, long Bytes) LastFrame { get; private set; }

    /// <summary>The game itself waits: for the server, for files or for the next scene.</summary>
    public static bool IsBusy =>
        ZVCScenManager.GetScenManager() is null
            ? !ZVCPopupOKCancel.isOpen()
            : ZVMPopUpBox.IsOpenedWaitBox() || !ZVCScenManager.IsSceneRunning() || !ZVCAssetResourceManager.IsLoadEnd();

    /// <summary>One frame of server and client, and a look at what they logged.</summary>
    public void Frame(bool draws = false)
    {
        requests.AwaitArrival();
        if (lateFrames > 0)
        {
            // The server owes this frame. It runs all that it owes later, at once.
            lateFrames--;
            owedFrames++;
        }
        else if (StepServer())
        {
            requests.AwaitNotices();
        }
        else
        {
            requests.AwaitReplies();
        }

        if (!WatchesCutscenes)
        {
            StorySteps.PassOverCutscenes();
        }

        time = time.AddSeconds(FrameTime);
        Hands.IsDrawing = draws || Options.IsWatched || Picture.IsWanted;
        if (prices is not null && IsSignedIn)
        {
            prices.Look(User, Hands.IsPointerDown || Hands.HeldKeys.Count > 0);
        }

        var (start, allocated) = (Stopwatch.GetTimestamp(), GC.GetAllocatedBytesForCurrentThread());
        loop.RunFrame(Hands.IsDrawing);
        LastFrame = (Stopwatch.GetElapsedTime(start), GC.GetAllocatedBytesForCurrentThread() - allocated);
        FrameEnded?.Invoke();
        if (account is not null && !IsBusy && IsSignedIn)
        {
            account.Open(User);
        }

        log.Check();
        if (Hands.IsCloseWanted)
        {
            throw new RoadFailure("the window was closed");
        }
    }

    /// <summary>For so many seconds of the coming frames nothing arrives that the server sends unasked; then all of it does.</summary>
    public void HoldServer(float seconds) => lateFrames = (int)(seconds / FrameTime);

    /// <summary>Waits until all that the server has sent so far is handled.</summary>
    public void AwaitNotices()
    {
        requests.AwaitNotices();
        Frame();
    }

    /// <summary>The player's machine has been on for longer than its frames tell.</summary>
    public void AdvanceDevice(TimeSpan span) => time += span;

    public void Frames(float seconds)
    {
        for (var left = seconds; left > FrameTime / 2; left -= FrameTime)
        {
            FrameOrPause();
        }
    }

    /// <summary>Runs frames until something is so. Those in which the game itself waits use up no patience.</summary>
    /// <param name="otherwise">What the failure says.</param>
    public void Until(Func<bool> condition, Func<string> otherwise)
    {
        var (waited, busy) = (0f, Stopwatch.StartNew());
        while (!condition())
        {
            if (!IsBusy)
            {
                waited += FrameTime;
                busy.Restart();
            }

            if (busy.Elapsed > LongestBusyTime)
            {
                throw new RoadFailure(ZVMPopUpBox.IsOpenedWaitBox() ? "the wait box stays" : "the game does not finish loading");
            }

            if (waited > Patience || App.IsQuitWanted)
            {
                throw new RoadFailure(App.IsQuitWanted ? "the game has quit" : otherwise());
            }

            FrameOrPause();
        }
    }

    public void Until(Func<bool> condition, string awaited) => Until(condition, () => $"waited in vain for {awaited}");

    /// <summary>Runs frames until nothing loads, fades or waits for the server.</summary>
    public void Settle()
    {
        if (ZVCScenManager.GetScenManager() is null)
        {
            return;
        }

        // A reply may lead to the next request, with one calm frame between them.
        var calm = 0;
        Until(() => (calm = IsBusy || !ZVCUIFadeInOut.IsFinshed() ? 0 : calm + 1) > 2 || App.IsQuitWanted, "the end of a fade");
    }

    /// <summary>What the next frame shows; null without a window.</summary>
    public Picture? Look()
    {
        Picture? picture = null;
        Picture.RequestScreen(taken => picture = taken);
        Frame(draws: true);
        return picture;
    }

    /// <summary>Gives the window another size for a look. No time passes, so that the road goes on as if nothing had been.</summary>
    internal void InWindowOf(Vector2 size, Action look)
    {
        var (usual, frameTime) = (Screen.Size, FrameTime);
        // A longer window ends the scrolling of what fits it.
        var scrolled = Things.Seen().Select(static one => one.GetComponent<ScrollArea>()).OfType<ScrollArea>().ToList();
        var places = scrolled.ConvertAll(static one => one.NormalizedPosition);
        FrameTime = 0;
        Take(size);
        look();
        Take(usual);
        foreach (var (area, place) in scrolled.Zip(places).Where(static one => !one.First.IsDestroyed))
        {
            area.NormalizedPosition = place;
        }

        loop.RunFrame(draws: false);
        FrameTime = frameTime;

        void Take(Vector2 size)
        {
            Screen.SetWindow(size, fullScreen: false);
            for (var i = 0; i < FramesOfNewSize; i++)
            {
                loop.RunFrame(draws: false);
            }
        }
    }

    bool StepServer()
    {
        for (; owedFrames > 0; owedFrames--)
        {
            Server.Step(FrameTime);
        }

        idleFrames++;
        if (!isIdle || idleFrames >= FramesOfIdleServer)
        {
            isIdle = !Server.Step(idleFrames * FrameTime);
            idleFrames = 0;
        }

        return !isIdle;
    }

    void FrameOrPause()
    {
        Frame();
        if (IsBusy && (ZVMPopUpBox.IsOpenedWaitBox() || ZVCUIFadeInOut.IsFinshed()))
        {
            // Or minutes of game time would pass, with all their time-outs, while another thread opens a file.
            Task.Delay(BusyPause).Wait();
        }
    }
}
