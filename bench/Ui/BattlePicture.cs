/*
 * Builds a battle scene out of drawn sprites, so that a full screen can be drawn without a battle.
 * Create sets up the camera, the backdrop, six figures, a shot and the panels; after that only the
 * figures' own components move. Sorting order decides what covers what: the backdrop takes -30 to
 * -27, figures the negated height of their feet, the shot 900 to 902 and the panels 2000 and 2001.
 * Nothing is remembered, so a second call would add a second set.
 */
using System.Numerics;
using SkiaSharp;

namespace Veltrane.Bench;

/// <summary>A battle screen: sky, town and floor, six figures that breathe and fight, and the panels around them.</summary>
static partial class BattlePicture
{
    /// <summary>
    /// The fixed seed gives the same town in each run. Both towns draw from this one sequence, so
    /// another call in between, or another order, changes the houses.
    /// </summary>
    static readonly Random Chance = new(5);

    public static void Create()
    {
        var camera = new SceneObject("Camera") { LocalPosition = new Vector3(0, 0, -1000) }.AddComponent<Camera>();
        camera.ClearColor = Color.Black;
        AddPlace();
        AddFigure(new Vector2(-600, -160), "#E2574C", "#3B5487", 1);
        AddFigure(new Vector2(-400, -250), "#2B2B33", "#2E7D67", 1);
        AddFigure(new Vector2(-260, -190), "#EDE7F6", "#7E4BD0", 1);
        AddFigure(new Vector2(230, -180), "#1E1B22", "#7A2A3C", -1);
        AddFigure(new Vector2(370, -260), "#8F939B", "#5F3D2E", -1);
        AddFigure(new Vector2(540, -200), "#1E1B22", "#7A2A3C", -1);
        AddShot();
        AddPanels();
    }

    static SpriteRenderer Add(string name, Sprite sprite, Vector2 at, int order, SceneObject? parent = null) =>
        new SceneObject(name, parent) { LocalPosition = new Vector3(at, 0) }.Attach(
            new SpriteRenderer { Sprite = sprite, SortingOrder = order }
        );

    static void AddPlace()
    {
        Add("Sky", BattleArt.Draw("sky", 1920, 720, DrawSky), new Vector2(0, 180), -30);
        // The towns end at -115 and -150 while the floor starts at -100 and is drawn later, so it
        // hides the foot of the houses.
        Add("Far town", Town("#232F55", 90, 210), new Vector2(0, -5), -29);
        Add("Near town", Town("#172138", 40, 150), new Vector2(0, -40), -28);
        Add("Floor", BattleArt.Draw("floor", 1920, 440, DrawFloor), new Vector2(0, -320), -27);
    }

    static void DrawSky(SKCanvas canvas)
    {
        for (var band = 0; band < 24; band++)
        {
            var blue = (byte)(26 + (band * 2));
            // Bands are 31 high at steps of 30, so the overlap leaves no seam. The colour climbs
            // from #0E141A to #252B48, and X2 keeps each part at two digits.
            canvas.Box($"#{(byte)(14 + band):X2}{(byte)(20 + band):X2}{blue:X2}", 0, band * 30, 1920, 31);
        }

        canvas.Disc("#2A2E3E", 1190, 325, 190);
        canvas.Disc("#E0CD9D", 1190, 325, 120);
    }

    static void DrawFloor(SKCanvas canvas)
    {
        canvas.Box("#262E47", 0, 0, 1920, 440);
        canvas.Box("#3B4562", 0, 0, 1920, 10);
        for (var line = -12; line <= 12; line++)
        {
            // Lines stand 110 apart at the back and 190 apart in front, which gives the floor its
            // depth; what falls outside the picture is cut off.
            var (far, near) = (960 + (line * 110), 960 + (line * 190));
            canvas.Poly("#3B4A69", far, 10, far + 3, 10, near + 5, 440, near, 440);
        }

        canvas.Box("#3B4A69", 0, 130, 1920, 3);
        canvas.Box("#3B4A69", 0, 230, 1920, 3);
    }

    static Sprite Town(string color, int low, int high) =>
        BattleArt.Draw(
            "town",
            1920,
            220,
            canvas =>
            {
                for (var x = 0; x < 1920; x += Chance.Next(70, 150))
                {
                    var (width, height) = (Chance.Next(70, 130), Chance.Next(low, high));
                    canvas.Box(color, x, 220 - height, width, height);
                    for (var window = 0; window < 4; window++)
                    {
                        // Windows are 7 wide, so taking 8 off the width keeps them within the side
                        // walls.
                        canvas.Box("#C9A86A", x + Chance.Next(width - 8), 220 - Chance.Next(height), 7, 11);
                    }
                }
            }
        );

    static void AddShot()
    {
        Add(
            "Beam",
            BattleArt.Draw("beam", 360, 20, static canvas => canvas.Poly("#4CC9F0", 0, 0, 360, 9, 360, 11, 0, 20)),
            new Vector2(-20, -115),
            900
        );
        Add(
            "Flash",
            BattleArt.Draw(
                "flash",
                96,
                96,
                static canvas =>
                {
                    canvas.Disc("#804CC9F0", 48, 48, 46);
                    canvas.Disc("#C0E8FF", 48, 48, 26);
                }
            ),
            new Vector2(170, -125),
            901
        );
        AddText("1,284", new Vector2(190, -35), 56, "#FFB224", FontStyle.Bold, 902).Outline = 4;
    }

    /// <summary>
    /// The position is the middle of a box 400 wide, not the start of the text. The label is
    /// returned so that a caller can go on with it, as AddShot does for the outline.
    /// </summary>
    static Label AddText(string text, Vector2 at, float size, string color, FontStyle style, int order)
    {
        Color.TryParse(color, out var ink);
        var place = new SceneObject("Text") { LocalPosition = new Vector3(at, 0), SizeDelta = new Vector2(400, size * 1.4f) };
        return place.Attach(
            new Label
            {
                Text = text,
                Size = size,
                Color = ink,
                Style = style,
                Align = TextAlign.MiddleCenter,
                SortingOrder = order,
            }
        );
    }
}
