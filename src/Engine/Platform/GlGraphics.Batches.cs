using System.Numerics;

namespace Veltrane.Engine;

sealed unsafe partial class GlGraphics
{
    readonly GlBuffers buffers = new();
    Matrix4x4 matrix;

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
        buffers.Upload(batches.Corners[..list.VertexCount], list.Indices);
        FreeWindow();
        program = null;
        var all = batches.All;
        for (var i = 0; i < all.Length; )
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

        if (isSoftware)
        {
            // The software driver's threads start only now. They need not wait for the next camera.
            Gl.Flush();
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
}
