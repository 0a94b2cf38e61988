using System.Collections.Concurrent;

namespace Veltrane.Engine;

/// <summary>
/// A picture on the graphics card. The garbage collector may drop the last use on any thread; the handles then wait for the main
/// thread, which alone may free them.
/// </summary>
sealed unsafe class GlTexture
{
    static readonly ConcurrentQueue<(int Texture, int FrameBuffer)> Dropped = new();

    public int Id;
    public int FrameBuffer;
    public int Version = -1;

    ~GlTexture() => Dropped.Enqueue((Id, FrameBuffer));

    public static void FreeDropped()
    {
        while (Dropped.TryDequeue(out var handles))
        {
            Free(handles.Texture, handles.FrameBuffer);
        }
    }

    public void Free()
    {
        GC.SuppressFinalize(this);
        Free(Id, FrameBuffer);
        (Id, FrameBuffer) = (0, 0);
    }

    static void Free(int texture, int frameBuffer)
    {
        if (texture != 0)
        {
            Gl.DeleteTextures(1, &texture);
        }

        if (frameBuffer != 0)
        {
            Gl.DeleteFramebuffers(1, &frameBuffer);
        }
    }
}
