using System.Numerics;
using System.Runtime.InteropServices;

namespace Veltrane.Engine;

/// <summary>A run of triangles with one texture, material and clip.</summary>
public struct DrawCommand
{
    public Texture Texture;
    public Material? Material;
    public PropertyBlock? Properties;
    public int Clip;
    public int FirstIndex;
    public int IndexCount;
    public int FirstVertex;
    public int VertexCount;
}

/// <summary>
/// What one camera sees, in drawing order. Whoever draws writes its corners into the span it asks for; neighbours with the same
/// texture, material and clip end up in one command. The arrays are kept from frame to frame.
/// </summary>
public sealed class DrawList
{
    static readonly ushort[] QuadCorners = [0, 1, 2, 0, 2, 3];

    readonly List<DrawCommand> commands = [];
    readonly List<Clip> clips = [];
    readonly Stack<int> openClips = new();
    Vertex[] vertices = new Vertex[4096];
    int[] indices = new int[8192];
    int clip = -1;

    /// <summary>Values of one renderer that go before its material's, until changed.</summary>
    public PropertyBlock? Properties { get; set; }

    /// <summary>Pixels of the target for one world unit, where the camera looks straight on. Texts are drawn for this size.</summary>
    public float PixelsPerUnit { get; set; } = 1;

    /// <summary>The world position of any corner between pixels: texts keep to this grid, so that they stay sharp.</summary>
    public Vector2 PixelOrigin { get; set; }

    public int VertexCount { get; private set; }

    public int IndexCount { get; private set; }

    public ReadOnlySpan<Vertex> Vertices => vertices.AsSpan(0, VertexCount);

    public ReadOnlySpan<int> Indices => indices.AsSpan(0, IndexCount);

    public ReadOnlySpan<DrawCommand> Commands => CollectionsMarshal.AsSpan(commands);

    public ReadOnlySpan<Clip> Clips => CollectionsMarshal.AsSpan(clips);

    public void Clear()
    {
        (VertexCount, IndexCount, clip, Properties) = (0, 0, -1, null);
        commands.Clear();
        clips.Clear();
        openClips.Clear();
    }

    /// <summary>Room for quads: four corners each, going around.</summary>
    public Span<Vertex> AddQuads(int count, Texture texture, Material? material = null)
    {
        var first = VertexCount;
        var corners = Reserve(count * 4, count * 6, texture, material);
        var at = IndexCount - (count * 6);
        for (var quad = 0; quad < count; quad++)
        {
            foreach (var corner in QuadCorners)
            {
                indices[at++] = first + (quad * 4) + corner;
            }
        }

        return corners;
    }

    /// <summary>Room for the corners of a mesh whose triangles are given by indices counted from its own first corner.</summary>
    public Span<Vertex> AddMesh(int vertexCount, ReadOnlySpan<ushort> triangles, Texture texture, Material? material = null)
    {
        var first = VertexCount;
        var corners = Reserve(vertexCount, triangles.Length, texture, material);
        var at = IndexCount - triangles.Length;
        foreach (var index in triangles)
        {
            indices[at++] = first + index;
        }

        return corners;
    }

    /// <summary>Until the matching <see cref="PopClip"/> only what lies in this area, too, is drawn.</summary>
    public void PushClip(in Clip area)
    {
        openClips.Push(clip);
        clips.Add(area with { Outer = clip });
        clip = clips.Count - 1;
    }

    public void PopClip() => clip = openClips.Pop();

    Span<Vertex> Reserve(int vertexCount, int indexCount, Texture texture, Material? material)
    {
        Grow(ref vertices, VertexCount + vertexCount);
        Grow(ref indices, IndexCount + indexCount);
        var last = CollectionsMarshal.AsSpan(commands);
        if (
            last.Length > 0
            && last[^1] is var previous
            && ReferenceEquals(previous.Texture, texture)
            && ReferenceEquals(previous.Material, material)
            && previous.Clip == clip
            && ReferenceEquals(previous.Properties, Properties)
        )
        {
            last[^1].IndexCount += indexCount;
            last[^1].VertexCount += vertexCount;
        }
        else
        {
            commands.Add(
                new DrawCommand
                {
                    Texture = texture,
                    Material = material,
                    Properties = Properties,
                    Clip = clip,
                    FirstIndex = IndexCount,
                    IndexCount = indexCount,
                    FirstVertex = VertexCount,
                    VertexCount = vertexCount,
                }
            );
        }

        var span = vertices.AsSpan(VertexCount, vertexCount);
        VertexCount += vertexCount;
        IndexCount += indexCount;
        return span;
    }

    static void Grow<T>(ref T[] array, int needed)
    {
        if (array.Length < needed)
        {
            Array.Resize(ref array, Math.Max(needed, array.Length * 2));
        }
    }
}
