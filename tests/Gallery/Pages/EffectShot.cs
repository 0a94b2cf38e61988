/*
 * Finds the effects to show and sets them up so that they can be started at a chosen moment.
 * FindAll makes the shots from the game's bundles and the gallery's samples. Stage furnishes a
 * whole frame with sky, ground and a figure, then calls Hold and Prepare; EffectShelf has a street
 * of its own and calls those two directly. The order is fixed: Hold makes a hidden place, Prepare
 * creates the effect in it, and the returned action shows it. Where an effect stands, how large it
 * is and how it is framed depend on how its title begins.
 */
using System.Numerics;
using Veltrane.Client;

namespace Veltrane.Gallery;

/// <summary>An effect as the gallery stages it: over a street, beside a figure for scale.</summary>
/// <param name="Layout">The effect.</param>
/// <param name="State">The state of its animator to play, where it has several.</param>
sealed record EffectShot(Layout Layout, string? State = null)
{
    /// <summary>
    /// Seconds to show when neither the effect's player nor a clip tells its length.
    /// </summary>
    const float UsualLength = 1;

    static readonly Color Sky = new(0.2f, 0.19f, 0.42f);
    static readonly Color Ground = new(0.42f, 0.47f, 0.67f);

    /// <summary>By the start of their names: the effects that battles do not place at the feet.</summary>
    static readonly (string[] Names, Vector2 Place)[] Places =
    [
        (["HIT_", "CMN_DISPEL", "CMN_INSTANTKILL", "STATUS_FREEZE"], new Vector2(10, 110)),
        (["STATUS_SILENCE"], new Vector2(0, 320)),
        (["STATUS_", "ANGER", "PUZZLED", "SNORE", "SPARKLE", "STARTLED", "SWEAT"], new Vector2(0, 160)),
        (["MUZZLE", "THRUST", "CAST", "THROW", "SHOT_SNIPE", "SHOT_WATER", "SHOT_LAMP"], new Vector2(60, 140)),
        (["SHOT_BEAM", "SHOT_SHIP", "SHOT_DUST"], new Vector2(60, 260)),
        (["SLASH", "CHARGE"], new Vector2(0, 94)),
        (["BOLT", "STONE", "SOOT", "ACID", "KETTLE", "SHELL", "UI_"], new Vector2(150, 130)),
        (["EXPLOSION", "FIELD", "STRIKE", "FLYBY", "FOG_BANK", "FALLING_CRANE", "DEMOLITION"], new Vector2(200, 0)),
    ];

    /// <summary>
    /// Beginnings of titles that get the wide framing, unless ScreenOnes claims them first.
    /// </summary>
    static readonly string[] WideOnes =
    [
        "SKILL_",
        "HYPER_",
        "SHIP_",
        "SHOT_",
        "ORDER_",
        "EXPLOSION",
        "DEATH_GREAT",
        "BUFF_BARRIER_SHIP",
        "STRIKE",
        "FLYBY",
        "FIELD",
        "FOG",
        "FALLING",
        "DEMOLITION",
        "SAMPLE_",
    ];

    static readonly string[] ScreenOnes = ["SKILL_CUTIN", "UI_START", "UI_WARNING", "UI_RESOURCE"];

    /// <summary>
    /// Trim removes the space that stays behind when there is no state.
    /// </summary>
    public string Name => $"{Layout.Name} {State}".Trim();

    /// <summary>
    /// The name without its prefix, by which Is sorts the effects: AB_FX_UI_START_WIN_LOSE becomes
    /// UI_START_WIN_LOSE, followed by its state.
    /// </summary>
    public string Title => Name.Replace("AB_FX_", "", StringComparison.Ordinal);

    /// <summary>
    /// The order matters: SKILL_CUTIN also begins with SKILL_, so the wide test would take it if it
    /// came first.
    /// </summary>
    public EffectFraming Framing =>
        Is(ScreenOnes) ? EffectFraming.Screen
        : Is(WideOnes) ? EffectFraming.Wide
        : EffectFraming.Close;

    /// <summary>Every layout that bears the name of an effect, the figures' own, and the gallery's samples.</summary>
    public static IEnumerable<EffectShot> FindAll() =>
        GalleryContent
            .Game.Bundles.Where(static bundle => bundle.StartsWith("ab_fx_", StringComparison.Ordinal))
            .Order(StringComparer.Ordinal)
            .SelectMany(static bundle =>
                GalleryContent
                    .Game.NamesOf<Layout>(bundle)
                    .Where(name => bundle == "ab_fx_common" || name.StartsWith("AB_FX_", StringComparison.Ordinal))
                    .Select(name => AssetSource.Load<Layout>(bundle, name))
            )
            .Concat(
                GalleryContent
                    .Own.NamesOf<Layout>("samples")
                    .Where(static name => name.StartsWith("SAMPLE_", StringComparison.Ordinal))
                    .Select(static name => AssetSource.Load<Layout>("samples", name))
            )
            .OfType<Layout>()
            .SelectMany(static layout =>
                layout.Name == "AB_FX_UI_START_WIN_LOSE"
                    ? AssetSource.Load<AnimatorData>(layout.Bundle, "MOTION")!.States.Select(state => new EffectShot(layout, state.Name))
                    : [new EffectShot(layout)]
            );

    /// <summary>Fills a frame. Returns how to start the effect, and how many seconds of it are worth looking at.</summary>
    public (Action Start, float Length) Stage(SceneObject frame)
    {
        // Cuts off what reaches beyond the frame, so that effects do not spill into neighbouring
        // frames.
        frame.Attach(new Mask());
        frame.Attach(new Image { Color = Sky });
        // Moves and scales the scene as a whole, so ground, figure and effect keep their positions
        // in the measures of a battle whatever the framing.
        var world = new SceneObject("World", frame) { AnchoredPosition = Framing.Feet, LocalScale = new Vector3(Framing.Scale) };
        new SceneObject("Ground", world) { AnchoredPosition = new Vector2(0, -400), SizeDelta = new Vector2(4000, 1000) }.Attach(
            new Image { Color = Ground }
        );
        var street = new SceneObject("Street", world);
        // Sorts the figure and the effects placed in the street as one group.
        street.Attach(new SortingGroup());
        Owner().Create(street);

        // Effects of the screen hang from the frame and miss the world's scale, so it is passed on
        // for Hold to apply.
        return Prepare(Hold(frame, street, Framing.Scale));
    }

    /// <summary>Puts the effect into its place, where it waits to be started.</summary>
    public (Action Start, float Length) Prepare(SceneObject place)
    {
        var effect = Layout.Create(place);
        // The place is still hidden, so inactive objects have to be searched too, both here and
        // for the labels.
        var animator = effect.GetComponentBelow<Animator>(withInactive: true);
        // The player's duration comes first, then the clip named by the state, or BASE without
        // one, and last the usual length.
        var length = effect.GetComponent<ZVC_FXM_PLAYER>()?.Duration ?? (animator?.FindClip(State ?? "BASE")?.Length ?? UsualLength);
        // Labels without text would leave nothing to see, so they get a sample; labels that have
        // text keep it.
        foreach (var label in effect.GetComponentsBelow<Label>(withInactive: true).Where(static label => label.Text.Length == 0))
        {
            label.Text = "Closing Time";
        }

        return (Start, length);

        void Start()
        {
            // Shown before the state is chosen, so the animator is active when Play reaches it.
            // Without a state, showing the place is the whole start.
            place.Show();
            if (State is not null)
            {
                animator!.Play(State);
            }
        }
    }

    /// <summary>The inactive object that the effect waits in.</summary>
    public SceneObject Hold(SceneObject frame, SceneObject street, float screenScale)
    {
        var isOfScreen = Framing == EffectFraming.Screen;
        // Effects of the screen fill the frame, other UI_ effects go beside the street and so
        // outside its sorting group, and the rest go into the street. In Places the first match
        // wins, so STATUS_SILENCE stands at height 320 and not at the 160 of STATUS_; without a
        // match the place is zero, at the feet.
        var place = new SceneObject(
            "Place",
            isOfScreen ? frame
                : Is(["UI_"]) ? street.Parent
                : street
        )
        {
            AnchoredPosition = isOfScreen ? Vector2.Zero : Places.FirstOrDefault(entry => Is(entry.Names)).Place,
            SizeDelta = isOfScreen ? new Vector2(1920, 1080) : new Vector2(160),

            // Battles scale an aura by its reach.
            LocalScale = new Vector3(
                isOfScreen ? screenScale
                : Is(["AURA_"]) ? 200
                : 1
            ),
        };
        // Hidden before anything is put inside, so that an effect created here waits for Start.
        place.Hide();
        return place;
    }

    /// <summary>
    /// True if the title begins with one of the words; case counts.
    /// </summary>
    bool Is(string[] starts) => starts.Any(start => Title.StartsWith(start, StringComparison.Ordinal));

    /// <summary>The figure of whom a skill is named after.</summary>
    Layout Owner()
    {
        // SKILL_NIGHT_MAYOR gives NIGHT and MAYOR; titles of other kinds give no words and so end
        // at the fallback.
        var words = Is(["SKILL_", "HYPER_"]) ? Title.Split('_')[1..] : [];
        // Tries ever longer names, here ab_unit_night and then ab_unit_night_mayor, and keeps the
        // last that exists as a bundle. So the longest match wins, and MAREN stands in where none
        // is found.
        var bundle =
            Enumerable
                .Range(1, words.Length)
                .Select(count => ("ab_unit_" + string.Join('_', words[..count])).ToLowerInvariant())
                .LastOrDefault(GalleryContent.Game.Bundles.Contains)
            ?? "ab_unit_maren";
        return AssetSource.Load<Layout>(bundle, bundle.ToUpperInvariant())!;
    }
}
