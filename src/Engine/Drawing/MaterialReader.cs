/*
 * Builds a material from the root element of a markup file. The shader is settled first, because
 * its list of properties decides which attributes are looked for and how each is parsed. A shader
 * that cannot be found is replaced by the plain one, so a file with a root still yields a
 * material; without a root the result is null.
 */
using System.Numerics;

namespace Veltrane.Engine;

/// <summary>
/// <c>&lt;Material shader="glitch" blend="Add" _Amount="0.5" _Color="#FFB224"/&gt;</c>: the shader's own properties are attributes. A
/// shader of the content is named as "BUNDLE@NAME".
/// </summary>
static class MaterialReader
{
    public static Material? Read(AssetFile asset)
    {
        var file = MarkupFile.Parse(asset.Place, asset.Data);
        var material = file.Root is { } root ? Read(root, asset) : null;
        // Comes after reading, so that mistakes reported on the way are logged as well.
        file.LogMistakes();
        return material;
    }

    static Material Read(MarkupElement root, AssetFile asset)
    {
        var shader = root.Get("shader", Shader.Plain);
        if (shader.Contains('@', StringComparison.Ordinal))
        {
            shader = AssetSource.LoadNamed<Shader>(shader, asset.Bundle, root.File, root.Line)?.Name ?? Shader.Plain;
        }
        else if (!Shader.Exists(shader))
        {
            root.Report($"There is no shader {shader}");
            shader = Shader.Plain;
        }

        var material = new Material(shader, asset.Name) { Blend = root.Get("blend", BlendMode.Normal) };
        foreach (var property in material.Shader.Properties)
        {
            // Absent attributes are skipped rather than set to a fallback, which leaves the
            // shader's own default in force.
            if (root.Has(property.Name))
            {
                Set(material, property, root, asset.Bundle);
            }
        }

        // Must follow the reads above, or attributes still to be read would count as unread.
        root.ReportUnread();
        return material;
    }

    static void Set(Material material, ShaderProperty property, MarkupElement root, string bundle)
    {
        switch (property.Type)
        {
            case PropertyType.Keyword:
                material.SetKeyword(property.Name, root.Get(property.Name, false));
                break;
            case PropertyType.Color:
                material.Set(property.Name, root.Get(property.Name, Color.White));
                break;
            case PropertyType.Vector:
                material.Set(property.Name, root.Get(property.Name, Vector4.Zero));
                break;
            case PropertyType.Texture:
                material.Set(property.Name, AssetSource.LoadNamed<Texture>(root.Get(property.Name, ""), bundle, root.File, root.Line));
                break;
            // Plain numbers end up here, Float and Range: _Amount="0.5" is stored as 0.5.
            default:
                material.Set(property.Name, root.Get(property.Name, 0f));
                break;
        }
    }
}
