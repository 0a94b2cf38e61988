/*
 * Gives names to the numbers OpenGL defines for its modes, targets and state, which go as plain
 * ints into the function pointers this class holds. Being constants they are compiled into the
 * code that uses them, so reading one does not start the lookup of driver functions.
 */
namespace Veltrane.Engine;

static partial class Gl
{
    public const int Triangles = 0x0004;
    public const int TriangleStrip = 0x0005;
    public const int UnsignedByte = 0x1401;
    public const int UnsignedInt = 0x1405;
    public const int Float = 0x1406;

    public const int Renderer = 0x1F01;
    public const int Version = 0x1F02;

    public const int Rgba = 0x1908;
    public const int Rgba8 = 0x8058;
    public const int Texture2D = 0x0DE1;
    public const int TextureUnit0 = 0x84C0;
    public const int MagFilter = 0x2800;
    public const int MinFilter = 0x2801;
    public const int WrapS = 0x2802;
    public const int WrapT = 0x2803;
    /// <summary>
    /// Unless it is set to the last level that has been uploaded, a minifying filter with mipmaps
    /// finds the texture incomplete.
    /// </summary>
    public const int MaxLevel = 0x813D;
    public const int Nearest = 0x2600;
    public const int Linear = 0x2601;
    public const int Repeat = 0x2901;
    public const int ClampToEdge = 0x812F;

    public const int ArrayBuffer = 0x8892;
    public const int ElementArrayBuffer = 0x8893;
    public const int StreamDraw = 0x88E0;
    public const int StaticDraw = 0x88E4;
    public const int FrameBuffer = 0x8D40;
    public const int ColorAttachment0 = 0x8CE0;
    public const int ColorBufferBit = 0x4000;

    public const int ScissorTest = 0x0C11;
    public const int Blend = 0x0BE2;
    public const int DepthTest = 0x0B71;
    public const int CullFace = 0x0B44;
    /// <summary>
    /// As a blend factor for the source it fits colours already multiplied by their alpha.
    /// </summary>
    public const int One = 1;
    public const int OneMinusSourceAlpha = 0x0303;
    public const int DestinationColor = 0x0306;

    public const int FragmentShader = 0x8B30;
    public const int VertexShader = 0x8B31;
    public const int CompileStatus = 0x8B81;
    public const int LinkStatus = 0x8B82;

    public const int MaxTextureSize = 0x0D33;
    public const int PackAlignment = 0x0D05;
    /// <summary>
    /// Counted in pixels, not bytes; 0 means that rows are as long as the upload is wide.
    /// </summary>
    public const int UnpackRowLength = 0x0CF2;
}
