using System.Collections.Concurrent;

namespace Veltrane.Engine;

/// <summary>
/// A picture on the graphics card: by itself, on a page of the atlas, or both. The garbage collector may drop the last use on any
/// thread; the handles then wait for the main thread, which alone may free them.
/// </summary>
sealed unsafe class GlTexture
{
    static readonly ConcurrentQueue<(int Texture, int FrameBuffer, GlAtlasSlot? Slot)> Dropped = new();

    public int Id;
    public int FrameBuffer;
    public GlAtlasSlot? Slot;

    /// <summary>Shown in place of a texture that is drawn into.</summary>
    public Texture? Copy;

    /// <summary>The versions of the pixels that were uploaded, for the texture of its own and for the atlas.</summary>
    public int Version = -1;
    public int SlotVersion = -1;

    /// <summary>The version of the pixels that <see cref="IsOpaque"/> and <see cref="Uniform"/> describe.</summary>
    public int SeenVersion = -1;

    /// <summary>Every pixel covers what lies below.</summary>
    public bool IsOpaque;

    /// <summary>All pixels have this colour.</summary>
    public uint? Uniform;

    /// <summary>The same picture at half the size, and the version it was made from.</summary>
    public Texture? Half;
    public int HalfVersion;

    /// <summary>Grows with each window: the handles of an earlier one mean nothing to the next.</summary>
    public static int Window { get; private set; }

    /// <summary>The window that the handles belong to.</summary>
    public int Owner { get; } = Window;

    ~GlTexture()
    {
        if (Owner == Window)
        {
            Dropped.Enqueue((Id, FrameBuffer, Slot));
        }
    }

    public static void BeginWindow()
    {
        Window++;
        Dropped.Clear();
    }

    public static void FreeDropped()
    {
        while (Dropped.TryDequeue(out var handles))
        {
            Free(handles.Texture, handles.FrameBuffer, handles.Slot);
        }
    }

    public void Free()
    {
        GC.SuppressFinalize(this);
        if (Owner != Window)
        {
            return;
        }

        Free(Id, FrameBuffer, Slot);
        (Copy?.Native as GlTexture)?.Free();
        (Id, FrameBuffer, Slot) = (0, 0, null);
    }

    static void Free(int texture, int frameBuffer, GlAtlasSlot? slot)
    {
        slot?.Free();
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
