using System.Numerics;

namespace Veltrane.Client;

/// <summary>Remembers where texts have just risen over the field, so that those of neighbouring units keep clear of them.</summary>
/// <param name="elders">Texts that were there first, and keep their places.</param>
/// <param name="rise">How far up each text goes. All do, so only the elders are in its way.</param>
public sealed class TextCrowd(TextCrowd? elders = null, float rise = 0)
{
    readonly List<Claim> claims = [];

    public void Clear() => claims.Clear();

    /// <summary>Takes the place, or the first free one of the rows above it.</summary>
    /// <returns>Null where all are taken: one more text would only make the others unreadable.</returns>
    public Vector3? Take(Vector3 at, Vector2 size, int rows, float now, float delay, float lasts)
    {
        for (var i = claims.Count - 1; i >= 0; i--)
        {
            if (claims[i].Until <= now)
            {
                claims.RemoveAt(i);
            }
        }

        for (var row = 0; row < rows; row++, at.Y += size.Y)
        {
            Claim wanted = new(new(at.X, at.Y), size, now + delay, now + delay + lasts);
            var whole = wanted with { Centre = wanted.Centre + new Vector2(0, rise / 2), Size = size + new Vector2(0, rise) };
            if (IsFree(wanted) && elders?.IsFree(whole) != false)
            {
                claims.Add(wanted);
                return at;
            }
        }

        return null;
    }

    bool IsFree(Claim wanted)
    {
        foreach (var other in claims)
        {
            var gap = Vector2.Abs(other.Centre - wanted.Centre) - ((other.Size + wanted.Size) / 2);
            if (gap is { X: < -1, Y: < -1 } && other.From < wanted.Until && wanted.From < other.Until)
            {
                return false;
            }
        }

        return true;
    }

    readonly record struct Claim(Vector2 Centre, Vector2 Size, float From, float Until);
}
