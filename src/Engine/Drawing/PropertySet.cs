/*
 * Keeps shader values in one dictionary, each as a vector with an optional texture, whatever type
 * it was set as. The setters here end in Put, which replaces the whole entry. The typed getters go
 * through the overridable Get, while TryGet and Values show only what this set itself stores.
 */
using System.Numerics;

namespace Veltrane.Engine;

/// <summary>Shader values by name. Reading one that is not set gives zero or null.</summary>
public abstract class PropertySet
{
    readonly Dictionary<string, PropertyValue> values = [];

    public IReadOnlyDictionary<string, PropertyValue> Values => values;

    public virtual void Set(string property, float value) => Put(property, new PropertyValue(new Vector4(value, 0, 0, 0)));

    public virtual void Set(string property, Vector4 value) => Put(property, new PropertyValue(value));

    public virtual void Set(string property, Color value) => Put(property, new PropertyValue(value.ToVector()));

    /// <summary>
    /// Null still makes an entry: TryGet then succeeds, so ShaderProperty.ValueFor stops at it and
    /// never reaches the global value or the default.
    /// </summary>
    public virtual void Set(string property, Texture? value) => Put(property, new PropertyValue(default, value));

    public float GetFloat(string property) => Get(property).Vector.X;

    public Vector4 GetVector(string property) => Get(property).Vector;

    public Color GetColor(string property)
    {
        var value = Get(property).Vector;
        return new Color(value.X, value.Y, value.Z, value.W);
    }

    public Texture? GetTexture(string property) => Get(property).Texture;

    public bool TryGet(string property, out PropertyValue value) => values.TryGetValue(property, out value);

    public void Clear() => values.Clear();

    protected virtual PropertyValue Get(string property) => values.GetValueOrDefault(property);

    /// <summary>
    /// Merges: the other set wins where both have a name, and names found only here stay.
    /// </summary>
    protected void CopyFrom(PropertySet other)
    {
        foreach (var (property, value) in other.values)
        {
            values[property] = value;
        }
    }

    void Put(string property, PropertyValue value) => values[property] = value;
}
