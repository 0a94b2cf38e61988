using System.Text;

namespace Veltrane.Engine.Tests;

public sealed class MaterialReaderTests
{
    [Fact]
    public void Attributes_are_the_values_of_the_shaders_properties()
    {
        var shader = Shader.Add(
            "reader-test",
            "// property float _Amount 1\n// property color _Tint 1 1 1 1\nvec4 shade() { return vec4(1); }"
        );
        var file = Encoding.UTF8.GetBytes($"""<Material shader="{shader.Name}" blend="Add" _Amount="0.5" _Tint="#FF0000"/>""");

        var material = (Material)AssetReaders.Read(new AssetFile("b", "M", "M.xml", file), "<Material>", typeof(Material))!;

        Assert.Equal((shader, BlendMode.Add, 0.5f), (material.Shader, material.Blend, material.GetFloat("_Amount")));
        Assert.Equal(new Color(1, 0, 0), material.GetColor("_Tint"));
    }
}
