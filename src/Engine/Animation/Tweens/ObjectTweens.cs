using System.Numerics;

namespace Veltrane.Engine;

/// <summary>Moves scene objects. Axes that a method does not name are left to other tweens and to code.</summary>
public static class ObjectTweens
{
    extension(SceneObject target)
    {
        public Tween TweenAnchored(Vector2 to, float seconds) =>
            Make(target, to, seconds, static o => o.AnchoredPosition, static (o, value) => o.AnchoredPosition = value, Mix);

        public Tween TweenAnchoredX(float to, float seconds) => OnAxis(target, 0, to, seconds, ReadAnchored, WriteAnchored);

        public Tween TweenAnchoredY(float to, float seconds) => OnAxis(target, 1, to, seconds, ReadAnchored, WriteAnchored);

        public Tween TweenLocal(Vector3 to, float seconds) => Make(target, to, seconds, ReadLocal, WriteLocal, Mix);

        public Tween TweenWorld(Vector3 to, float seconds) => Make(target, to, seconds, ReadWorld, WriteWorld, Mix);

        public Tween TweenScale(Vector3 to, float seconds) => Make(target, to, seconds, ReadScale, WriteScale, Mix);

        public Tween TweenScale(float to, float seconds) => target.TweenScale(new Vector3(to), seconds);

        /// <summary>The size delta: the size itself where the anchors are one point.</summary>
        public Tween TweenSize(Vector2 to, float seconds) =>
            Make(target, to, seconds, static o => o.SizeDelta, static (o, value) => o.SizeDelta = value, Mix);

        /// <summary>Degrees around x, y and z, each the shorter way.</summary>
        public Tween TweenAngles(Vector3 to, float seconds) => Make(target, to, seconds, ReadAngles, WriteAngles, Turn);

        /// <summary>Throws the object about and brings it back to its local position.</summary>
        public Tween ShakePosition(float seconds, in Shake shake) => Tweens.Shake(target, seconds, shake, ReadLocal, WriteLocal);

        public Tween ShakeAngles(float seconds, in Shake shake) => Tweens.Shake(target, seconds, shake, ReadAngles, WriteAngles);

        /// <summary>Swells the object once; it swings back like on a spring. Elasticity 0 keeps it from swinging past its size.</summary>
        public Tween PunchScale(Vector3 push, float seconds, int vibrato = 10, float elasticity = 1) =>
            Tweens.Punch(target, push, seconds, vibrato, elasticity, ReadScale, WriteScale);
    }

    static Vector3 ReadAnchored(SceneObject o) => new(o.AnchoredPosition, 0);

    static void WriteAnchored(SceneObject o, Vector3 value) => o.AnchoredPosition = new Vector2(value.X, value.Y);

    static Vector3 ReadLocal(SceneObject o) => o.LocalPosition;

    static void WriteLocal(SceneObject o, Vector3 value) => o.LocalPosition = value;

    static Vector3 ReadWorld(SceneObject o) => o.Position;

    static void WriteWorld(SceneObject o, Vector3 value) => o.Position = value;

    static Vector3 ReadScale(SceneObject o) => o.LocalScale;

    static void WriteScale(SceneObject o, Vector3 value) => o.LocalScale = value;

    static Vector3 ReadAngles(SceneObject o) => o.LocalAngles;

    static void WriteAngles(SceneObject o, Vector3 value) => o.LocalAngles = value;

    static Tween Make<T>(
        SceneObject target,
        T to,
        float seconds,
        Func<SceneObject, T> read,
        Action<SceneObject, T> write,
        Func<T, T, float, T> mix
    ) => Tweens.Add(new ValueTween<SceneObject, T>(target, to, seconds, read, write, mix));

    static Tween OnAxis(
        SceneObject target,
        int axis,
        float to,
        float seconds,
        Func<SceneObject, Vector3> read,
        Action<SceneObject, Vector3> write
    ) => Make(target, to, seconds, o => read(o)[axis], (o, value) => write(o, read(o).WithElement(axis, value)), float.Lerp);

    // Not the ready-made Lerp functions: some eases go beyond the end.
    static Vector2 Mix(Vector2 from, Vector2 to, float part) => from + ((to - from) * part);

    static Vector3 Mix(Vector3 from, Vector3 to, float part) => from + ((to - from) * part);

    static Vector3 Turn(Vector3 from, Vector3 to, float part) =>
        part >= 1 ? to : from + (new Vector3(Shorter(to.X - from.X), Shorter(to.Y - from.Y), Shorter(to.Z - from.Z)) * part);

    static float Shorter(float degrees) => MathF.IEEERemainder(degrees, 360);
}
