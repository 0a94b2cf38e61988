/*
 * Holds the values for one shader and checks each against the property types that shader declares.
 * The setters here go through Accepts before they store anything, so a refused value leaves the
 * former one in place and logs a warning. Reading falls back to the shader's default where nothing
 * was set. Blend is kept beside the property values and is not checked.
 */
using System.Numerics;

namespace Veltrane.Engine;

/// <summary>A shader by name with its values. Null stands for the plain one: texture times colour.</summary>
public sealed class Material(string shader, string name = "") : PropertySet, IAsset
{
    public const string ColorProperty = "_Color";
    public const string TextureProperty = "_MainTex";

    public string Name { get; } = name;

    public Shader Shader { get; } = Shader.Find(shader);

    public BlendMode Blend { get; set; }

    /// <summary>What meshes are covered with; pictures and figures bring their own.</summary>
    public Texture? MainTexture
    {
        get => GetTexture(TextureProperty);
        // Goes through the same check as other textures: with a shader that lacks this property,
        // nothing is stored.
        set => Set(TextureProperty, value);
    }

    public Color Color
    {
        get => GetColor(ColorProperty);
        set => Set(ColorProperty, value);
    }

    public bool Has(string property) => Shader.TypeOf(property) is not null;

    public override void Set(string property, float value)
    {
        if (Accepts(property, PropertyType.Float, PropertyType.Range))
        {
            base.Set(property, value);
        }
    }

    public override void Set(string property, Vector4 value)
    {
        // Colours and vectors stand in for each other, as both are four numbers; the overload for
        // Color accepts the same two types.
        if (Accepts(property, PropertyType.Vector, PropertyType.Color))
        {
            base.Set(property, value);
        }
    }

    public override void Set(string property, Color value)
    {
        if (Accepts(property, PropertyType.Color, PropertyType.Vector))
        {
            base.Set(property, value);
        }
    }

    public override void Set(string property, Texture? value)
    {
        if (Accepts(property, PropertyType.Texture, PropertyType.Texture))
        {
            base.Set(property, value);
        }
    }

    public void SetKeyword(string keyword, bool on)
    {
        if (Accepts(keyword, PropertyType.Keyword, PropertyType.Keyword))
        {
            // Kept as a number, 1 or 0, which IsOn compares with 0.5. The base setter is called
            // directly, because the override for floats would refuse a property of type Keyword.
            base.Set(keyword, on ? 1f : 0f);
        }
    }

    public bool IsOn(string keyword) => GetFloat(keyword) > 0.5f;

    public Material Copy()
    {
        // Blend is handed over here, as it is a member of its own and not one of the property
        // values.
        var copy = new Material(Shader.Name, Name) { Blend = Blend };
        copy.CopyFrom(this);
        return copy;
    }

    /// <summary>Makes a copy like its original again.</summary>
    public void TakeValuesOf(Material original)
    {
        // Emptied first, or values that were set on the copy alone could outlast the reset.
        Clear();
        CopyFrom(original);
    }

    /// <summary>A material that was given no value shows the shader's own.</summary>
    protected override PropertyValue Get(string property) => TryGet(property, out var value) ? value : Shader.DefaultOf(property);

    bool Accepts(string property, PropertyType type, PropertyType alike)
    {
        // For an unknown property the type is null, which equals neither argument, so it is
        // refused like a wrong type.
        var own = Shader.TypeOf(property);
        if (own == type || own == alike)
        {
            return true;
        }

        LogOnce.Warning($"Material '{Name}': shader '{Shader.Name}' has no property '{property}' of type {type}");
        return false;
    }
}
