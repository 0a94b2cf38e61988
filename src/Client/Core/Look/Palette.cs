using System.Runtime.CompilerServices;

namespace Veltrane.Client;

/// <summary>The game's colours and label styles, for code and, by their names in quotes, for content.</summary>
public static class Palette
{
    public static readonly Color Ink = Styles.AddColor("ink", "#0E1420");

    /// <summary>Darkens a picture below text.</summary>
    public static readonly Color Shade = Styles.AddColor("shade", "#0E1420B8");
    public static readonly Color DeepShade = Styles.AddColor("deep-shade", "#0E1420E0");
    public static readonly Color Panel = Styles.AddColor("panel", "#1C2639");

    /// <summary>A panel that stands over a picture.</summary>
    public static readonly Color Glass = Styles.AddColor("glass", "#1C2639EB");
    public static readonly Color Inner = Styles.AddColor("inner", "#26324A");
    public static readonly Color Line = Styles.AddColor("line", "#3B4A69");
    public static readonly Color Text = Styles.AddColor("text", "#EEF2F8");
    public static readonly Color Muted = Styles.AddColor("muted", "#93A1BC");

    /// <summary>The one way on, and numbers that matter.</summary>
    public static readonly Color Accent = Styles.AddColor("accent", "#FFB224");
    public static readonly Color Good = Styles.AddColor("good", "#59D499");
    public static readonly Color Harm = Styles.AddColor("harm", "#F0524F");
    public static readonly Color Info = Styles.AddColor("info", "#4CC9F0");

    /// <summary>Stars and medals.</summary>
    public static readonly Color Gold = Styles.AddColor("gold", "#F2D08A");
    public static readonly Color Ours = Styles.AddColor("ours", "#4CC9F0");
    public static readonly Color Theirs = Styles.AddColor("theirs", "#FF3DA6");

    /// <summary>The second and third place of a ranking; the first is gold.</summary>
    public static readonly Color Silver = Styles.AddColor("silver", "#C4CEDF");

    public static readonly Color Bronze = Styles.AddColor("bronze", "#C98A5A");

    /// <summary>The two sides of a match, as wide fields.</summary>
    public static readonly Color OursDeep = Styles.AddColor("ours-deep", "#1B62C0");

    public static readonly Color TheirsDeep = Styles.AddColor("theirs-deep", "#B3205F");
    public static readonly Color TheirsPanel = Styles.AddColor("theirs-panel", "#5B1440");

    /// <summary>The arena's modes.</summary>
    public static readonly Color ArenaRanked = Styles.AddColor("arena-ranked", "#2A4FA0");

    public static readonly Color ArenaStrategy = Styles.AddColor("arena-strategy", "#7A2A5E");
    public static readonly Color ArenaLeague = Styles.AddColor("arena-league", "#5A2A86");
    public static readonly Color ArenaFriendly = Styles.AddColor("arena-friendly", "#1F6E62");

    /// <summary>Marks and spray over the tiles of a map.</summary>
    public static readonly Color Mint = Styles.AddColor("mint", "#7FE8D4");

    public static readonly Color Foam = Styles.AddColor("foam", "#C8F2FF");
    public static readonly Color Lilac = Styles.AddColor("lilac", "#D3B5FA");
    public static readonly Color TheirsText = Styles.AddColor("theirs-text", "#FF9CD0");

    /// <summary>The two teams of the rooftop race.</summary>
    public static readonly Color TeamRed = Styles.AddColor("team-red", "#FF5A66");

    public static readonly Color TeamBlue = Styles.AddColor("team-blue", "#4C9BFF");

    public static readonly Color GradeN = Styles.AddColor("grade-n", "#8794AC");
    public static readonly Color GradeR = Styles.AddColor("grade-r", "#4C8DF0");
    public static readonly Color GradeSR = Styles.AddColor("grade-sr", "#A46BF2");
    public static readonly Color GradeSSR = Styles.AddColor("grade-ssr", "#FFB224");

    /// <summary>A picture in its own colours, and flashes.</summary>
    public static readonly Color White = Styles.AddColor("white", "#FFFFFF");

    public static readonly Color Black = Styles.AddColor("black", "#000000");

    /// <summary>Small print over a picture.</summary>
    public static readonly Color Pale = Styles.AddColor("pale", "#C9D2E4");

    /// <summary>Warnings, and what they stand on.</summary>
    public static readonly Color HarmText = Styles.AddColor("harm-text", "#FFA9A0");

    public static readonly Color HarmPanel = Styles.AddColor("harm-panel", "#5A2640");

    /// <summary>Behind our ships and their skills.</summary>
    public static readonly Color OursPanel = Styles.AddColor("ours-panel", "#27467F");

    /// <summary>An operator's second skill.</summary>
    public static readonly Color Teal = Styles.AddColor("teal", "#2F7F7A");

    /// <summary>Hearts and loyalty.</summary>
    public static readonly Color Love = Styles.AddColor("love", "#FF7FA8");

    /// <summary>Warm light, and the fire of the forge.</summary>
    public static readonly Color Lamp = Styles.AddColor("lamp", "#FFF6DC");

    public static readonly Color Ember = Styles.AddColor("ember", "#FF8A2A");

    /// <summary>Rays over a picture, which shows through.</summary>
    public static readonly Color Beam = Styles.AddColor("beam", "#FFE2A0B0");

    /// <summary>Files and their seals.</summary>
    public static readonly Color Paper = Styles.AddColor("paper", "#EEE6D2");

    public static readonly Color Brass = Styles.AddColor("brass", "#B8985A");

    public static readonly Color Wax = Styles.AddColor("wax", "#982940");

    /// <summary>The levels of a boss, a trim or a palace: behind the player, before him, and out of reach.</summary>
    public static readonly Color ChallengeCleared = Styles.AddColor("challenge-cleared", "#1DABE0");

    public static readonly Color ChallengeNext = Styles.AddColor("challenge-next", "#FFCF3B");
    public static readonly Color ChallengeLater = Styles.AddColor("challenge-later", "#818181");

    /// <summary>Tints that push a backdrop behind its screen, slightly and strongly.</summary>
    public static readonly Color Haze = Styles.AddColor("haze", "#9C9AB2");

    public static readonly Color Dusk = Styles.AddColor("dusk", "#687090");

    /// <summary>For an image that only catches the pointer.</summary>
    public static readonly Color Clear = Styles.AddColor("clear", "#00000000");

    static Palette()
    {
        AddLabel("title", 38, "Bold", "text");
        AddLabel("heading", 30, "Bold", "text");
        AddLabel("button", 25, "Bold", "text");
        AddLabel("strong", 22, "Bold", "text");
        AddLabel("body", 22, "Normal", "text");
        AddLabel("note", 22, "Normal", "muted");
        AddLabel("tag", 19, "Bold", "text");
        AddLabel("label", 19, "Normal", "muted");
        AddLabel("small", 17, "Normal", "muted");
    }

    /// <param name="grade">Of a unit or an item: 0 is N.</param>
    public static Color OfGrade(int grade) =>
        grade switch
        {
            <= 0 => GradeN,
            1 => GradeR,
            2 => GradeSR,
            _ => GradeSSR,
        };

    /// <summary>Calling it runs the initialisers above, before the first layout is read.</summary>
    [ModuleInitializer]
    internal static void Use() { }

    static void AddLabel(string name, int size, string style, string color) =>
        Styles.AddLook<Label>(name, (nameof(Label.Size), $"{size}"), (nameof(Label.Style), style), (nameof(Label.Color), color));
}
