using System.Numerics;
using System.Runtime.InteropServices;

namespace Veltrane.Engine;

sealed unsafe partial class GlGraphics
{
    Matrix4x4 matrix;
    int array;
    int vertexBuffer;
    int indexBuffer;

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
        batches.Build(list, clips);
        Upload(list);
        program = null;
        var all = batches.All;
        for (var i = 0; i < all.Length;)
        {
            if (IsFlat(all[i]))
            {
                i += DrawFlat(list, all[i..]);
            }
            else
            {
                DrawBatch(list, all[i++]);
            }
        }
    }

    void DrawBatch(DrawList list, in GlBatch batch)
    {
        var cut = clips[batch.Clip];
        if (cut.Width > 0 && cut.Height > 0 && Prepare(list, batch, cut))
        {
            Gl.DrawElements(Gl.Triangles, batch.IndexCount, Gl.UnsignedInt, (void*)(batch.FirstIndex * sizeof(int)));
        }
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
        fixed (Vertex* corners = batches.Corners)
        {
            Gl.BufferData(Gl.ArrayBuffer, list.VertexCount * sizeof(Vertex), corners, Gl.StreamDraw);
        }

        fixed (int* indices = list.Indices)
        {
            Gl.BufferData(Gl.ElementArrayBuffer, list.IndexCount * sizeof(int), indices, Gl.StreamDraw);
        }
    }
}
