using System.Runtime.InteropServices;

namespace Veltrane.Engine;

/// <summary>
/// Corners and indices on their way to the graphics card. Several sets take turns, so that none is written while the card may still
/// read it, and they keep their size: making them anew in every frame costs more than filling them.
/// </summary>
sealed unsafe class GlBuffers
{
    const int Sets = 12;

    readonly Set[] sets = [.. Enumerable.Range(0, Sets).Select(static _ => new Set())];
    int current;

    /// <summary>Uploads, and leaves the buffers bound for drawing.</summary>
    public void Upload(ReadOnlySpan<Vertex> corners, ReadOnlySpan<int> indices)
    {
        current = (current + 1) % Sets;
        var set = sets[current];
        Gl.BindVertexArray(set.Array);
        Gl.BindBuffer(Gl.ArrayBuffer, set.Corners);
        Write(Gl.ArrayBuffer, MemoryMarshal.AsBytes(corners), ref set.CornerRoom);
        Write(Gl.ElementArrayBuffer, MemoryMarshal.AsBytes(indices), ref set.IndexRoom);
    }

    /// <summary>Binds what was uploaded last once more.</summary>
    public void Bind() => Gl.BindVertexArray(sets[current].Array);

    static void Write(int target, ReadOnlySpan<byte> content, ref int room)
    {
        if (room < content.Length)
        {
            room = Math.Max(content.Length * 3 / 2, 1 << 16);
            Gl.BufferData(target, room, null, Gl.StreamDraw);
        }

        fixed (byte* start = content)
        {
            Gl.BufferSubData(target, 0, content.Length, start);
        }
    }

    sealed class Set
    {
        public readonly int Array;
        public readonly int Corners;
        public int CornerRoom;
        public int IndexRoom;

        public Set()
        {
            int array;
            Gl.GenVertexArrays(1, &array);
            Gl.BindVertexArray(array);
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

            (Array, Corners) = (array, buffers[0]);
        }
    }
}
