/*
 * Resolves a "Class.Field" name to a member of a component class and converts its values to and
 * from AnimatedValue. Find looks a name up and caches the answer; Bind then ties the member to the
 * component of one object. ShapeOf decides which types are accepted, and ToValue and ToObject must
 * handle each of them.
 */
using System.Collections.Concurrent;
using System.Numerics;

namespace Veltrane.Engine;

/// <summary>A field or settable property of a component class, named as "Class.Field", whose values can be written as numbers.</summary>
sealed class AnimatedField(Type component, LayoutMember member, AnimatedShape shape)
{
    /// <summary>
    /// Failed lookups are kept as null, so a name that was not found once stays unknown.
    /// </summary>
    static readonly ConcurrentDictionary<string, AnimatedField?> Known = new();

    public AnimatedShape Shape { get; } = shape;

    public static AnimatedField? Find(string property) =>
        Known.GetOrAdd(
            property,
            static property =>
            {
                // Splits at the first dot: "Image.FillAmount" gives the class "Image" and the
                // member "FillAmount". A name without a dot is refused.
                var dot = property.IndexOf('.', StringComparison.Ordinal);
                if (dot < 0 || ComponentTypes.Find(property[..dot]) is not { } type)
                {
                    return null;
                }

                var schema = ClassSchema.Of(type);
                // A member that exists but has a type without a shape counts as not found.
                return schema.IndexOf(property[(dot + 1)..]) is >= 0 and var place && ShapeOf(schema[place].Type) is { } shape
                    ? new AnimatedField(type, schema[place], shape)
                    : null;
            }
        );

    public AnimatedProperty? Bind(SceneObject target)
    {
        if (target.GetComponent(component) is not { } found)
        {
            return null;
        }

        // The boxed value is kept: an animation that rests makes no garbage.
        AnimatedValue last = default;
        // Shared by the calls of one binding's write function. It starts as null, so the first
        // write converts its value even if that equals the default.
        object? boxed = null;
        return new AnimatedProperty(
            found,
            () => ToValue(member.Get(found)),
            value =>
            {
                boxed = boxed is not null && last == value ? boxed : ToObject(value, member.Type);
                last = value;
                // Set even when the value is unchanged, so a change made elsewhere in between is
                // overwritten.
                member.Set(found, boxed);
            }
        );
    }

    static AnimatedShape? ShapeOf(Type type) =>
        type == typeof(float) || type == typeof(int) ? AnimatedShape.Number
        : type == typeof(bool) ? AnimatedShape.Flag
        : type == typeof(Vector2) ? AnimatedShape.Pair
        : type == typeof(Vector3) || type == typeof(Vector4) ? AnimatedShape.Vector
        : type == typeof(Color) ? AnimatedShape.Color
        : null;

    /// <summary>
    /// Fills the numbers from X onwards and leaves the rest at zero; a flag becomes 1 or 0. Null
    /// and unlisted types give the default value.
    /// </summary>
    static AnimatedValue ToValue(object? value) =>
        value switch
        {
            float number => new AnimatedValue(number),
            int number => new AnimatedValue(number),
            bool flag => new AnimatedValue(flag ? 1 : 0),
            Vector2 pair => new AnimatedValue(new Vector4(pair, 0, 0)),
            Vector3 three => new AnimatedValue(new Vector4(three, 0)),
            Vector4 four => new AnimatedValue(four),
            Color color => new AnimatedValue(color),
            _ => default,
        };

    /// <summary>
    /// Whole numbers are rounded, with halves going to the even neighbour: 2.5 becomes 2 and 3.5
    /// becomes 4. The last branch takes every type not named, which after ShapeOf can only be
    /// Color.
    /// </summary>
    static object ToObject(in AnimatedValue value, Type type) =>
        type == typeof(float) ? value.X
        : type == typeof(int) ? (int)MathF.Round(value.X)
        : type == typeof(bool) ? value.IsOn
        : type == typeof(Vector2) ? new Vector2(value.Numbers.X, value.Numbers.Y)
        : type == typeof(Vector3) ? new Vector3(value.Numbers.X, value.Numbers.Y, value.Numbers.Z)
        : type == typeof(Vector4) ? value.Numbers
        : value.Color;
}
