/*
 * Times a layout on its way from markup to living objects, then its creation from the parsed
 * layout, then the copying of a living screen. Measure points the shared asset loader at the
 * repository's content, opens a popup to warm up, composes and opens the large screen, and clears
 * the loader at the end. Only the two openings of that screen have limits; the other times are
 * just reported.
 */
using System.Diagnostics;
using System.Text;

namespace Veltrane.Bench;

/// <summary>Opens a screen of 800 objects that is made of the kit's widgets, for the first time and then again.</summary>
public sealed class UiLayoutOpening : UiFigure
{
    public override void Measure(Figures figures)
    {
        ComponentTypes.AddHome(typeof(StartOptions).Assembly);
        var content = new ContentFolder(Path.Combine(ContentFolder.FindRepository(AppContext.BaseDirectory), "content"));

        // In the game pictures come ready from their bundles.
        var picture = new Sprite(Texture.White);
        // Whoever asks for a sprite gets the same white one, so no picture files are read while
        // the clock runs; other types come from the content folder.
        AssetSource.Loader = (bundle, asset, type) => type == typeof(Sprite) ? picture : content.Load(bundle, asset, type);

        // The program's first layout pays for the compilation of everything that reads layouts and fills objects.
        var watch = Stopwatch.StartNew();
        AssetSource.Load<Layout>("kit", "POPUP")!.Create().DestroyNow();
        Figures.Say("open the program's first layout", $"{watch.Elapsed.TotalMilliseconds:0} ms");

        var file = Encoding.UTF8.GetBytes(Compose());
        // Restarted once the text is composed, so that only parsing, reading and creating count.
        watch.Restart();
        var layout = Layout.Read("bench", "SCREEN", MarkupFile.Parse("SCREEN.xml", file))!;
        var screen = layout.Create();
        var first = watch.Elapsed.TotalMilliseconds;
        figures.AtMost($"open a layout of {Count(screen)} objects for the first time", first, "ms", 50);
        figures.AtMost("open it again", MedianOf(() => layout.Create()), "ms", 8);
        Figures.Say("copy it alive", $"{MedianOf(() => screen.Copy()):0.0} ms");
        AssetSource.Loader = null;
    }

    static string Compose()
    {
        var text = new StringBuilder("<Object name=\"Screen\" size=\"1920 1080\">");
        // Each turn adds three uses of kit layouts. How many objects they bring depends on those
        // layouts, which is why Measure counts the finished screen.
        for (var i = 0; i < 38; i++)
        {
            text.Append(
                $"""
                <Use layout="kit@ROW_ENTRY" name="Row{i}" pos="0 {i * 104}" text="Entry {i}" note="What it is about" icon="kit@ICON_MAIL">
                  <Use layout="kit@BUTTON_PLAIN" name="Go" text="Go" anchor="right"/>
                </Use>
                <Use layout="kit@SLOT_SR" name="Thing{i}" pos="{i * 123} 0" count="{i}" dot="true"/>
                """
            );
        }

        return text.Append("</Object>").ToString();
    }

    static double MedianOf(Func<SceneObject> make)
    {
        var times = new List<double>();
        for (var i = 0; i < 21; i++)
        {
            var watch = Stopwatch.StartNew();
            var made = make();
            // Taken before the object is destroyed, so that clearing away does not count. Of 21
            // sorted times, index 10 is the true middle.
            times.Add(watch.Elapsed.TotalMilliseconds);
            made.DestroyNow();
        }

        times.Sort();
        return times[times.Count / 2];
    }

    static int Count(SceneObject top) => 1 + top.Children.Sum(Count);
}
