using System.Numerics;
using System.Runtime.InteropServices;

namespace Veltrane.Engine;

sealed unsafe partial class GlGraphics
{
    const int TextureUnits = 16;

    Vertex[] staged = new Vertex[4096];
    Matrix4x4 matrix;
    int firstIndex;
    int indexCount;
    Batch batch;
    GlProgram? program;

    public void Draw(DrawList list, in Matrix4x4 worldToClip)
    {
        if (list.IndexCount == 0)
        {
            return;
        }

        matrix = worldToClip;
        if (target is not null)
        {
            // Column 2 makes y: turned over here, every texture is the right way up everywhere else.
            (matrix.M12, matrix.M22, matrix.M32, matrix.M42) = (-matrix.M12, -matrix.M22, -matrix.M32, -matrix.M42);
        }

        clips.Resolve(list.Clips, matrix, view);
        Stage(list);
        Upload(list);
        program = null;
        indexCount = 0;
        foreach (ref readonly var command in list.Commands)
        {
            var next = BatchOf(command);
            if (indexCount > 0 && next != batch)
            {
                Flush(list);
            }

            if (indexCount == 0)
            {
                (batch, firstIndex) = (next, command.FirstIndex);
            }

            indexCount += command.IndexCount;
        }

        Flush(list);
    }

    /// <summary>Colour and additive blending of plain materials go into the corners, so that they share a batch with all others.</summary>
    void Stage(DrawList list)
    {
        if (staged.Length < list.VertexCount)
        {
            staged = new Vertex[Math.Max(list.VertexCount, staged.Length * 2)];
        }

        list.Vertices.CopyTo(staged);
        foreach (ref readonly var command in list.Commands)
        {
            if (command.Material is { } material && IsPlain(material) && (material.Blend == BlendMode.Add || material.Color != Color.White))
            {
                Tint(staged.AsSpan(command.FirstVertex, command.VertexCount), material.Color, material.Blend == BlendMode.Add);
            }
        }
    }

    static void Tint(Span<Vertex> corners, Color color, bool add)
    {
        var factor = color.ToVector() * new Vector4(color.A, color.A, color.A, 1);
        foreach (ref var corner in corners)
        {
            corner.Color = Multiply(corner.Color, factor) & (add ? 0x00FFFFFF : 0xFFFFFFFF);
        }
    }

    static uint Multiply(uint color, Vector4 factor)
    {
        var product = Vector4.Clamp(new Vector4(color & 255, (color >> 8) & 255, (color >> 16) & 255, color >> 24) * factor, Vector4.Zero, new Vector4(255));
        return (uint)(product.X + 0.5f) | ((uint)(product.Y + 0.5f) << 8) | ((uint)(product.Z + 0.5f) << 16) | ((uint)(product.W + 0.5f) << 24);
    }

    static bool IsPlain(Material material) => material.Shader.Name == Shader.Plain && material.Blend != BlendMode.Multiply;

    Batch BatchOf(in DrawCommand command)
    {
        var material = command.Material is { } own && !IsPlain(own) ? own : null;
        return new Batch(textures.Get(command.Texture).Id, material, material is null ? null : command.Properties, clips.StateOf(command.Clip));
    }

    void MakeBuffers()
    {
        int vertexArray;
        Gl.GenVertexArrays(1, &vertexArray);
        Gl.BindVertexArray(vertexArray);
        var buffers = stackalloc int[2];
        Gl.GenBuffers(2, buffers);
        Gl.BindBuffer(Gl.ArrayBuffer, buffers[0]);
        Gl.BindBuffer(Gl.ElementArrayBuffer, buffers[1]);
        var size = sizeof(Vertex);
        Gl.VertexAttribPointer(0, 3, Gl.Float, 0, size, (void*)Marshal.OffsetOf<Vertex>(nameof(Vertex.Position)));
        Gl.VertexAttribPointer(1, 2, Gl.Float, 0, size, (void*)Marshal.OffsetOf<Vertex>(nameof(Vertex.Uv)));
        Gl.VertexAttribPointer(2, 4, Gl.UnsignedByte, 1, size, (void*)Marshal.OffsetOf<Vertex>(nameof(Vertex.Color)));
        for (var i = 0; i < 3; i++)
        {
            Gl.EnableVertexAttribArray(i);
        }

        (array, vertexBuffer, indexBuffer) = (vertexArray, buffers[0], buffers[1]);
    }

    void Upload(DrawList list)
    {
        Gl.BindVertexArray(array);
        Gl.BindBuffer(Gl.ArrayBuffer, vertexBuffer);
        Gl.BindBuffer(Gl.ElementArrayBuffer, indexBuffer);
        fixed (Vertex* corners = staged)
        {
            Gl.BufferData(Gl.ArrayBuffer, list.VertexCount * sizeof(Vertex), corners, Gl.StreamDraw);
        }

        fixed (int* indices = list.Indices)
        {
            Gl.BufferData(Gl.ElementArrayBuffer, list.IndexCount * sizeof(int), indices, Gl.StreamDraw);
        }
    }

    void Flush(DrawList list)
    {
        if (indexCount == 0)
        {
            return;
        }

        var cut = clips[batch.Clip];
        if (cut.Width > 0 && cut.Height > 0 && Prepare(list, cut))
        {
            Gl.DrawElements(Gl.Triangles, indexCount, Gl.UnsignedInt, (void*)(firstIndex * sizeof(int)));
        }

        indexCount = 0;
    }

    readonly record struct Batch(int Texture, Material? Material, PropertyBlock? Properties, int Clip);
}
