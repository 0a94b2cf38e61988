using System.Xml.Linq;

namespace Veltrane.Packer;

// Breath, sway and blinking in every mood.
sealed partial class Illustration
{
    const float PassingTime = 1.7f;
    const int KeysInRound = 32;

    IEnumerable<XElement> Movements() =>
        [
            .. Mood.Lasting.Select(Lasting),
            .. Mood.Passing.Select(Passing),
            DerivedFiles.Alias("ASTAND", "IDLE"),
            DerivedFiles.Alias("BASE", "IDLE"),
        ];

    XElement Lasting(Mood mood)
    {
        float Breath(float t) => (0.5f - (0.5f * Wave(t, 1, 0.25f))) + (mood.Bounces > 0 ? 0.4f * Wave(t, mood.Bounces, 0) : 0);

        return Movement(
            mood,
            Mood.Round,
            new XAttribute("loop", "true"),
            Track(body, "angle", Mood.Round, t => mood.Lean + ((floats ? 0.8f : 0.22f) * Wave(t, 1, 0))),
            floats
                ? Track(body, "pos", Mood.Round, t => 18 * Breath(t), "0,")
                : Track(body, "scale", Mood.Round, t => 1 + (0.007f * Breath(t)), "1,"),
            Track(head, "angle", Mood.Round, t => mood.Tilt + (0.9f * Wave(t, 1, -0.15f))),
            Swaying.Select((joint, i) => Track(joint, "angle", Mood.Round, t => joint.Sway * Wave(t, 1, -0.2f - (i * 0.09f)))),
            Faces((0, mood.Face), (2.9f, mood.Face.Blinking), (3.02f, mood.Face))
        );
    }

    XElement Passing(Mood mood)
    {
        // A quick start and a slow return; what hangs loose follows late and swings out.
        static float Swell(float t) => MathF.Sin(MathF.PI * MathF.Pow(t, 0.55f));

        return Movement(
            mood,
            PassingTime,
            new XAttribute("blend", "0.1"),
            Track(body, "angle", PassingTime, t => mood.Lean * Swell(t)),
            Track(body, "scale", PassingTime, t => 1 + (0.012f * Wave(t, 2, 0) * (1 - t) * (1 - t)), "1,"),
            Track(head, "angle", PassingTime, t => mood.Tilt * Swell(t)),
            Swaying.Select(joint => Track(joint, "angle", PassingTime, t => joint.Sway * -2 * Wave(t, 1.5f, 0) * (1 - t))),
            Faces((0, Expression.Own.Blinking), (0.08f, mood.Face), (1.45f, mood.Face.Blinking), (1.55f, Expression.Own))
        );
    }

    IEnumerable<Joint> Swaying => joints.Where(static joint => joint.Sway != 0);

    static float Wave(float t, float count, float shift) => MathF.Sin(MathF.Tau * ((t * count) + shift));

    static XElement Movement(Mood mood, float time, params object[] content) =>
        new("Animation", new XAttribute("name", mood.Name), new XAttribute("time", ArtXml.Write(time)), content);

    /// <param name="value">From 0 at the start to 1 at the end.</param>
    /// <param name="first">The first of two numbers, where only the second moves.</param>
    XElement Track(Joint joint, string channel, float time, Func<float, float> value, string first = "")
    {
        var keys = Enumerable
            .Range(0, KeysInRound + 1)
            .Select(static i => (float)i / KeysInRound)
            .Select(t => FormattableString.Invariant($"{t * time:0.###}:{first}{value(t):0.#####}"));
        return new XElement("Bone", new XAttribute("of", NameOf(joint)), new XAttribute(channel, string.Join(' ', keys)));
    }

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
