using System.Numerics;

namespace Veltrane.Engine;

/// <summary>Changes the looks of pictures, texts and everything else that is drawn, and the values of controls.</summary>
public static class GraphicTweens
{
    extension(Drawable target)
    {
        public Tween TweenColor(Color to, float seconds) =>
            Make(target, to, seconds, static d => d.Color, static (d, value) => d.Color = value, Mix);

        public Tween TweenAlpha(float to, float seconds) =>
            Make(target, to, seconds, static d => d.Color.A, static (d, value) => d.Color = d.Color.WithAlpha(value), float.Lerp);

        /// <summary>Adds its share to the colour and so works together with other tweens of the same colour.</summary>
        public Tween TweenColorBlended(Color to, float seconds)
        {
            Vector4? change = null;
            var added = 0f;
            return Tweens.Run(
                target,
                0,
                1,
                seconds,
                part =>
                {
                    change ??= to.ToVector() - target.Color.ToVector();
                    target.Color = ToColor(target.Color.ToVector() + (change.Value * (part - added)));
                    added = part;
                }
            );
        }
    }

    extension(OpacityGroup target)
    {
        public Tween TweenAlpha(float to, float seconds) =>
            Make(target, to, seconds, static group => group.Alpha, static (group, value) => group.Alpha = value, float.Lerp);
    }

    extension(Image target)
    {
        public Tween TweenFill(float to, float seconds) =>
            Make(target, to, seconds, static image => image.FillAmount, static (image, value) => image.FillAmount = value, float.Lerp);
    }

    extension(Label target)
    {
        /// <summary>
        /// Puts the new text in place letter by letter. With scrambled digits the letters still to come are random digits, as if a
        /// counter ran.
        /// </summary>
        public Tween TweenText(string to, float seconds, bool scrambleDigits = false) =>
            Tweens.Add(new TextTween(target, to, seconds, scrambleDigits));
    }

    static Tween Make<TTarget, T>(
        TTarget target,
        T to,
        float seconds,
        Func<TTarget, T> read,
        Action<TTarget, T> write,
        Func<T, T, float, T> mix
    )
        where TTarget : class => Tweens.Add(new ValueTween<TTarget, T>(target, to, seconds, read, write, mix));

    static Color Mix(Color from, Color to, float part) => ToColor(from.ToVector() + ((to.ToVector() - from.ToVector()) * part));

    static Color ToColor(Vector4 channels) => new(channels.X, channels.Y, channels.Z, channels.W);
}
