using System.Numerics;

namespace Veltrane.Engine;

/// <summary>Draws with OpenGL 3.3: one upload a list, and neighbours that share all state in one call.</summary>
sealed unsafe partial class GlGraphics : IGraphics
{
    readonly GlTextures textures = new();
    readonly GlBatches batches;
    readonly ClipAreas clips = new();
    readonly Func<Vector2> windowSize;
    readonly Action swap;
    readonly bool isSoftware = SoftwareDriver.IsInUse;
    bool isSwapOwed;
    RenderTexture? target;
    Vector2 targetSize;
    (int X, int Y, int Width, int Height) view;

    public GlGraphics(Func<Vector2> windowSize, Action swap)
    {
        if (isSoftware)
        {
            SoftwareDriver.KeepItsMemory();
        }

        GlTexture.BeginWindow();
        (this.windowSize, this.swap) = (windowSize, swap);
        batches = new GlBatches(textures);
        SetTarget(null);
    }

    /// <summary>Raylib leaves its own state behind when it swaps buffers.</summary>
    public void BeginFrame()
    {
        GlTexture.FreeDropped();
        Gl.Disable(Gl.DepthTest);
        Gl.Disable(Gl.CullFace);
        Gl.Enable(Gl.Blend);
        SetTarget(null);
    }

    /// <summary>
    /// Shows the picture. Software is still drawing it, and showing waits for that: there the picture is shown only when the next
    /// one needs the window, and the world moves on meanwhile.
    /// </summary>
    public void EndFrame()
    {
        // If the last picture has not been shown yet, nothing was drawn in this frame: it is shown now.
        isSwapOwed = isSoftware && !isSwapOwed;
        if (!isSwapOwed)
        {
            swap();
        }
    }

    public void SetTarget(RenderTexture? target)
    {
        if (this.target is { } finished && !ReferenceEquals(finished, target))
        {
            Finish(finished);
        }

        this.target = target;
        var buffer = target is null ? 0 : textures.FrameBufferOf(target);
        targetSize = target is null ? windowSize() : new Vector2(target.Width, target.Height);
        Gl.BindFramebuffer(Gl.FrameBuffer, buffer);
        SetViewport(new Rect(0, 0, 1, 1));
    }

    public void SetViewport(Rect part)
    {
        var low = part.Min * targetSize;
        var high = part.Max * targetSize;
        var (left, right) = ((int)MathF.Round(low.X), (int)MathF.Round(high.X));
        var (bottom, top) = ((int)MathF.Round(low.Y), (int)MathF.Round(high.Y));
        // Textures are drawn upside down, so that their first row is the top.
        view = (left, target is null ? bottom : (int)targetSize.Y - top, Math.Max(right - left, 1), Math.Max(top - bottom, 1));
        Gl.Viewport(view.X, view.Y, view.Width, view.Height);
    }

    public void Clear(Color color)
    {
        FreeWindow();
        Gl.Enable(Gl.ScissorTest);
        Gl.Scissor(view.X, view.Y, view.Width, view.Height);
        Gl.ClearColor(color.R * color.A, color.G * color.A, color.B * color.A, color.A);
        Gl.Clear(Gl.ColorBufferBit);
    }

    public void Release(Texture texture) => GlTextures.Release(texture);

    public byte[]? Read(RenderTexture target)
    {
        Gl.BindFramebuffer(Gl.FrameBuffer, textures.FrameBufferOf(target));
        var pixels = ReadPixels(target.Width, target.Height);
        SetTarget(this.target);
        return pixels;
    }

    /// <summary>The window's picture, as rows from the top.</summary>
    public byte[] ReadWindow(int width, int height)
    {
        Gl.BindFramebuffer(Gl.FrameBuffer, 0);
        var pixels = ReadPixels(width, height);
        SetTarget(target);
        var row = new byte[width * 4];
        for (var y = 0; y < height / 2; y++)
        {
            var upper = pixels.AsSpan(y * row.Length, row.Length);
            var lower = pixels.AsSpan((height - 1 - y) * row.Length, row.Length);
            upper.CopyTo(row);
            lower.CopyTo(upper);
            row.CopyTo(lower);
        }

        return pixels;
    }

    void Finish(RenderTexture drawn)
    {
        if (isSoftware)
        {
            textures.CopySmall(drawn);
        }
    }

    void FreeWindow()
    {
        if (isSwapOwed && target is null)
        {
            isSwapOwed = false;
            swap();
        }
    }

    static byte[] ReadPixels(int width, int height)
    {
        var pixels = new byte[width * height * 4];
        Gl.PixelStorei(Gl.PackAlignment, 1);
        fixed (byte* start = pixels)
        {
            Gl.ReadPixels(0, 0, width, height, Gl.Rgba, Gl.UnsignedByte, start);
        }

        return pixels;
    }
}
