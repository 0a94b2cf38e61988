using System.Globalization;
using System.Numerics;

namespace Veltrane.Bench;

/// <summary>Texts that change every frame, and glyphs that were never drawn before.</summary>
public sealed class UiText : UiFigure
{
    const int Counters = 100;

    readonly DrawList list = new() { PixelsPerUnit = 2f / 3 };
    readonly Label[] counters = new Label[Counters];
    int number;

    public override void Measure(Figures figures)
    {
        for (var i = 0; i < Counters; i++)
        {
            counters[i] = Make(new Vector2(i % 10 * 180, i / 10 * 100), new Vector2(180, 40));
        }

        var frames = FrameTimes.Measure(CountOn);
        figures.AtMost("100 counters that change every frame", frames.Milliseconds, "ms", 0.5);
        figures.AtMost("garbage of such a frame", frames.Bytes, "bytes", 0);

        var page = Make(Vector2.Zero, new Vector2(1800, 1000));
        page.Text = "처음 그리는 글자";
        page.Draw(list, Color.White);
        page.Text = string.Concat(Enumerable.Range(0, 500).Select(static i => (char)('가' + (i * 22))));
        var start = Time.SinceStart;
        page.Draw(list, Color.White);
        figures.AtMost("500 Korean characters drawn for the first time", (Time.SinceStart - start) * 1000, "ms", 50);
    }

    static Label Make(Vector2 at, Vector2 size) =>
        new SceneObject("Text") { LocalPosition = new Vector3(at, 0), SizeDelta = size }.AddComponent<Label>();

    void CountOn()
    {
        Span<char> digits = stackalloc char[16];
        list.Clear();
        foreach (var counter in counters)
        {
            number += 7919;
            number.TryFormat(digits, out var length, "N0", CultureInfo.InvariantCulture);
            counter.SetText(digits[..length]);
            counter.Draw(list, Color.White);
        }
    }
}
