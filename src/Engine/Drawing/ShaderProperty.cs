namespace Veltrane.Engine;

/// <summary>A value that a shader takes, with what it is where nobody set it.</summary>
public sealed record ShaderProperty(string Name, PropertyType Type, PropertyValue Default)
{
    /// <summary>The renderer's own value, else the material's, else the global one, else the default.</summary>
    internal PropertyValue ValueFor(Material? material, PropertyBlock? own)
    {
        // The colour of a property block is already in the vertices.
        if (own is not null && Name != Material.ColorProperty && own.TryGet(Name, out var value))
        {
            return value;
        }

        return material is not null && material.TryGet(Name, out value) ? value
            : Shader.TryGetGlobal(Name, out value) ? value
            : Default;
    }
}
