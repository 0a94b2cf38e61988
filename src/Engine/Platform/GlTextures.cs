/*
 * Keeps the graphics card's side of each picture in step with its pixels. The state hangs on
 * `Texture.Native` as a `GlTexture`, which `Look` creates or renews, so the other methods go
 * through it first. `GetOwn` and `GetShared` each compare the version they last uploaded with the
 * picture's and send the rows that `RowsToUpload` names. Render targets get a frame buffer around
 * their own texture. Everything that calls OpenGL needs the window's context, and uploads change
 * which texture is bound.
 */
using System.Runtime.InteropServices;

namespace Veltrane.Engine;

/// <summary>Uploads pictures when they are first drawn and again where they changed.</summary>
sealed unsafe class GlTextures
{
    /// <summary>Pixels of the largest picture that shares a texture with others.</summary>
    const int LargestShared = 256 * 256;

    readonly GlAtlas atlas = new();
    readonly int largest;

    public GlTextures()
    {
        int side;
        Gl.GetIntegerv(Gl.MaxTextureSize, &side);
        largest = side;
    }

    /// <summary>The graphics' side of a picture, uploaded or not, with what its pixels are like.</summary>
    public static GlTexture Look(Texture texture)
    {
        // Handles of an earlier window are useless here, so the picture gets a fresh object, whose
        // versions of -1 and empty handles lead to a full upload.
        if (texture.Native is not GlTexture native || native.Owner != GlTexture.Window)
        {
            texture.Native = native = new GlTexture();
        }

        if (native.SeenVersion != texture.Version)
        {
            native.SeenVersion = texture.Version;
            (native.Uniform, native.IsOpaque) = (null, false);
            // Where the pixels are not looked at, the answers stay on the careful side: no single
            // colour, not opaque. `IsWhole` also guarantees that `colors[0]` exists.
            if (texture is not AtlasPage && texture.Pixels is { } pixels && IsWhole(texture))
            {
                var colors = MemoryMarshal.Cast<byte, uint>(pixels);
                native.Uniform = colors.IndexOfAnyExcept(colors[0]) < 0 ? colors[0] : null;
                native.IsOpaque = IsOpaque(colors);
            }
        }

        return native;
    }

    /// <summary>The handle of the picture's own texture.</summary>
    public int GetOwn(Texture texture)
    {
        var native = Look(texture);
        // A target with a copy is shown through it, while its frame buffer goes on drawing into
        // `native.Id`.
        if (native.Copy is { } copy)
        {
            return GetOwn(copy);
        }

        if (native.Id == 0)
        {
            native.Id = Create(texture);
        }
        else if (native.Version != texture.Version && texture.Pixels is { } pixels && IsWhole(texture))
        {
            Gl.BindTexture(Gl.Texture2D, native.Id);
            var (first, end) = RowsToUpload(texture, native.Version);
            fixed (byte* start = pixels)
            {
                // Only the changed rows are sent: rows 10 up to 14 at a width of 64 start at byte
                // 10 * 64 * 4 = 2560 and make 4 rows.
                Gl.TexSubImage2D(
                    Gl.Texture2D,
                    0,
                    0,
                    first,
                    texture.Width,
                    end - first,
                    Gl.Rgba,
                    Gl.UnsignedByte,
                    start + (first * texture.Width * 4)
                );
            }
        }

        native.Version = texture.Version;
        return native.Id;
    }

    /// <summary>The place on a shared texture; null for pictures that are better off alone.</summary>
    public GlAtlasSlot? GetShared(Texture texture)
    {
        var native = Look(texture);
        if (native.Slot is null)
        {
            // `CanShare` is asked first, so that unsuitable pictures take no room in the atlas. If
            // the atlas has no place, the slot stays null and the next call tries again.
            if (!CanShare(texture) || atlas.Place(texture.Width, texture.Height) is not { } slot)
            {
                return null;
            }

            native.Slot = slot;
            // The whole picture is written next, so the note of changed rows is taken only to
            // clear it.
            texture.TakeChangedRows();
            slot.Write(texture, texture.Pixels!, 0, texture.Height);
        }
        else if (native.SlotVersion != texture.Version)
        {
            var (first, end) = RowsToUpload(texture, native.SlotVersion);
            native.Slot.Write(texture, texture.Pixels!, first, end);
        }

        native.SlotVersion = texture.Version;
        return native.Slot;
    }

    public int FrameBufferOf(RenderTexture target)
    {
        // Also makes sure that `Native` is set and belongs to this window. A copy exists only once
        // there is a frame buffer, so on the way to a new one this is the target's own texture.
        var texture = GetOwn(target);
        var native = (GlTexture)target.Native!;
        if (native.FrameBuffer != 0)
        {
            return native.FrameBuffer;
        }

        int buffer;
        Gl.GenFramebuffers(1, &buffer);
        native.FrameBuffer = buffer;
        Gl.BindFramebuffer(Gl.FrameBuffer, buffer);
        Gl.FramebufferTexture2D(Gl.FrameBuffer, Gl.ColorAttachment0, Gl.Texture2D, texture, 0);
        Gl.ClearColor(0, 0, 0, 0);
        // The scissor would limit the clearing too, and a texture made without content starts out
        // undefined. `Prepare` and `Clear` turn the test on again.
        Gl.Disable(Gl.ScissorTest);
        Gl.Clear(Gl.ColorBufferBit);
        return buffer;
    }

    /// <summary>
    /// For software drawing, when a target is finished. Showing a texture that was drawn into makes that driver wait for all that it
    /// has yet to draw; showing a copy does not.
    /// </summary>
    public void CopySmall(RenderTexture target)
    {
        // Up to 65,536 pixels are copied: 512 x 128 just fits, 257 x 256 does not. Without a frame
        // buffer nothing was drawn, so there is nothing to copy.
        if (target.Width * target.Height <= LargestShared && target.Native is GlTexture { FrameBuffer: not 0 } native)
        {
            native.Copy ??= new Texture(target.Width, target.Height, name: target.Name) { Smooth = target.Smooth, Repeat = target.Repeat };
            // The copy reads from the bound frame buffer, which stays bound afterwards;
            // `SetTarget` binds the next one after this.
            Gl.BindFramebuffer(Gl.FrameBuffer, native.FrameBuffer);
            Gl.BindTexture(Gl.Texture2D, GetOwn(native.Copy));
            Gl.CopyTexSubImage2D(Gl.Texture2D, 0, 0, 0, 0, 0, target.Width, target.Height);
        }
    }

    public static void Release(Texture texture)
    {
        (texture.Native as GlTexture)?.Free();
        // With no state left, the next `Look` starts anew and the picture is uploaded again when
        // drawn.
        texture.Native = null;
    }

    /// <summary>Makes a texture and leaves it bound.</summary>
    public static int Make(int width, int height, bool smooth, bool repeat, byte[]? content)
    {
        int id;
        Gl.GenTextures(1, &id);
        Gl.BindTexture(Gl.Texture2D, id);
        var filter = smooth ? Gl.Linear : Gl.Nearest;
        var wrap = repeat ? Gl.Repeat : Gl.ClampToEdge;
        Gl.TexParameteri(Gl.Texture2D, Gl.MinFilter, filter);
        Gl.TexParameteri(Gl.Texture2D, Gl.MagFilter, filter);
        Gl.TexParameteri(Gl.Texture2D, Gl.WrapS, wrap);
        Gl.TexParameteri(Gl.Texture2D, Gl.WrapT, wrap);
        Gl.TexParameteri(Gl.Texture2D, Gl.MaxLevel, 0);
        // Null content gives a null pointer, for which OpenGL reserves the memory without filling
        // it, as render targets need.
        fixed (byte* pixels = content)
        {
            Gl.TexImage2D(Gl.Texture2D, 0, Gl.Rgba8, width, height, 0, Gl.Rgba, Gl.UnsignedByte, pixels);
        }

        return id;
    }

    int Create(Texture texture)
    {
        // Null pixels are allowed here, too few are not. The transparent 1 x 1 texture has a
        // handle of its own, so `GetOwn` does not come back here at each draw.
        if (texture.Width > largest || texture.Height > largest || (texture.Pixels is not null && !IsWhole(texture)))
        {
            LogOnce.Error($"Texture '{texture.Name}', {texture.Width} x {texture.Height}, cannot be shown here");
            return Make(1, 1, smooth: false, repeat: false, new byte[4]);
        }

        texture.TakeChangedRows();
        return Make(texture.Width, texture.Height, texture.Smooth, texture.Repeat, texture.Pixels);
    }

    /// <summary>Two places to upload to, but one note of what changed: whoever missed a version takes all rows.</summary>
    static (int First, int End) RowsToUpload(Texture texture, int uploaded)
    {
        var rows = texture.TakeChangedRows();
        // The rows suffice only if one of the two places is in use, the note is not empty and
        // something was uploaded before. With both in use, the first to ask empties the note, so
        // each sends the full height.
        var isComplete = texture.Native is GlTexture { Id: 0 } or GlTexture { Slot: null } && rows.First < rows.End && uploaded >= 0;
        return isComplete ? rows : (0, texture.Height);
    }

    /// <summary>
    /// Filter and wrapping belong to a whole texture, so pictures on one page must agree on them,
    /// and repeating would run into the neighbours.
    /// </summary>
    static bool CanShare(Texture texture) =>
        texture is { Smooth: true, Repeat: false, Pixels: not null }
        && IsWhole(texture)
        && (texture is AtlasPage || texture.Width * texture.Height <= LargestShared);

    /// <summary>
    /// Uploads read through a bare pointer, so a shorter array would be read past its end. Null
    /// pixels give false.
    /// </summary>
    public static bool IsWhole(Texture texture) =>
        texture.Width > 0 && texture.Height > 0 && texture.Pixels?.Length >= texture.Width * texture.Height * 4;

    static bool IsOpaque(ReadOnlySpan<uint> colors)
    {
        var all = uint.MaxValue;
        foreach (var color in colors)
        {
            all &= color;
        }

        // The top byte is alpha, as the bytes lie in RGBA order on a little-endian machine. It
        // stays 255 only if each pixel has 255: 255 & 254 is 254.
        return all >> 24 == 255;
    }
}
