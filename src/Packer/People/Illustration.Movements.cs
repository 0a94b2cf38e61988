/*
 * Writes the animations of the illustration's skeleton as rows of keys. Movements gives the first
 * mood of each kind its full set of tracks, and the other moods name that one and add what
 * differs. Bone tracks sample a function of time through Track, while Faces switches the pictures
 * of feature layers. Faces also registers those pictures through PictureOf, so the movements have
 * to be built before the pictures are listed.
 */
using System.Xml.Linq;

namespace Veltrane.Packer;

// Breath, sway and blinking in every mood.
sealed partial class Illustration
{
    /// <summary>
    /// Seconds. The face keys in Swell are absolute times and must stay below this.
    /// </summary>
    const float PassingTime = 1.7f;

    /// <summary>Eight for each wave of the quickest movement; shoulders that jump have more.</summary>
    const int KeysInRound = 16;

    // Every screen with people reads these files, so what all moods share stands only in the first of its kind.
    IEnumerable<XElement> Movements() =>
        [
            Movement(Mood.Lasting[0], Mood.Round, new XAttribute("loop", "true"), Hold(Mood.Lasting[0]), Breathe(Mood.Lasting[0]), Sway()),
            .. Mood.Lasting.Skip(1).Select(mood => Vary(mood, Mood.Lasting[0], Hold(mood), mood.Bounces > 0 ? Breathe(mood) : null)),
            Movement(Mood.Passing[0], PassingTime, new XAttribute("blend", "0.1"), Swell(Mood.Passing[0]), Swing()),
            .. Mood.Passing.Skip(1).Select(mood => Vary(mood, Mood.Passing[0], Swell(mood))),
            DerivedFiles.Alias("ASTAND", "IDLE"),
            DerivedFiles.Alias("BASE", "IDLE"),
        ];

    /// <summary>
    /// One full wave in a round makes the last key equal the first, so the loop has no jump. The
    /// head trails the body by 0.15 of a round, and the eyes shut from 2.9 to 3.02 seconds.
    /// </summary>
    IEnumerable<XElement> Hold(Mood mood) =>
        [
            Track(body, "angle", Mood.Round, t => mood.Lean + ((floats ? 0.8f : 0.22f) * Wave(t, 1, 0))),
            Track(head, "angle", Mood.Round, t => mood.Tilt + (0.9f * Wave(t, 1, -0.15f))),
            .. Faces((0, mood.Face), (2.9f, mood.Face.Blinking), (3.02f, mood.Face)),
        ];

    XElement Breathe(Mood mood)
    {
        // Four keys for each bounce catch its top and bottom: 8 bounces need 32 keys, where 16
        // would hit just the zero crossings.
        var keys = Math.Max(KeysInRound, 4 * mood.Bounces);
        return floats
            ? Track(body, "pos", Mood.Round, t => 18 * Breath(t), "0,", keys)
            : Track(body, "scale", Mood.Round, t => 1 + (0.007f * Breath(t)), "1,", keys);

        // The quarter shift turns the sine into a cosine, so a breath runs from 0 at the start
        // over 1 at half time back to 0.
        float Breath(float t) => (0.5f - (0.5f * Wave(t, 1, 0.25f))) + (mood.Bounces > 0 ? 0.4f * Wave(t, mood.Bounces, 0) : 0);
    }

    /// <summary>
    /// Each joint lags 0.09 of a round, about 0.43 seconds, behind the one before it in the list,
    /// so loose things do not swing in step.
    /// </summary>
    IEnumerable<XElement> Sway() =>
        Swaying.Select((joint, i) => Track(joint, "angle", Mood.Round, t => joint.Sway * Wave(t, 1, -0.2f - (i * 0.09f))));

    IEnumerable<XElement> Swell(Mood mood)
    {
        // Rise is 0 at both ends, so the pose starts and ends at rest. It peaks where t to the
        // power 0.55 is 0.5, at t = 0.28 or about 0.48 seconds.
        return
        [
            Track(body, "angle", PassingTime, t => mood.Lean * Rise(t)),
            Track(head, "angle", PassingTime, t => mood.Tilt * Rise(t)),
            .. Faces((0, Expression.Own.Blinking), (0.08f, mood.Face), (1.45f, mood.Face.Blinking), (1.55f, Expression.Own)),
        ];

        // A quick start and a slow return.
        static float Rise(float t) => MathF.Sin(MathF.PI * MathF.Pow(t, 0.55f));
    }

    /// <summary>What hangs loose follows late and swings out.</summary>
    IEnumerable<XElement> Swing() =>
        [
            Track(body, "scale", PassingTime, t => 1 + (0.012f * Wave(t, 2, 0) * (1 - t) * (1 - t)), "1,"),
            .. Swaying.Select(joint => Track(joint, "angle", PassingTime, t => joint.Sway * -2 * Wave(t, 1.5f, 0) * (1 - t))),
        ];

    IEnumerable<Joint> Swaying => joints.Where(static joint => joint.Sway != 0);

    /// <summary>
    /// The count is in whole turns over the movement; a track that loops needs a whole number, and
    /// others must fade out by a factor such as 1 - t.
    /// </summary>
    static float Wave(float t, float count, float shift) => MathF.Sin(MathF.Tau * ((t * count) + shift));

    static XElement Movement(Mood mood, float time, params object[] content) =>
        new("Animation", new XAttribute("name", mood.Name), new XAttribute("time", ArtXml.Write(time)), content);

    static XElement Vary(Mood mood, Mood first, params object?[] changes) => DerivedFiles.Alias(mood.Name, first.Name, changes);

    /// <param name="value">From 0 at the start to 1 at the end.</param>
    /// <param name="first">The first of two numbers, where only the second moves.</param>
    XElement Track(Joint joint, string channel, float time, Func<float, float> value, string first = "", int keys = KeysInRound)
    {
        // One key more than the steps, so that both ends are written. In a calm round the middle
        // key of the breathing scale reads 2.4:1,1.007. Invariant format keeps the decimal point
        // under every culture.
        var row = Enumerable
            .Range(0, keys + 1)
            .Select(i => (float)i / keys)
            .Select(t => FormattableString.Invariant($"{t * time:0.###}:{first}{value(t):0.####}"));
        return new XElement("Bone", new XAttribute("of", NameOf(joint)), new XAttribute(channel, string.Join(' ', row)));
    }

    /// <summary>
    /// A layer holds either features or none, so its first patch tells which it is.
    /// </summary>
    IEnumerable<XElement> Faces(params (float Time, Expression Face)[] keys) =>
        Enumerable
            .Range(0, layers.Count)
            .Where(index => IsFeature(layers[index][0]))
            .Select(index => new XElement(
                "Slot",
                new XAttribute("of", $"layer{index}"),
                new XAttribute("picture", string.Join(' ', keys.Select(key => $"{ArtXml.Write(key.Time)}:{PictureOf(index, key.Face)}")))
            ));
}
