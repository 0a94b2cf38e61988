/*
 * Turns a property name into the shape of its values and into a read and a write function for one
 * object. ShapeOf and Bind try the same sources in the same order: the table of short names, the
 * material prefix, then AnimatedField. That order must stay equal in both, or a value could be
 * parsed in one shape and written to something else. Place makes entries that work on the object
 * itself, On those that need a component; alpha, sprite and material have binders of their own.
 */
using System.Numerics;

namespace Veltrane.Engine;

/// <summary>
/// What the keys of an animator can move, by the names its files use: the short ones listed here, any field of a component as
/// "Image.FillAmount", and a value of a drawable's material as "Material._Color".
/// </summary>
static class AnimatedProperties
{
    /// <summary>
    /// Matched by exact case and tested before AnimatedField, so a name that starts this way is not
    /// looked up as a class. "Material._Color" leaves "_Color" as the material's property.
    /// </summary>
    const string MaterialPrefix = "Material.";

    /// <summary>
    /// Entries for one axis carry their number in X, whichever axis they move, and keep the others:
    /// writing 5 to "y" at (10, 20) gives (10, 5). So "x" and "y" can be moved side by side, while
    /// "pos" writes both. "scale" leaves the depth as it is.
    /// </summary>
    static readonly Dictionary<string, (AnimatedShape Shape, Func<SceneObject, AnimatedProperty?> Bind)> Known = new()
    {
        ["active"] = Place(
            AnimatedShape.Flag,
            static at => new AnimatedValue(at.ActiveSelf ? 1 : 0),
            static (at, value) => at.SetActive(value.IsOn)
        ),
        ["pos"] = Place(
            AnimatedShape.Vector,
            static at => Pair(at.AnchoredPosition),
            static (at, value) => at.AnchoredPosition = Pair(value)
        ),
        ["x"] = Place(
            AnimatedShape.Number,
            static at => new(at.AnchoredPosition.X),
            static (at, value) => at.AnchoredPosition = at.AnchoredPosition with { X = value.X }
        ),
        ["y"] = Place(
            AnimatedShape.Number,
            static at => new(at.AnchoredPosition.Y),
            static (at, value) => at.AnchoredPosition = at.AnchoredPosition with { Y = value.X }
        ),
        ["z"] = Place(
            AnimatedShape.Number,
            static at => new(at.LocalPosition.Z),
            static (at, value) => at.LocalPosition = at.LocalPosition with { Z = value.X }
        ),
        ["angle"] = Place(
            AnimatedShape.Number,
            static at => new(at.LocalAngles.Z),
            static (at, value) => at.LocalAngles = at.LocalAngles with { Z = value.X }
        ),
        ["angles"] = Place(AnimatedShape.Vector, static at => Three(at.LocalAngles), static (at, value) => at.LocalAngles = Three(value)),
        ["scale"] = Place(
            AnimatedShape.Pair,
            static at => Three(at.LocalScale),
            static (at, value) => at.LocalScale = at.LocalScale with { X = value.X, Y = value.Numbers.Y }
        ),
        ["size"] = Place(AnimatedShape.Pair, static at => Pair(at.SizeDelta), static (at, value) => at.SizeDelta = Pair(value)),
        ["width"] = Place(
            AnimatedShape.Number,
            static at => new(at.SizeDelta.X),
            static (at, value) => at.SizeDelta = at.SizeDelta with { X = value.X }
        ),
        ["height"] = Place(
            AnimatedShape.Number,
            static at => new(at.SizeDelta.Y),
            static (at, value) => at.SizeDelta = at.SizeDelta with { Y = value.X }
        ),
        ["alpha"] = (AnimatedShape.Number, BindAlpha),
        ["color"] = On<Drawable>(AnimatedShape.Color, static drawn => new(drawn.Color), static (drawn, value) => drawn.Color = value.Color),
        ["fill"] = On<Image>(
            AnimatedShape.Number,
            static image => new(image.FillAmount),
            static (image, value) => image.FillAmount = value.X
        ),
        ["sprite"] = (AnimatedShape.Sprite, BindSprite),
    };

    /// <summary>
    /// Lists the short names alone; material values and component fields are also accepted but do
    /// not appear.
    /// </summary>
    public static string Names => string.Join(", ", Known.Keys);

    /// <summary>How the property's values are written; null where there is none of that name.</summary>
    public static AnimatedShape? ShapeOf(string property) =>
        Known.TryGetValue(property, out var known) ? known.Shape
        : property.StartsWith(MaterialPrefix, StringComparison.Ordinal) ? AnimatedShape.Vector
        : AnimatedField.Find(property)?.Shape;

    /// <summary>Null where the object has nothing of that kind.</summary>
    public static AnimatedProperty? Bind(SceneObject target, string property) =>
        Known.TryGetValue(property, out var known) ? known.Bind(target)
        : property.StartsWith(MaterialPrefix, StringComparison.Ordinal) ? BindMaterial(target, property[MaterialPrefix.Length..])
        : AnimatedField.Find(property)?.Bind(target);

    /// <summary>
    /// Binding such an entry does not give null, because the object itself is all it needs. Each
    /// read asks the object again, so changes made elsewhere are seen.
    /// </summary>
    static (AnimatedShape Shape, Func<SceneObject, AnimatedProperty?> Bind) Place(
        AnimatedShape shape,
        Func<SceneObject, AnimatedValue> read,
        Action<SceneObject, AnimatedValue> write
    ) => (shape, target => new AnimatedProperty(target, () => read(target), value => write(target, value)));

    /// <summary>
    /// The component is looked up once, when the property is bound, and both functions keep to that
    /// one. A component added later needs a new binding.
    /// </summary>
    static (AnimatedShape Shape, Func<SceneObject, AnimatedProperty?> Bind) On<T>(
        AnimatedShape shape,
        Func<T, AnimatedValue> read,
        Action<T, AnimatedValue> write
    )
        where T : Component =>
        (
            shape,
            target =>
                target.GetComponent<T>() is { } found ? new AnimatedProperty(found, () => read(found), value => write(found, value)) : null
        );

    /// <summary>Fades the object with all that stands on and below it.</summary>
    static AnimatedProperty BindAlpha(SceneObject target)
    {
        // Binding alone already adds the group where there is none, before any value is written,
        // so this binder has no null result.
        var group = target.GetComponent<OpacityGroup>() ?? target.AddComponent<OpacityGroup>();
        return new AnimatedProperty(group, () => new AnimatedValue(group.Alpha), value => group.Alpha = value.X);
    }

    static AnimatedProperty? BindSprite(SceneObject target)
    {
        // An Image is preferred; the SpriteRenderer is used only on an object without one.
        if (target.GetComponent<Image>() is { } image)
        {
            // The sprite travels in Thing and the numbers stay at their default. Writing a value
            // whose Thing is no sprite clears the picture.
            return new AnimatedProperty(
                image,
                () => new AnimatedValue(default, image.Sprite),
                value => image.Sprite = value.Thing as Sprite
            );
        }

        return target.GetComponent<SpriteRenderer>() is { } drawn
            ? new AnimatedProperty(drawn, () => new AnimatedValue(default, drawn.Sprite), value => drawn.Sprite = value.Thing as Sprite)
            : null;
    }

    /// <summary>Values of the one drawable alone: its material may be shared.</summary>
    static AnimatedProperty? BindMaterial(SceneObject target, string property)
    {
        // Without a drawable there is nothing to hold the values, so the property does not bind.
        if (target.GetComponent<Drawable>() is not { } drawn)
        {
            return null;
        }

        // Reads the drawable's own value first, then the material's, and all ones where there is
        // no material. The block is created by the first write, so binding and reading leave the
        // drawable as it was. After (1, 0, 0, 1) is written to "_Color", the next read gives that,
        // while the material keeps its value.
        return new AnimatedProperty(
            drawn,
            () =>
                new AnimatedValue(
                    drawn.Properties is { } own && own.TryGet(property, out _)
                        ? own.GetVector(property)
                        : drawn.Material?.GetVector(property) ?? Vector4.One
                ),
            value => (drawn.Properties ??= new PropertyBlock()).Set(property, value.Numbers)
        );
    }

    /// <summary>
    /// The unused last two numbers are zero, so equal pairs give equal values.
    /// </summary>
    static AnimatedValue Pair(Vector2 value) => new(new Vector4(value, 0, 0));

    static Vector2 Pair(in AnimatedValue value) => new(value.Numbers.X, value.Numbers.Y);

    /// <summary>
    /// Also used to read "scale", where the third number is carried along but ignored on writing.
    /// </summary>
    static AnimatedValue Three(Vector3 value) => new(new Vector4(value, 0));

    /// <summary>
    /// Drops the fourth number, which Three sets to zero on the way in.
    /// </summary>
    static Vector3 Three(in AnimatedValue value) => new(value.Numbers.X, value.Numbers.Y, value.Numbers.Z);
}
