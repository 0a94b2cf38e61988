using System.Collections.Concurrent;
using System.Globalization;
using System.Numerics;

namespace Veltrane.Engine;

/// <summary>
/// How pixels are coloured: GLSL 330 with a function <c>vec4 shade()</c> that returns the premultiplied colour. Its typed properties
/// stand in comment lines at the head, "// property range _Percent 1", and become uniforms. A line "// plain without NAME" says that it
/// draws as the plain one does while that property is 0: what it draws then shares draw calls with everything else.
/// </summary>
public sealed class Shader : IAsset
{
    public const string Plain = "plain";

    const string Prefix = "shaders/";
    const string PropertyMark = "// property ";
    const string PlainMark = "// plain without ";

    /// <summary>Every card has 16 texture units, and masks take theirs from the same.</summary>
    const int MostTextures = 16 - ClipAreas.MostAreas;

    static readonly ConcurrentDictionary<string, Shader> Known = ReadOwn();

    static readonly Dictionary<string, PropertyValue> Globals = [];

    readonly Dictionary<string, ShaderProperty> byName;

    Shader(string name, string source)
    {
        (Name, Source) = (name, source);
        Properties = [.. ReadProperties(name, source)];
        byName = Properties.ToDictionary(static property => property.Name);
        Switch = Properties.FirstOrDefault(property => source.Split('\n').Any(line => line.TrimEnd() == PlainMark + property.Name));
    }

    /// <summary>The engine's own and those that content brought, by name.</summary>
    public static IEnumerable<Shader> All => Known.Values;

    public string Name { get; }

    public string Source { get; }

    public IReadOnlyList<ShaderProperty> Properties { get; }

    /// <summary>The property without which this is the plain shader, if there is one.</summary>
    internal ShaderProperty? Switch { get; }

    public static bool Exists(string name) => Known.ContainsKey(name);

    /// <summary>An unknown name gives the plain one and is reported once.</summary>
    public static Shader Find(string name)
    {
        if (Known.TryGetValue(name, out var found))
        {
            return found;
        }

        LogOnce.Error($"Unknown shader '{name}'");
        return Known[Plain];
    }

    /// <summary>Takes a shader from content. One with a known name replaces it for materials made from now on.</summary>
    public static Shader Add(string name, string source) => Known[name] = new Shader(name, source);

    /// <summary>A value for every shader that has the property and a material that does not set it.</summary>
    public static void SetGlobal(string property, float value) => Globals[property] = new PropertyValue(new Vector4(value, 0, 0, 0));

    public static float GetGlobal(string property) => Globals.GetValueOrDefault(property).Vector.X;

    internal static bool TryGetGlobal(string property, out PropertyValue value) => Globals.TryGetValue(property, out value);

    public PropertyType? TypeOf(string property) => byName.TryGetValue(property, out var found) ? found.Type : null;

    public PropertyValue DefaultOf(string property) => byName.TryGetValue(property, out var found) ? found.Default : default;

    static ConcurrentDictionary<string, Shader> ReadOwn()
    {
        var found = new ConcurrentDictionary<string, Shader>();
        var assembly = typeof(Shader).Assembly;
        foreach (
            var resource in assembly.GetManifestResourceNames().Where(static name => name.StartsWith(Prefix, StringComparison.Ordinal))
        )
        {
            using var reader = new StreamReader(assembly.GetManifestResourceStream(resource)!);
            var name = Path.GetFileNameWithoutExtension(resource[Prefix.Length..]);
            found[name] = new Shader(name, reader.ReadToEnd());
        }

        return found;
    }

    static IEnumerable<ShaderProperty> ReadProperties(string shader, string source)
    {
        var textures = 0;
        foreach (var line in source.Split('\n').Where(static line => line.StartsWith(PropertyMark, StringComparison.Ordinal)))
        {
            var words = line[PropertyMark.Length..].Split(' ', StringSplitOptions.RemoveEmptyEntries | StringSplitOptions.TrimEntries);
            if (words.Length < 2 || !Enum.TryParse<PropertyType>(words[0], ignoreCase: true, out var type))
            {
                LogOnce.Error($"Shader '{shader}': cannot read '{line.Trim()}'");
                continue;
            }

            if (type == PropertyType.Texture && ++textures == MostTextures + 1)
            {
                LogOnce.Error($"Shader '{shader}': more than {MostTextures} textures");
            }

            yield return new ShaderProperty(
                words[1],
                type,
                new PropertyValue(ReadVector(words.AsSpan(2)), type == PropertyType.Texture ? Texture.White : null)
            );
        }
    }

    static Vector4 ReadVector(ReadOnlySpan<string> words)
    {
        var vector = Vector4.Zero;
        for (var i = 0; i < Math.Min(words.Length, 4); i++)
        {
            vector[i] = float.TryParse(words[i], CultureInfo.InvariantCulture, out var value) ? value : 0;
        }

        return vector;
    }
}
