/*
 * Saves what the screen shows as picture files and controls how it is drawn. Shot lets the screen
 * settle, then goes through ShotNow and has Proofs read the result; Strip puts several looks into
 * one picture with Paste. Both ways end in Save, which writes nothing when it is given no picture,
 * as Strip does without a window.
 */
namespace Veltrane.Roads;

// Without a window these steps take the same frames, so that a road goes the same way with and without.
public static class PictureSteps
{
    /// <summary>What slides and fades in has arrived by then.</summary>
    const float SecondsToArrive = 0.8f;

    const int WidestStrip = 1920;

    [Step("saves a picture once the screen has come to rest")]
    public static void Shot(this Road road, string file)
    {
        road.Settle();
        road.Frames(SecondsToArrive);
        road.ShotNow(file);
        Proofs.Read(road, file, isAtRest: true);
    }

    [Step("saves a picture of the very next frames")]
    public static void ShotNow(this Road road, string file)
    {
        // What one camera draws for another one is there a frame later.
        road.Frame(draws: true);
        Save(road, road.Look(), file);
    }

    [Step("saves so many frames in one picture, row by row; every 3 takes each third one")]
    public static void Strip(this Road road, string file, int frames = 12, int every = 1)
    {
        // Makes the grid about square: 12 frames give 4 columns and 3 rows, on a 1920 by 1080
        // screen with cells of 480 by 270. At least one frame is needed, since 0 columns would
        // divide by zero.
        var columns = (int)Math.Ceiling(Math.Sqrt(frames));
        var width = Math.Min(Screen.Width, WidestStrip / columns);
        var height = width * Screen.Height / Screen.Width;
        var rows = (frames + columns - 1) / columns;
        var strip = new Picture(width * columns, height * rows, new byte[width * columns * height * rows * 4]);
        for (var i = 0; i < frames; i++)
        {
            // Two pixels less than the cell each way leave a gap between the pictures.
            if (road.Look()?.Scaled(width - 2, height - 2) is { } cell)
            {
                Paste(cell, strip, i % columns * width, i / columns * height);
            }

            // With every 1 this is a wait of 0 seconds, with every 3 one of two frame times.
            road.Frames((every - 1) * road.FrameTime);
        }

        Save(road, road.Options.HasWindow ? strip : null, file);
    }

    [Step("says which scene and screens are open, what can be clicked and what can be read")]
    public static void List(this Road road)
    {
        road.Settle();
        road.Frames(SecondsToArrive);
        Console.WriteLine(Report.Whole());
    }

    [Step("gives the window another size")]
    public static void Resize(this Road road, int width, int height)
    {
        var size = new Vector2(width, height);
        Screen.SetWindow(size, fullScreen: false);
        // Where there is no picture to look at, the size is not waited for.
        road.Until(() => Screen.Size == size || road.Look() is null, "the window's new size");
        road.Frame(draws: true);
    }

    [Step("how many frames a second of game time has from here on (30)")]
    public static void FrameRate(this Road road, int frames) => road.FrameTime = 1f / frames;

    static void Paste(Picture cell, Picture into, int left, int top)
    {
        for (var y = 0; y < cell.Height; y++)
        {
            // Rows are copied whole, at four bytes a pixel: for a cell at left 480 and top 270 in
            // a strip 1920 wide, the first row starts at byte (270 * 1920 + 480) * 4 = 2075520.
            cell.Pixels.AsSpan(y * cell.Width * 4, cell.Width * 4).CopyTo(into.Pixels.AsSpan((((top + y) * into.Width) + left) * 4));
        }
    }

    static void Save(Road road, Picture? picture, string file)
    {
        // A name without extension becomes a .png, and a relative one lands in ShotsFolder.
        var path = Path.GetFullPath(Path.HasExtension(file) ? file : file + ".png", road.Options.ShotsFolder);
        if (picture?.SavePng(path) == true)
        {
            Console.WriteLine($"Picture: {path}");
        }
    }
}
