using System.Numerics;

namespace Veltrane.Engine;

/// <summary>Moves scene objects. Axes that a method does not name are left to other tweens and to code.</summary>
public static class ObjectTweens
{
    extension(SceneObject target)
    {
        public Tween TweenAnchored(Vector2 to, float seconds) =>
            Make(target, to, seconds, static o => o.AnchoredPosition, static (o, value) => o.AnchoredPosition = value, Mix);

        public Tween TweenAnchoredX(float to, float seconds) =>
            Make(target, to, seconds, static o => o.AnchoredPosition.X, static (o, value) => o.AnchoredPosition = o.AnchoredPosition with { X = value }, float.Lerp);

        public Tween TweenAnchoredY(float to, float seconds) =>
            Make(target, to, seconds, static o => o.AnchoredPosition.Y, static (o, value) => o.AnchoredPosition = o.AnchoredPosition with { Y = value }, float.Lerp);

        public Tween TweenLocal(Vector3 to, float seconds) =>
            Make(target, to, seconds, static o => o.LocalPosition, static (o, value) => o.LocalPosition = value, Mix);

        public Tween TweenLocalX(float to, float seconds) =>
            Make(target, to, seconds, static o => o.LocalPosition.X, static (o, value) => o.LocalPosition = o.LocalPosition with { X = value }, float.Lerp);

        public Tween TweenLocalY(float to, float seconds) =>
            Make(target, to, seconds, static o => o.LocalPosition.Y, static (o, value) => o.LocalPosition = o.LocalPosition with { Y = value }, float.Lerp);

        public Tween TweenLocalZ(float to, float seconds) =>
            Make(target, to, seconds, static o => o.LocalPosition.Z, static (o, value) => o.LocalPosition = o.LocalPosition with { Z = value }, float.Lerp);

        public Tween TweenWorld(Vector3 to, float seconds) =>
            Make(target, to, seconds, static o => o.Position, static (o, value) => o.Position = value, Mix);

        public Tween TweenWorldX(float to, float seconds) =>
            Make(target, to, seconds, static o => o.Position.X, static (o, value) => o.Position = o.Position with { X = value }, float.Lerp);

        public Tween TweenWorldY(float to, float seconds) =>
            Make(target, to, seconds, static o => o.Position.Y, static (o, value) => o.Position = o.Position with { Y = value }, float.Lerp);

        public Tween TweenWorldZ(float to, float seconds) =>
            Make(target, to, seconds, static o => o.Position.Z, static (o, value) => o.Position = o.Position with { Z = value }, float.Lerp);

        public Tween TweenScale(Vector3 to, float seconds) =>
            Make(target, to, seconds, static o => o.LocalScale, static (o, value) => o.LocalScale = value, Mix);

        public Tween TweenScale(float to, float seconds) => target.TweenScale(new Vector3(to), seconds);

        /// <summary>The size delta: the size itself where the anchors are one point.</summary>
        public Tween TweenSize(Vector2 to, float seconds) =>
            Make(target, to, seconds, static o => o.SizeDelta, static (o, value) => o.SizeDelta = value, Mix);

        /// <summary>Degrees around x, y and z, each the shorter way.</summary>
        public Tween TweenAngles(Vector3 to, float seconds) =>
            Make(target, to, seconds, static o => o.LocalAngles, static (o, value) => o.LocalAngles = value, Turn);

        public Tween TweenAnchors(Vector2 min, Vector2 max, float seconds) => Make(
            target,
            new Vector4(min, max.X, max.Y),
            seconds,
            static o => new Vector4(o.AnchorMin, o.AnchorMax.X, o.AnchorMax.Y),
            static (o, value) => (o.AnchorMin, o.AnchorMax) = (new Vector2(value.X, value.Y), new Vector2(value.Z, value.W)),
            static (from, to, part) => from + ((to - from) * part));

        /// <summary>Throws the object about and brings it back to its local position.</summary>
        public Tween ShakePosition(float seconds, in Shake shake) =>
            Tweens.Shake(target, seconds, shake, static o => o.LocalPosition, static (o, value) => o.LocalPosition = value);

        public Tween ShakeAngles(float seconds, in Shake shake) =>
            Tweens.Shake(target, seconds, shake, static o => o.LocalAngles, static (o, value) => o.LocalAngles = value);

        public Tween ShakeScale(float seconds, in Shake shake) =>
            Tweens.Shake(target, seconds, shake, static o => o.LocalScale, static (o, value) => o.LocalScale = value);

        /// <summary>Pushes the object once; it swings back like on a spring. Elasticity 0 keeps it from swinging past its place.</summary>
        public Tween PunchPosition(Vector3 push, float seconds, int vibrato = 10, float elasticity = 1) =>
            Tweens.Punch(target, push, seconds, vibrato, elasticity, static o => o.LocalPosition, static (o, value) => o.LocalPosition = value);

        public Tween PunchScale(Vector3 push, float seconds, int vibrato = 10, float elasticity = 1) =>
            Tweens.Punch(target, push, seconds, vibrato, elasticity, static o => o.LocalScale, static (o, value) => o.LocalScale = value);
    }

    static ValueTween<SceneObject, T> Make<T>(
        SceneObject target, T to, float seconds, Func<SceneObject, T> read, Action<SceneObject, T> write, Func<T, T, float, T> mix) =>
        Tweens.Add(new ValueTween<SceneObject, T>(target, to, seconds, read, write, mix));

    // Not the ready-made Lerp functions: some eases go beyond the end.
    static Vector2 Mix(Vector2 from, Vector2 to, float part) => from + ((to - from) * part);

    static Vector3 Mix(Vector3 from, Vector3 to, float part) => from + ((to - from) * part);

    static Vector3 Turn(Vector3 from, Vector3 to, float part) =>
        part >= 1 ? to : from + (new Vector3(Shorter(to.X - from.X), Shorter(to.Y - from.Y), Shorter(to.Z - from.Z)) * part);

    static float Shorter(float degrees) => MathF.IEEERemainder(degrees, 360);
}
