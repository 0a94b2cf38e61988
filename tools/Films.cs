// Makes the game's films: dotnet run tools/Films.cs [NAME]. Needs rsvg-convert and ffmpeg.
// A film is a function from the second to a drawing of 1920 x 1080, and the sounds that are mixed into its track.
using System.Diagnostics;
using System.Globalization;

// Each film is sampled twelve times a second: its Draw function returns SVG elements for a time,
// rsvg-convert makes numbered PNGs of them in a temporary folder, and ffmpeg joins these into a
// WebP, with an OGG beside it if there are sounds. Scenes are strings added up from Still, OnMap,
// Veil and the effects, where later ones cover earlier ones. Still and OnMap keep their rendered
// pictures in the same folder, so it is deleted only at the end. The culture is set first, because
// numbers in drawings and arguments need a decimal point.
CultureInfo.CurrentCulture = CultureInfo.InvariantCulture;
var work = Directory.CreateTempSubdirectory("films").FullName;

// Effects that take t / 2 go through one whole turn in a film of two seconds, so its end meets its
// beginning. In Contract_BG the rays turn by 30 degrees in that time, which is one beam's
// distance.
Film[] films =
[
    new("Opening", 9, 960, Opening, ("ab_music/story_omen/STORY_OMEN", 0), ("ab_sound/FX_TOWER_CLOCK", 3), ("ab_sound/FX_TRAM_BELL", 7.2)),
    new("Morning", 5, 960, Morning, ("ab_music/story_morning/STORY_MORNING", 0), ("ab_sound/FX_TRAM_BELL", 3.2)),
    new("PatchMovieHiRes", 2, 640, t => Still("HARBOUR", 1, 960, 540) + Veil("#0E1420", 0.55) + Rain(t)),
    new("Contract_BG", 2, 640, t => Veil("#121A36", 1) + Rays(t * 15, "#4C8DF0", 0.14) + Sparks(t / 2)),
    new("Rearmament_Intro", 1.5, 640, t => Burst(t / 1.5), ("ab_sound/FX_HYPER", 0)),
    new("Worldmap_Intro", 3, 960, Descent),
    new("WarfareResultIntro", 2, 960, Sunrise),
    new("WarfareResultBG", 2, 1280, t => Still("CANALS", 1, 960, 540) + Glints(t / 2)),
    new("Gauntlet_BG", 2, 1280, t => Still("ARENA", 1, 960, 540) + Floodlights(t / 2)),
    new("Worldmap_Dive_Intro", 3, 960, Dive),
    new("MainStream_Transition", 1, 640, t => Still("NIGHT_STREET", 1 + (t * t), 1400, 600) + Veil("#0E1420", Math.Abs((2 * t) - 1))),
];

Directory.CreateDirectory("content/ASSET_RAW/Movie");
foreach (var film in films.Where(film => args.Length == 0 || args.Contains(film.Name)))
{
    const int FramesPerSecond = 12;
    var target = $"content/ASSET_RAW/Movie/{film.Name}";
    // The end itself is not drawn: two seconds give frames 0 to 23, the last at 1.92. In a loop
    // the missing frame would equal the first and make it stand still for a moment.
    for (var frame = 0; frame < film.Seconds * FramesPerSecond; frame++)
    {
        var drawing = film.Draw((double)frame / FramesPerSecond);
        // Pictures are linked by bare file name, so the drawing must lie in the folder where Still
        // and OnMap put them.
        File.WriteAllText($"{work}/frame.svg", $"<svg xmlns='http://www.w3.org/2000/svg' viewBox='0 0 1920 1080'>{drawing}</svg>");
        Run("rsvg-convert", $"-w {film.Width} {work}/frame.svg -o {work}/{film.Name}{frame}.png");
    }

    // libwebp_anim would be smaller, but leaves streaks.
    Run("ffmpeg", $"-y -v error -framerate {FramesPerSecond} -i {work}/{film.Name}%d.png -c:v libwebp -quality 55 {target}.webp");
    if (film.Sounds.Length > 0)
    {
        var inputs = string.Join(' ', film.Sounds.Select(sound => $"-i content/sounds/{sound.File}.ogg"));
        // A film is as loud as effects, at 60 percent. Its music is to be as loud as elsewhere.
        var delayed = string.Concat(
            film.Sounds.Select(
                (sound, i) =>
                    $"[{i}]adelay={sound.At * 1000}:all=1,volume={(sound.File.StartsWith("ab_music", StringComparison.Ordinal) ? 1.6 : 1)}[s{i}];"
            )
        );
        // Without normalize=0, amix would turn each sound down according to the number of inputs.
        var mixed = string.Concat(film.Sounds.Select((_, i) => $"[s{i}]")) + $"amix={film.Sounds.Length}:normalize=0";
        // The filter must stay free of spaces, as the arguments are split at them; what follows
        // the first space here are options for the output. A film of 1.5 seconds fades from second
        // 1 and is cut at 1.5, even if a sound would last longer.
        var track = $"{delayed}{mixed},afade=out:st={film.Seconds - 0.5}:d=0.5 -t {film.Seconds} -ac 1 -q:a 0";
        Run("ffmpeg", $"-y -v error {inputs} -filter_complex {track} {target}.ogg");
    }

    Console.WriteLine($"{film.Name}: {new FileInfo(target + ".webp").Length / 1024} KB");
}

Directory.Delete(work, recursive: true);

// Harbour, town hall and tram stop, three seconds each.
string Opening(double t) =>
    Still("HARBOUR", 1.25, 800 + (t * 70), 480)
    + Still("TOWN_HALL", 1.1 + ((t - 2.5) * 0.16), 960, 490 - ((t - 2.5) * 30), Ramp(t, 2.7, 3.3))
    + Still("NIGHT_STREET", 1.3, 880 + ((t - 5.7) * 85), 560, Ramp(t, 5.7, 6.3))
    + Veil("#000", 1 - Ramp(t, 0, 0.8) + Ramp(t, 8.4, 9));

// Both pictures share zoom and centre, so that night and morning stay aligned while one fades into
// the other. The sine makes the rays vanish at 0 and at 5 seconds, the film's length.
string Morning(double t) =>
    Still("NIGHT_STREET", 1.2 - (t * 0.04), 960, 540)
    + Still("MORNING", 1.2 - (t * 0.04), 960, 540, Ramp(t, 0.6, 3.6))
    + Rays(t * 3, "#FFF2C0", 0.2 * Math.Sin(Math.PI * t / 5));

// From the moon through the clouds down to the world map, as it opens.
string Descent(double t)
{
    // Fast at first, then slowing down: halfway through the ramp, at 1.5 seconds, 1 - 0.5 cubed =
    // 0.875 of the way is done.
    var way = 1 - Math.Pow(1 - Ramp(t, 0.2, 2.8), 3);
    var sea = OnMap("SEA", 960, 540, 4960, 1920);
    var cities =
        OnMap("CITY_COLDHEARTH", 412, 390, 713, 443)
        + OnMap("CITY_WATCHFORD", 1502, 386, 713, 443)
        + OnMap("CITY_SALTMOUTH", 978, 634, 1084, 517);
    // Even clouds go left and odd ones right, each starting 0.22 seconds after the one before.
    // They grow and fade on the way, and the last is gone at 2.2 seconds.
    var clouds = Enumerable
        .Range(0, 6)
        .Select(i => (Side: (i % 2 * 2) - 1, Part: Ramp(t, i * 0.22, 1.1 + (i * 0.22))))
        .Select(cloud =>
            OnMap(
                "FOG",
                960 + (cloud.Side * (300 + (cloud.Part * 1500))),
                620,
                900 + (cloud.Part * 1800),
                560 + (cloud.Part * 1100),
                1 - cloud.Part
            )
        );
    // At the end of the way scale is 1 and the two translations cancel out, so the map lies
    // unmoved on the screen. The clouds stay outside this group and do not zoom with it.
    return $"<g transform='translate(960 540) scale({3.4 - (2.4 * way)}) translate({-1000 + (40 * way)} {-200 - (340 * way)})'>{sea}{cities}</g>"
        + string.Concat(clouds)
        + Veil("#0E1420", 1 - Ramp(t, 0, 0.4));
}

// Ends as WarfareResultBG begins.
string Sunrise(double t) =>
    Still("CANALS_NIGHT", 1, 960, 540)
    + Still("CANALS", 1, 960, 540, Ramp(t, 0.3, 1.4))
    + $"<g transform='translate(452 470) scale(2) translate(-960 -540)'>{Rays(t * 12, "#FFE9B4", 0.3 * Math.Sin(Math.PI * t / 2))}</g>"
    + string.Concat(Enumerable.Range(0, 9).Select(i => PaperPlane(i, (t * 1.1) - (i * 0.1))));

// From the quay below the water, and down to the drowned line.
string Dive(double t) =>
    Still("HARBOUR", 1.15, 960, 500 + (t * 50))
    + $"<path d='M0 {1080 - (t * 1300)}q240 -40 480 0t480 0t480 0t480 0V1080H0z' fill='#17466F' opacity='0.9'/>"
    + Still("DROWNED_LINE", 1.35 - (t * 0.1), 960, 360 + (t * 60), Ramp(t, 0.8, 1.3))
    + Scattered(
        50,
        -t * 0.7,
        (x, y) =>
            $"<circle cx='{x}' cy='{y}' r='{4 + (x % 9)}' fill='none' stroke='#C8FFF4' stroke-width='3' opacity='{0.6 * Ramp(t, 0.4, 1)}'/>"
    )
    + Veil("#0A1636", Ramp(t, 2.6, 3));

// Flies from the lower left to the upper right.
static string PaperPlane(int i, double part) =>
    $"<g transform='translate({(part * 2400) - 300} {1000 - (part * 700) + (i * 211 % 500) - 200}) rotate(-18) scale({1.4 + (i % 4 * 0.5)})'>"
    + "<path d='M0 0L-74 -30L-46 -2ZM0 0L-34 8L-62 30Z' fill='#FFFAF0'/><path d='M0 0L-46 -2L-50 20L-34 8Z' fill='#D8C4DC'/></g>";

// Over part 0 to 1 the three rings shrink from radius 420, 840 and 1260 to nothing, and white
// covers everything from 0.95 on.
static string Burst(double part) =>
    Veil("#0E1420", 1)
    + Rays(part * 90, "#FFB224", part * 0.5)
    + string.Concat(
        Enumerable
            .Range(1, 3)
            .Select(ring =>
                $"<circle cx='960' cy='540' r='{ring * 420 * (1 - part)}' fill='none' stroke='#FFD98A' stroke-width='{30.0 / ring}'/>"
            )
    )
    + Veil("#FFF", Ramp(part, 0.7, 0.95));

// A background of the cutscenes or of screens, with that point of it in the middle.
string Still(string name, double zoom, double x, double y, double opacity = 1)
{
    var asset = "AB_UI_ZVM_UI_CUTSCEN_BG_" + name;
    // Rendered once per run and then reused for each frame. OnMap stores under the same kind of
    // name, so a background and a map picture must not share one.
    if (!File.Exists($"{work}/{name}.png"))
    {
        var scene = $"content/places/{asset.ToLowerInvariant()}/{asset}.svg";
        Run("rsvg-convert", $"{(File.Exists(scene) ? scene : $"content/places/ab_ui_backdrop/{name}.svg")} -o {work}/{name}.png");
    }

    // The picture fills the screen only while x lies between 960 / zoom and 1920 - 960 / zoom, and
    // y likewise with 540 and 1080. At zoom 1.25 that is 768 to 1152 for x; at zoom 1 only the
    // centre will do.
    var place = $"translate(960 540) scale({zoom}) translate({-x} {-y})";
    // Before its ramp begins a picture has opacity 0 and is left out of the drawing altogether.
    return opacity > 0 ? $"<image href='{name}.png' width='1920' height='1080' opacity='{opacity}' transform='{place}'/>" : "";
}

// A picture of the world map, around that point.
string OnMap(string name, double x, double y, double width, double height, double opacity = 1)
{
    if (!File.Exists($"{work}/{name}.png"))
    {
        Run("rsvg-convert", $"content/screens/ab_ui_zvm_ui_world_map_renewal_texture/{name}.svg -o {work}/{name}.png");
    }

    // SVG places an image by its upper left corner, so half the size is taken off.
    var place = $"x='{x - (width / 2)}' y='{y - (height / 2)}' width='{width}' height='{height}'";
    return opacity > 0 ? $"<image href='{name}.png' {place} opacity='{opacity}'/>" : "";
}

static string Veil(string colour, double opacity) => $"<path d='M0 0h1920v1080h-1920z' fill='{colour}' opacity='{opacity}'/>";

// Twelve beams: turned by 30 degrees they are as before.
static string Rays(double angle, string colour, double opacity) =>
    string.Concat(
        Enumerable
            .Range(0, 12)
            .Select(ray =>
                $"<path d='M0 0l1400-170v340z' fill='{colour}' opacity='{opacity}' transform='translate(960 540) rotate({angle + (ray * 30)})'/>"
            )
    );

// A negative turn lets the sparks rise. Their opacity falls with the height to 0 at the top, which
// hides the jump back to the bottom.
static string Sparks(double turn) =>
    Scattered(40, -turn, (x, y) => $"<circle cx='{x}' cy='{y}' r='5' fill='#FFD98A' opacity='{y / 1080}'/>");

// Dust in the beams of the arena's two masts, which breathe once in a turn.
static string Floodlights(double turn) =>
    string.Concat(
        new[] { 456, 800 }.Select(x =>
            $"<path d='M{x} 140L{(x * 2) - 628} 900H{1256 - (x / 2)}Z' fill='#FFF1CC' opacity='{0.05 + (0.04 * Math.Sin(Math.Tau * turn))}'/>"
        )
    )
    + Scattered(
        24,
        -turn,
        (x, y) => $"<circle cx='{300 + (x / 3)}' cy='{y}' r='3' fill='#FFE9B0' opacity='{0.6 * Math.Sin(Math.PI * y / 1080)}'/>"
    );

// On the water below the canals' sun: each lights up once in a turn.
static string Glints(double turn) =>
    string.Concat(
        Enumerable
            .Range(0, 36)
            .Select(i =>
            {
                // The remainder scatters the glints from -30 to 30 without chance, so each frame
                // finds them in the same places. The spread widens from 4 to 14.5 pixels a step
                // towards the lower edge.
                var (x, y, light) = (452 + ((i * 97 % 61) - 30) * (4 + (i * 0.3)), 822 + (i * 7), Math.Sin(Math.PI * ((i * 0.37) + turn)));
                // The square keeps the opacity from going negative and makes it repeat after one
                // turn, where the sine alone would only have changed its sign.
                return $"<path d='M{x - 30} {y}h60' stroke='#FFF4D8' stroke-width='5' stroke-linecap='round' opacity='{light * light * 0.7}'/>";
            })
    );

// Scattered places drop 3 at x = 2199 % 1920 = 279 and, at turn 0, at y = 0.233 * 1080 = 252. Only
// the fraction of the turn counts, so whole seconds look alike. The 10 added there keeps the
// remainder positive for things that rise, as long as the turn stays above -10.
static string Rain(double t) => Scattered(70, t, (x, y) => $"<path d='M{x} {y}l-8 50' stroke='#C8D4F0' stroke-width='3' opacity='0.3'/>");

// Things that go down the screen once in a turn.
static string Scattered(int count, double turn, Func<double, double, string> draw) =>
    string.Concat(Enumerable.Range(0, count).Select(i => draw(i * 733 % 1920, ((i * i * 0.137) + 10 + turn) % 1 * 1080)));

// 0 before the span and 1 after it: Ramp(3, 2.7, 3.3) is 0.5. The two ends must differ, as the
// span is divided by.
static double Ramp(double t, double from, double to) => Math.Clamp((t - from) / (to - from), 0, 1);

// Waiting matters, since the next step reads the file just made and the next frame overwrites
// frame.svg. A failed program ends the whole run.
static void Run(string program, string arguments)
{
    using var process = Process.Start(program, arguments);
    process.WaitForExit();
    if (process.ExitCode != 0)
    {
        throw new InvalidOperationException($"{program} {arguments} failed");
    }
}

/// <summary>
/// Draw gets seconds from the film's start and always draws on 1920 x 1080; Width is that of the
/// finished frames in pixels. At is the second at which a sound sets in.
/// </summary>
sealed record Film(string Name, double Seconds, int Width, Func<double, string> Draw, params (string File, double At)[] Sounds);
