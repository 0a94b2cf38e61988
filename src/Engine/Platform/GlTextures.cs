namespace Veltrane.Engine;

/// <summary>Uploads pictures when they are first drawn and again where they changed.</summary>
sealed unsafe class GlTextures
{
    readonly int largest;

    public GlTextures()
    {
        int side;
        Gl.GetIntegerv(Gl.MaxTextureSize, &side);
        largest = side;
    }

    public int Bind(Texture texture)
    {
        var native = Get(texture);
        Gl.BindTexture(Gl.Texture2D, native.Id);
        return native.Id;
    }

    public GlTexture Get(Texture texture)
    {
        var native = texture.Native as GlTexture;
        if (native is null)
        {
            texture.Native = native = Create(texture);
        }
        else if (native.Version != texture.Version && texture.Pixels is { } pixels)
        {
            UploadPart(texture, native, pixels);
        }

        native.Version = texture.Version;
        return native;
    }

    public int FrameBufferOf(RenderTexture target)
    {
        var native = Get(target);
        if (native.FrameBuffer != 0)
        {
            return native.FrameBuffer;
        }

        int buffer;
        Gl.GenFramebuffers(1, &buffer);
        native.FrameBuffer = buffer;
        Gl.BindFramebuffer(Gl.FrameBuffer, buffer);
        Gl.FramebufferTexture2D(Gl.FrameBuffer, Gl.ColorAttachment0, Gl.Texture2D, native.Id, 0);
        Gl.ClearColor(0, 0, 0, 0);
        Gl.Disable(Gl.ScissorTest);
        Gl.Clear(Gl.ColorBufferBit);
        return buffer;
    }

    public static void Release(Texture texture)
    {
        (texture.Native as GlTexture)?.Free();
        texture.Native = null;
    }

    GlTexture Create(Texture texture)
    {
        int id;
        Gl.GenTextures(1, &id);
        var native = new GlTexture { Id = id };
        Gl.BindTexture(Gl.Texture2D, id);
        var filter = texture.Smooth ? Gl.Linear : Gl.Nearest;
        var wrap = texture.Repeat ? Gl.Repeat : Gl.ClampToEdge;
        Gl.TexParameteri(Gl.Texture2D, Gl.MinFilter, filter);
        Gl.TexParameteri(Gl.Texture2D, Gl.MagFilter, filter);
        Gl.TexParameteri(Gl.Texture2D, Gl.WrapS, wrap);
        Gl.TexParameteri(Gl.Texture2D, Gl.WrapT, wrap);
        Gl.TexParameteri(Gl.Texture2D, Gl.MaxLevel, 0);
        if (texture.Width > largest || texture.Height > largest || texture.Pixels?.Length < texture.Width * texture.Height * 4)
        {
            LogOnce.Error($"Texture '{texture.Name}', {texture.Width} x {texture.Height}, cannot be shown here");
            var nothing = 0;
            Gl.TexImage2D(Gl.Texture2D, 0, Gl.Rgba8, 1, 1, 0, Gl.Rgba, Gl.UnsignedByte, &nothing);
            return native;
        }

        fixed (byte* pixels = texture.Pixels)
        {
            Gl.TexImage2D(Gl.Texture2D, 0, Gl.Rgba8, texture.Width, texture.Height, 0, Gl.Rgba, Gl.UnsignedByte, pixels);
        }

        if (texture.Mipmaps && texture.Smooth)
        {
            MakeSmallerCopies();
        }

        texture.TakeChangedRows();
        return native;
    }

    static void MakeSmallerCopies()
    {
        Gl.TexParameteri(Gl.Texture2D, Gl.MaxLevel, 16);
        Gl.TexParameteri(Gl.Texture2D, Gl.MinFilter, Gl.LinearMipmapNearest);

        // The next larger copy, shrunk a little, looks sharper than the smaller one, blown up.
        Gl.TexParameterf(Gl.Texture2D, Gl.LodBias, -0.5f);
        Gl.GenerateMipmap(Gl.Texture2D);
    }

    static void UploadPart(Texture texture, GlTexture native, byte[] pixels)
    {
        var (first, end) = texture.TakeChangedRows();
        var rows = end - first;
        if (rows <= 0 || pixels.Length < texture.Width * texture.Height * 4)
        {
            return;
        }

        Gl.BindTexture(Gl.Texture2D, native.Id);
        fixed (byte* start = &pixels[first * texture.Width * 4])
        {
            Gl.TexSubImage2D(Gl.Texture2D, 0, 0, first, texture.Width, rows, Gl.Rgba, Gl.UnsignedByte, start);
        }

        if (texture.Mipmaps && texture.Smooth)
        {
            Gl.GenerateMipmap(Gl.Texture2D);
        }
    }
}
