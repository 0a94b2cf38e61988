/*
 * Writes a mesh into the draw list part by part, with corners moved to world coordinates. Draw
 * picks each part's material, and DrawPart finds the texture and fills the vertices.
 */
using System.Numerics;

namespace Veltrane.Engine;

/// <summary>A flat mesh in the world, covered with the main texture of its material.</summary>
public class MeshRenderer : Drawable
{
    public Mesh? Mesh { get; set; }

    /// <summary>For the mesh's second part and on; parts without one take <see cref="Drawable.Material"/>.</summary>
    public List<Material?> MoreMaterials { get; set; } = [];

    public override Bounds WorldBounds => Mesh is { } mesh ? mesh.Bounds.Transform(Object.WorldMatrix) : Bounds.Empty;

    public override void Draw(DrawList list, in Color tint)
    {
        if (Mesh is not { } mesh)
        {
            return;
        }

        for (var part = 0; part < mesh.Parts.Length; part++)
        {
            // Part 1 takes MoreMaterials[0]; an entry that is null or missing gives way to
            // Material, which part 0 takes in any case.
            var material = part > 0 && part <= MoreMaterials.Count ? MoreMaterials[part - 1] ?? Material : Material;
            DrawPart(list, mesh, mesh.Parts[part], material, Color * tint);
        }
    }

    void DrawPart(DrawList list, Mesh mesh, ushort[] triangles, Material? material, Color color)
    {
        var matrix = Object.WorldMatrix;
        var texture = Properties?.GetTexture(Engine.Material.TextureProperty) ?? material?.MainTexture ?? Texture.White;
        // All corners are added again for each part, because its triangles index into the whole
        // mesh.
        var corners = list.AddMesh(mesh.Corners.Length, triangles, texture, material);
        var even = color.ToPremultiplied();
        for (var i = 0; i < corners.Length; i++)
        {
            // Colors and Uvs are read by corner index, so both need an entry for each corner.
            var own = mesh.Colors is { } colors ? (colors[i] * color).ToPremultiplied() : even;
            corners[i] = new Vertex(Vector3.Transform(mesh.Corners[i], matrix), mesh.Uvs[i], own);
        }
    }
}
