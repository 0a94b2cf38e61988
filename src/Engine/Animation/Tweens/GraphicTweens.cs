using System.Numerics;

namespace Veltrane.Engine;

/// <summary>Changes the looks of pictures, texts and everything else that is drawn.</summary>
public static class GraphicTweens
{
    extension(Drawable target)
    {
        public Tween TweenColor(Color to, float seconds) => Tweens.Add(
            new ValueTween<Drawable, Color>(target, to, seconds, static d => d.Color, static (d, value) => d.Color = value, Mix));

        public Tween TweenAlpha(float to, float seconds) => Tweens.Add(
            new ValueTween<Drawable, float>(target, to, seconds, static d => d.Color.A, static (d, value) => d.Color = d.Color.WithAlpha(value), float.Lerp));

        /// <summary>Adds its share to the colour and so works together with other tweens of the same colour.</summary>
        public Tween TweenColorBlended(Color to, float seconds)
        {
            var (change, added) = (default(Vector4), 0f);
            var begun = false;
            return Tweens.Run(target, 0, 1, seconds, part =>
            {
                if (!begun)
                {
                    begun = true;
                    change = to.ToVector() - target.Color.ToVector();
                }

                var sum = target.Color.ToVector() + (change * (part - added));
                target.Color = new Color(sum.X, sum.Y, sum.Z, sum.W);
                added = part;
            });
        }
    }

    extension(OpacityGroup target)
    {
        public Tween TweenAlpha(float to, float seconds) => Tweens.Add(
            new ValueTween<OpacityGroup, float>(target, to, seconds, static group => group.Alpha, static (group, value) => group.Alpha = value, float.Lerp));
    }

    extension(Image target)
    {
        public Tween TweenFill(float to, float seconds) => Tweens.Add(
            new ValueTween<Image, float>(target, to, seconds, static i => i.FillAmount, static (i, value) => i.FillAmount = value, float.Lerp));
    }

    extension(Slider target)
    {
        public Tween TweenValue(float to, float seconds) => Tweens.Add(
            new ValueTween<Slider, float>(target, to, seconds, static s => s.Value, static (s, value) => s.Value = value, float.Lerp));
    }

    extension(ScrollArea target)
    {
        public Tween TweenNormalizedPosition(Vector2 to, float seconds) => Tweens.Add(new ValueTween<ScrollArea, Vector2>(
            target, to, seconds, static s => s.NormalizedPosition, static (s, value) => s.NormalizedPosition = value, static (a, b, part) => a + ((b - a) * part)));
    }

    extension(Label target)
    {
        /// <summary>
        /// Puts the new text in place letter by letter. With scrambled digits the letters still to come are random digits, as if a
        /// counter ran.
        /// </summary>
        public Tween TweenText(string to, float seconds, bool scrambleDigits = false) => Tweens.Add(new TextTween(target, to, seconds, scrambleDigits));
    }

    static Color Mix(Color from, Color to, float part)
    {
        var mixed = from.ToVector() + ((to.ToVector() - from.ToVector()) * part);
        return new Color(mixed.X, mixed.Y, mixed.Z, mixed.W);
    }
}
