/*
 * Fades a figure made of several overlapping batches as a whole, so that its parts do not shine
 * through each other. DrawFlat gathers the run of batches, draws them into a cleared temporary
 * texture, and Cover lays that over the target once with the figure's alpha. Almost opaque
 * figures, or those for which no texture is to be had, are drawn straight to the target.
 */
using System.Numerics;

namespace Veltrane.Engine;

/// <remarks>Figures that fade as one picture.</remarks>
sealed unsafe partial class GlGraphics
{
    const string FlatFade = "flat_fade";

    /// <summary>
    /// 0 until BindQuad first needs it, then kept.
    /// </summary>
    int quadArray;

    static bool IsFlat(in GlBatch batch) => batch.Material?.Shader.Name == FlatFade;

    /// <summary>Draws neighbours with the same fading material, which are one figure, and returns how many there were.</summary>
    int DrawFlat(DrawList list, ReadOnlySpan<GlBatch> from)
    {
        var (count, alpha) = (0, 0f);
        // The first batch matches itself, so the count is at least 1 and the caller's loop moves
        // on.
        while (count < from.Length && ReferenceEquals(from[count].Material, from[0].Material) && from[count].Clip == from[0].Clip)
        {
            alpha = Math.Max(alpha, batches.AlphaOf(from[count++]));
        }

        var cut = clips[from[0].Clip];
        if (alpha <= 0 || cut.Width <= 0 || cut.Height <= 0)
        {
            // Nothing to see, but the batches still count as handled.
            return count;
        }

        fade = alpha;
        var figure = alpha < 0.999f ? TemporaryTextures.Take((int)targetSize.X, (int)targetSize.Y) : null;
        if (figure is not null)
        {
            // The clip covers the same pixels on the figure's texture as on the target, whichever way up that is.
            Gl.BindFramebuffer(Gl.FrameBuffer, textures.FrameBufferOf(figure));
            Gl.Enable(Gl.ScissorTest);
            // Set before clearing, so that only the pixels under the clip are wiped.
            Gl.Scissor(cut.X, cut.Y, cut.Width, cut.Height);
            Gl.ClearColor(0, 0, 0, 0);
            Gl.Clear(Gl.ColorBufferBit);
        }

        foreach (ref readonly var batch in from[..count])
        {
            DrawBatch(list, batch);
        }

        if (figure is not null)
        {
            Finish(figure);
            Gl.BindFramebuffer(Gl.FrameBuffer, target is null ? 0 : textures.FrameBufferOf(target));
            Cover(textures.GetOwn(figure), alpha);
            TemporaryTextures.GiveBack(figure);
        }

        return count;
    }

    /// <summary>Lays a texture as large as the target over it, within the present scissor.</summary>
    void Cover(int texture, float alpha)
    {
        var covering = ProgramOf(plain, 0);
        covering.Use();
        // Forgets the remembered program, since this one was put in use behind its back.
        program = null;
        // The quad's corners are already in clip space, from -1 to 1.
        var flat = Matrix4x4.Identity;
        Gl.UniformMatrix4fv(covering.WorldToClip, 1, 0, (float*)&flat);
        SetBlend(BlendMode.Normal, on: true);
        Gl.ActiveTexture(Gl.TextureUnit0);
        Gl.BindTexture(Gl.Texture2D, texture);
        // The quad must span the whole target for the pixels to match one to one; the camera's
        // view is put back afterwards.
        Gl.Viewport(0, 0, (int)targetSize.X, (int)targetSize.Y);
        BindQuad();
        // The quad has no colour array, so this value serves all four corners. Premultiplied white
        // at half opacity is 0.5 in every channel.
        Gl.VertexAttrib4f(2, alpha, alpha, alpha, alpha);
        Gl.DrawArrays(Gl.TriangleStrip, 0, 4);
        Gl.Viewport(view.X, view.Y, view.Width, view.Height);
        // Later batches need their own corners and indices bound again.
        buffers.Bind();
    }

    void BindQuad()
    {
        if (quadArray != 0)
        {
            Gl.BindVertexArray(quadArray);
            return;
        }

        int made;
        Gl.GenVertexArrays(1, &made);
        quadArray = made;
        Gl.BindVertexArray(quadArray);
        int buffer;
        Gl.GenBuffers(1, &buffer);
        Gl.BindBuffer(Gl.ArrayBuffer, buffer);
        // Four corners of x, y, u, v in strip order, 16 bytes each.
        var corners = stackalloc float[] { -1, -1, 0, 0, 1, -1, 1, 0, -1, 1, 0, 1, 1, 1, 1, 1 };
        Gl.BufferData(Gl.ArrayBuffer, 16 * sizeof(float), corners, Gl.StaticDraw);
        Gl.VertexAttribPointer(0, 2, Gl.Float, 0, 4 * sizeof(float), null);
        Gl.VertexAttribPointer(1, 2, Gl.Float, 0, 4 * sizeof(float), (void*)(2 * sizeof(float)));
        Gl.EnableVertexAttribArray(0);
        Gl.EnableVertexAttribArray(1);
    }
}
