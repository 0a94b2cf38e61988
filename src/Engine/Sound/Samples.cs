/*
 * ToPairs resamples by linear interpolation and brings any number of channels to two; Spread only
 * doubles mono samples, at an unchanged rate.
 */
namespace Veltrane.Engine;

/// <summary>Brings samples into the mixer's form: left and right in turn, 44,100 pairs a second.</summary>
static class Samples
{
    public static void Spread(ReadOnlySpan<float> single, Span<float> pairs)
    {
        for (var i = 0; i < single.Length; i++)
        {
            pairs[i * 2] = pairs[(i * 2) + 1] = single[i];
        }
    }

    public static float[] ToPairs(float[] samples, int channels, int rate)
    {
        var frames = samples.Length / channels;
        // As long, because frames times 44,100 overflows an int from 48,696 frames on.
        var wanted = (int)((long)frames * Mixer.Rate / rate);
        if (channels == 2 && rate == Mixer.Rate)
        {
            // The caller's own array goes back here, not a copy.
            return samples;
        }

        var pairs = new float[wanted * 2];
        for (var i = 0; i < wanted; i++)
        {
            // From 22,050, i = 3 gives 1.5: halfway between frames 1 and 2. The last frame blends
            // with itself.
            var at = (double)i * rate / Mixer.Rate;
            var (first, part) = ((int)at, (float)(at - Math.Floor(at)));
            var second = Math.Min(first + 1, frames - 1);
            for (var side = 0; side < 2; side++)
            {
                // Mono feeds both sides; channels past the second are dropped.
                var channel = Math.Min(side, channels - 1);
                pairs[(i * 2) + side] = float.Lerp(samples[(first * channels) + channel], samples[(second * channels) + channel], part);
            }
        }

        return pairs;
    }
}
