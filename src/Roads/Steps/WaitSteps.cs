using System.Globalization;

namespace Veltrane.Roads;

public static class WaitSteps
{
    [Step("lets so many seconds pass, or is the same as expect")]
    public static void Wait(this Road road, string what)
    {
        if (float.TryParse(what, CultureInfo.InvariantCulture, out var seconds))
        {
            road.Frames(seconds);
        }
        else
        {
            road.Expect(what);
        }
    }

    [Step("waits until a text, an object or a screen (by its class) is to be seen")]
    public static void Expect(this Road road, string thing) => road.Find(thing);

    [Step("waits until a thing, or something within it, shows the picture with that name; * stands for any letters")]
    public static void ExpectPicture(this Road road, string picture, string thing) =>
        road.Until(
            () => PicturesIn(thing).Any(name => System.IO.Enumeration.FileSystemName.MatchesSimpleExpression(picture, name)),
            () => $"{thing} shows only {string.Join(", ", PicturesIn(thing).Distinct())}"
        );

    [Step("waits until it is gone")]
    public static void ExpectNo(this Road road, string thing)
    {
        road.Settle();
        road.Until(() => Things.Find(thing).Count == 0, () => $"{thing} is still there");
    }

    [Step("waits until the game ends by itself; the last step of its road")]
    public static void ExpectQuit(this Road road) => road.Until(static () => App.IsQuitWanted, "the game to quit");

    [Step("waits until the scene runs and shows something: HOME, GAME, SHOP")]
    public static void WaitScene(this Road road, ZVM_SCEN_ID scene)
    {
        road.Until(() => ZVCScenManager.GetScenManager()?.GetNowScenID() == scene && ZVCScenManager.IsSceneRunning(), $"{scene}");
        road.Until(
            () => scene == ZVM_SCEN_ID.NSI_GAME ? road.Game.GetGameClient()?.GetGameData() is not null : ShowsScreen(),
            () => $"{scene} shows no screen"
        );
        road.Settle();
    }

    [Step("how many seconds of game time the following steps wait (10)")]
    public static void Patience(this Road road, float seconds) => road.Patience = seconds;

    [Step("from here on a logged error with this text is expected")]
    public static void AllowError(this Road road, string text) => road.Allow(text);

    [Step("from here on each step ends only when nothing loads, fades or waits for the server")]
    public static void SettleAlways(this Road road) => road.SettlesAlways = true;

    [Step("while nothing moves by itself on the server, its clock goes on once in so many frames (1), which is faster")]
    public static void IdleServer(this Road road, int frames) => road.FramesOfIdleServer = frames;

    [Step("compares the client's record with a fresh sign-in now, as the end of a road does")]
    public static void CheckRecord(this Road road)
    {
        road.Settle();
        road.AwaitNotices();
        RecordCheck.Run(road);
    }

    [Step("leaves out the comparison with a fresh sign-in at the end; say why in a comment")]
    public static void SkipRecordCheck(this Road road) => road.ChecksRecord = false;

    /// <summary>Waits for a thing.</summary>
    public static SceneObject Find(this Road road, string thing)
    {
        List<SceneObject> found = [];
        road.Until(() => (found = Things.Find(thing)).Count > 0, () => $"{thing} is not to be seen");
        return found[0];
    }

    /// <summary>Waits for a screen or another component.</summary>
    public static T Find<T>(this Road road)
        where T : Component => road.Find(typeof(T).Name).GetComponent<T>()!;

    static IEnumerable<string> PicturesIn(string thing)
    {
        var images = new List<Image>();
        Things.Find(thing).ForEach(one => one.CollectComponents(images));
        return images.Select(static one => one.Sprite?.Name ?? "").Where(static name => name.Length > 0);
    }

    static bool ShowsScreen() =>
        Things.Seen().Exists(static one => one.GetComponent<ZVCUIBase>() is { IsOpen: true, eUIType: not ZVCUIBase.eMenutype.Overlay });
}
