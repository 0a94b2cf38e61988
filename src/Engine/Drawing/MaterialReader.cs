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
        var material = file.Root is { } root ? Read(root, asset.Name) : null;
        file.LogMistakes();
        return material;
    }

    static Material Read(MarkupElement root, string name)
    {
        var shader = root.Get("shader", Shader.Plain);
        var at = shader.IndexOf('@', StringComparison.Ordinal);
        if (at >= 0)
        {
            AssetSource.Check(shader[..at], shader[(at + 1)..], typeof(Shader), root.File, root.Line);
            shader = AssetSource.Load<Shader>(shader[..at], shader[(at + 1)..])?.Name ?? Shader.Plain;
        }
        else if (!Shader.Exists(shader))
        {
            root.Report($"There is no shader {shader}");
            shader = Shader.Plain;
        }

        var material = new Material(shader, name) { Blend = root.Get("blend", BlendMode.Normal) };
        foreach (var property in material.Shader.Properties)
        {
            if (root.Has(property.Name))
            {
                Set(material, property, root);
            }
        }

        root.ReportUnread();
        return material;
    }

    static void Set(Material material, ShaderProperty property, MarkupElement root)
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
            case PropertyType.Texture when root.Get(property.Name, "").Split('@') is [var bundle, var asset]:
                AssetSource.Check(bundle, asset, typeof(Texture), root.File, root.Line);
                material.Set(property.Name, AssetSource.Load<Texture>(bundle, asset));
                break;
            case PropertyType.Texture:
                root.Report($"{property.Name} is a picture such as BUNDLE@ASSET");
                break;
            default:
                material.Set(property.Name, root.Get(property.Name, 0f));
                break;
        }
    }
}
