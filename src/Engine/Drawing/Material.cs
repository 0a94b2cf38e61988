using System.Numerics;

namespace Veltrane.Engine;

public enum BlendMode
{
    Normal,
    Add,
    Multiply,
}

/// <summary>A shader by name with its values. Null stands for the plain one: texture times colour.</summary>
public sealed class Material(string shader, string name = "") : IAsset
{
    readonly Dictionary<string, object> values = [];

    public string Name { get; } = name;

    public string Shader { get; } = shader;

    public BlendMode Blend { get; init; }

    public IReadOnlyDictionary<string, object> Values => values;

    /// <summary>Grows with every change of a value.</summary>
    public int Version { get; private set; }

    public void Set(string property, float value) => Put(property, value);

    public void Set(string property, Vector4 value) => Put(property, value);

    public void Set(string property, Color value) => Put(property, value.ToVector());

    public void Set(string property, Texture value) => Put(property, value);

    public void SetKeyword(string keyword, bool on) => Put(keyword, on ? 1f : 0f);

    public Material Copy()
    {
        var copy = new Material(Shader, Name) { Blend = Blend };
        foreach (var (property, value) in values)
        {
            copy.values[property] = value;
        }

        return copy;
    }

    void Put(string property, object value)
    {
        values[property] = value;
        Version++;
    }
}
