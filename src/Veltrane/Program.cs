using Veltrane;

// --picture FILE [SECONDS]: plays for that long without a player, saves what the window shows and ends.
var pictureFile = ValueAfter("--picture");
var seconds = float.TryParse(ValueAfter("--seconds"), System.Globalization.CultureInfo.InvariantCulture, out var wanted) ? wanted : 2;
var headless = args.Contains("--headless");
if (!headless && !RaylibPlatform.HasDisplay)
{
    Console.Error.WriteLine("There is no display to open a window on. ./play brings a virtual one; --headless runs without.");
    return 1;
}

using var loop = new GameLoop(headless ? new NullPlatform() : new RaylibPlatform("Veltrane", 1280, 720));
App.FrameRate = 60;
NightScene.Create();
if (pictureFile is not null)
{
    new SceneObject("Photographer").Attach(new Photographer { File = pictureFile, After = seconds });
}

loop.Run();
return 0;

string? ValueAfter(string option) => Array.IndexOf(args, option) is >= 0 and var at && at + 1 < args.Length ? args[at + 1] : null;
