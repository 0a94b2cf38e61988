/*
 * Binds the driver's OpenGL functions to typed function pointers, which the renderer then calls
 * without any marshalling. The first use of a static member runs the field initialisers from top
 * to bottom, and each asks Find for its address; Find turns to the nested Library, which loads the
 * system's library once and tries its exports before the platform's own lookup function. A missing
 * function throws, and the runtime then refuses the whole class for the rest of the process. The
 * first use must therefore come after a context is current on the calling thread. The pointers
 * check neither arguments nor errors, so each signature has to match the C one exactly.
 */
using System.Runtime.InteropServices;

namespace Veltrane.Engine;

/// <summary>
/// The OpenGL 3.3 calls that drawing needs, taken from the system's own library when the window's context is there. Raylib's
/// wrapper knows only meshes of up to 65,536 corners.
/// </summary>
static unsafe partial class Gl
{
    /// <summary>
    /// Enums and object names, unsigned in C, are passed as int throughout: they have the same 32
    /// bits. Booleans are byte, and sizes in memory are nint.
    /// </summary>
    public static readonly delegate* unmanaged<int, void> ActiveTexture = (delegate* unmanaged<int, void>)Find("glActiveTexture");
    public static readonly delegate* unmanaged<int, int, void> AttachShader = (delegate* unmanaged<int, int, void>)Find("glAttachShader");
    public static readonly delegate* unmanaged<int, int, void> BindBuffer = (delegate* unmanaged<int, int, void>)Find("glBindBuffer");
    /// <summary>
    /// Framebuffer 0 is the window's own.
    /// </summary>
    public static readonly delegate* unmanaged<int, int, void> BindFramebuffer = (delegate* unmanaged<int, int, void>)Find(
        "glBindFramebuffer"
    );
    public static readonly delegate* unmanaged<int, int, void> BindTexture = (delegate* unmanaged<int, int, void>)Find("glBindTexture");
    /// <summary>
    /// A vertex array remembers its index buffer and attribute layout, so binding one brings both
    /// back. The plain array buffer binding is not part of it and has to be bound separately before
    /// an upload.
    /// </summary>
    public static readonly delegate* unmanaged<int, void> BindVertexArray = (delegate* unmanaged<int, void>)Find("glBindVertexArray");
    public static readonly delegate* unmanaged<int, int, void> BlendFunc = (delegate* unmanaged<int, int, void>)Find("glBlendFunc");
    /// <summary>
    /// A null pointer reserves the bytes without filling them. Calling it again replaces the
    /// storage, and what was in it is lost.
    /// </summary>
    public static readonly delegate* unmanaged<int, nint, void*, int, void> BufferData = (delegate* unmanaged<
        int,
        nint,
        void*,
        int,
        void>)Find("glBufferData");
    /// <summary>
    /// Offset comes before size, both in bytes, and the range must lie within what BufferData
    /// reserved.
    /// </summary>
    public static readonly delegate* unmanaged<int, nint, nint, void*, void> BufferSubData = (delegate* unmanaged<
        int,
        nint,
        nint,
        void*,
        void>)Find("glBufferSubData");
    /// <summary>
    /// The source is the framebuffer bound for reading, the destination the bound texture. The
    /// position in the texture comes before the position in the framebuffer.
    /// </summary>
    public static readonly delegate* unmanaged<int, int, int, int, int, int, int, int, void> CopyTexSubImage2D = (delegate* unmanaged<
        int,
        int,
        int,
        int,
        int,
        int,
        int,
        int,
        void>)Find("glCopyTexSubImage2D");
    /// <summary>
    /// Gets the queued commands going without waiting for them to end.
    /// </summary>
    public static readonly delegate* unmanaged<void> Flush = (delegate* unmanaged<void>)Find("glFlush");
    /// <summary>
    /// The text belongs to the driver and must not be freed, hence the plain nint instead of a
    /// marshalled string.
    /// </summary>
    public static readonly delegate* unmanaged<int, nint> GetString = (delegate* unmanaged<int, nint>)Find("glGetString");
    public static readonly delegate* unmanaged<int, void> Clear = (delegate* unmanaged<int, void>)Find("glClear");
    public static readonly delegate* unmanaged<float, float, float, float, void> ClearColor = (delegate* unmanaged<
        float,
        float,
        float,
        float,
        void>)Find("glClearColor");
    /// <summary>
    /// Returns nothing, even on failure: ask GetShaderiv for CompileStatus, and GetShaderInfoLog
    /// for the reason.
    /// </summary>
    public static readonly delegate* unmanaged<int, void> CompileShader = (delegate* unmanaged<int, void>)Find("glCompileShader");
    public static readonly delegate* unmanaged<int> CreateProgram = (delegate* unmanaged<int>)Find("glCreateProgram");
    public static readonly delegate* unmanaged<int, int> CreateShader = (delegate* unmanaged<int, int>)Find("glCreateShader");
    public static readonly delegate* unmanaged<int, int*, void> DeleteFramebuffers = (delegate* unmanaged<int, int*, void>)Find(
        "glDeleteFramebuffers"
    );
    /// <summary>
    /// A shader still attached to a program is only marked, and goes when the program lets go of
    /// it. It can thus be deleted right after linking.
    /// </summary>
    public static readonly delegate* unmanaged<int, void> DeleteShader = (delegate* unmanaged<int, void>)Find("glDeleteShader");
    public static readonly delegate* unmanaged<int, int*, void> DeleteTextures = (delegate* unmanaged<int, int*, void>)Find(
        "glDeleteTextures"
    );
    public static readonly delegate* unmanaged<int, void> Disable = (delegate* unmanaged<int, void>)Find("glDisable");
    public static readonly delegate* unmanaged<int, int, int, void> DrawArrays = (delegate* unmanaged<int, int, int, void>)Find(
        "glDrawArrays"
    );
    /// <summary>
    /// With an index buffer bound, the last argument is no address but an offset in bytes. To start
    /// at index 6 of 32-bit indices, pass 24.
    /// </summary>
    public static readonly delegate* unmanaged<int, int, int, void*, void> DrawElements = (delegate* unmanaged<
        int,
        int,
        int,
        void*,
        void>)Find("glDrawElements");
    public static readonly delegate* unmanaged<int, void> Enable = (delegate* unmanaged<int, void>)Find("glEnable");
    public static readonly delegate* unmanaged<int, void> EnableVertexAttribArray = (delegate* unmanaged<int, void>)Find(
        "glEnableVertexAttribArray"
    );
    public static readonly delegate* unmanaged<int, int, int, int, int, void> FramebufferTexture2D = (delegate* unmanaged<
        int,
        int,
        int,
        int,
        int,
        void>)Find("glFramebufferTexture2D");
    /// <summary>
    /// As with all the Gen calls, the first argument says how many names are written, so the
    /// pointer needs room for that many ints.
    /// </summary>
    public static readonly delegate* unmanaged<int, int*, void> GenBuffers = (delegate* unmanaged<int, int*, void>)Find("glGenBuffers");
    public static readonly delegate* unmanaged<int, int*, void> GenFramebuffers = (delegate* unmanaged<int, int*, void>)Find(
        "glGenFramebuffers"
    );
    public static readonly delegate* unmanaged<int, int*, void> GenTextures = (delegate* unmanaged<int, int*, void>)Find("glGenTextures");
    public static readonly delegate* unmanaged<int, int*, void> GenVertexArrays = (delegate* unmanaged<int, int*, void>)Find(
        "glGenVertexArrays"
    );
    public static readonly delegate* unmanaged<int, int*, void> GetIntegerv = (delegate* unmanaged<int, int*, void>)Find("glGetIntegerv");
    public static readonly delegate* unmanaged<int, int, int*, byte*, void> GetProgramInfoLog = (delegate* unmanaged<
        int,
        int,
        int*,
        byte*,
        void>)Find("glGetProgramInfoLog");
    public static readonly delegate* unmanaged<int, int, int*, void> GetProgramiv = (delegate* unmanaged<int, int, int*, void>)Find(
        "glGetProgramiv"
    );
    public static readonly delegate* unmanaged<int, int, int*, byte*, void> GetShaderInfoLog = (delegate* unmanaged<
        int,
        int,
        int*,
        byte*,
        void>)Find("glGetShaderInfoLog");
    public static readonly delegate* unmanaged<int, int, int*, void> GetShaderiv = (delegate* unmanaged<int, int, int*, void>)Find(
        "glGetShaderiv"
    );
    /// <summary>
    /// Takes a name that ends in a zero byte, and gives -1 for a uniform the linked program does
    /// not use. Setting location -1 is ignored without an error.
    /// </summary>
    public static readonly delegate* unmanaged<int, byte*, int> GetUniformLocation = (delegate* unmanaged<int, byte*, int>)Find(
        "glGetUniformLocation"
    );
    public static readonly delegate* unmanaged<int, void> LinkProgram = (delegate* unmanaged<int, void>)Find("glLinkProgram");
    /// <summary>
    /// Stays in force for all later transfers, so a changed value has to be put back after use.
    /// </summary>
    public static readonly delegate* unmanaged<int, int, void> PixelStorei = (delegate* unmanaged<int, int, void>)Find("glPixelStorei");
    /// <summary>
    /// Rows arrive from the bottom up, and PackAlignment decides how each is padded.
    /// </summary>
    public static readonly delegate* unmanaged<int, int, int, int, int, int, void*, void> ReadPixels = (delegate* unmanaged<
        int,
        int,
        int,
        int,
        int,
        int,
        void*,
        void>)Find("glReadPixels");
    /// <summary>
    /// Measured in pixels from the lower left corner. It limits Clear as well as drawing.
    /// </summary>
    public static readonly delegate* unmanaged<int, int, int, int, void> Scissor = (delegate* unmanaged<int, int, int, int, void>)Find(
        "glScissor"
    );
    /// <summary>
    /// The lengths may be null if every source text ends in a zero byte.
    /// </summary>
    public static readonly delegate* unmanaged<int, int, byte**, int*, void> ShaderSource = (delegate* unmanaged<
        int,
        int,
        byte**,
        int*,
        void>)Find("glShaderSource");
    /// <summary>
    /// The third argument is the format kept on the card; the two before the pointer describe the
    /// data handed in. Null data reserves the texture with undefined content.
    /// </summary>
    public static readonly delegate* unmanaged<int, int, int, int, int, int, int, int, void*, void> TexImage2D = (delegate* unmanaged<
        int,
        int,
        int,
        int,
        int,
        int,
        int,
        int,
        void*,
        void>)Find("glTexImage2D");
    public static readonly delegate* unmanaged<int, int, int, void> TexParameteri = (delegate* unmanaged<int, int, int, void>)Find(
        "glTexParameteri"
    );

    public static readonly delegate* unmanaged<int, int, int, int, int, int, int, int, void*, void> TexSubImage2D = (delegate* unmanaged<
        int,
        int,
        int,
        int,
        int,
        int,
        int,
        int,
        void*,
        void>)Find("glTexSubImage2D");
    public static readonly delegate* unmanaged<int, float, void> Uniform1f = (delegate* unmanaged<int, float, void>)Find("glUniform1f");
    public static readonly delegate* unmanaged<int, int, void> Uniform1i = (delegate* unmanaged<int, int, void>)Find("glUniform1i");
    public static readonly delegate* unmanaged<int, int, float*, void> Uniform4fv = (delegate* unmanaged<int, int, float*, void>)Find(
        "glUniform4fv"
    );
    /// <summary>
    /// The byte says whether to transpose. With 0, a Matrix4x4 can be passed as it lies in memory:
    /// its row-vector layout is what column-vector shaders expect.
    /// </summary>
    public static readonly delegate* unmanaged<int, int, byte, float*, void> UniformMatrix4fv = (delegate* unmanaged<
        int,
        int,
        byte,
        float*,
        void>)Find("glUniformMatrix4fv");
    public static readonly delegate* unmanaged<int, void> UseProgram = (delegate* unmanaged<int, void>)Find("glUseProgram");
    /// <summary>
    /// Sets the value that all corners share where the attribute's array is switched off.
    /// </summary>
    public static readonly delegate* unmanaged<int, float, float, float, float, void> VertexAttrib4f = (delegate* unmanaged<
        int,
        float,
        float,
        float,
        float,
        void>)Find("glVertexAttrib4f");
    /// <summary>
    /// Ties the attribute to the array buffer bound at this moment, so bind that first. The byte
    /// switches normalising on, which turns 255 into 1.0, and the pointer is an offset into the
    /// buffer.
    /// </summary>
    public static readonly delegate* unmanaged<int, int, int, byte, int, void*, void> VertexAttribPointer = (delegate* unmanaged<
        int,
        int,
        int,
        byte,
        int,
        void*,
        void>)Find("glVertexAttribPointer");
    public static readonly delegate* unmanaged<int, int, int, int, void> Viewport = (delegate* unmanaged<int, int, int, int, void>)Find(
        "glViewport"
    );

    /// <summary>
    /// Empty, yet needed: without an explicit static constructor the runtime may run the field
    /// initialisers earlier than the first use, when there may be no context to ask.
    /// </summary>
    static Gl() { }

    /// <summary>What the driver says of itself. Can only be asked once there is a window.</summary>
    public static string Tell(int what) => Marshal.PtrToStringUTF8(GetString(what)) ?? "";

    /// <summary>
    /// Runs only from the field initialisers, so its exception reaches the caller wrapped in a
    /// TypeInitializationException.
    /// </summary>
    static void* Find(string name)
    {
        var address = Library.GetAddress(name);
        return address != 0 ? (void*)address : throw new EntryPointNotFoundException($"The graphics driver lacks {name}");
    }

    /// <summary>
    /// Has its own static state, set up when the first Find call needs it, and so before any
    /// pointer of the outer class is filled.
    /// </summary>
    static class Library
    {
        /// <summary>
        /// Must stay above Ask, whose initialiser already uses it: static fields are set in textual
        /// order. The handle is never released, as the pointers lead into this library.
        /// </summary>
        static readonly nint Handle = NativeLibrary.Load(
            OperatingSystem.IsWindows() ? "opengl32.dll"
            : OperatingSystem.IsMacOS() ? "/System/Library/Frameworks/OpenGL.framework/OpenGL"
            : "libGL.so.1"
        );

        /// <summary>
        /// Null where the library has no such function; then only direct exports can be found.
        /// </summary>
        static readonly delegate* unmanaged<byte*, nint> Ask = (delegate* unmanaged<byte*, nint>)AskAddress();

        /// <summary>Windows exports only the oldest calls; Linux answers for all of them through the second way.</summary>
        public static nint GetAddress(string name)
        {
            // Exports come first because wglGetProcAddress does not answer for the oldest
            // functions, such as glClear, which opengl32.dll exports itself.
            if (NativeLibrary.TryGetExport(Handle, name, out var address))
            {
                return address;
            }

            if (Ask == null)
            {
                return 0;
            }

            // The native side wants bytes ending in zero. The copy is needed only during the call
            // and is freed right after it.
            var text = Marshal.StringToCoTaskMemUTF8(name);
            address = Ask((byte*)text);
            Marshal.FreeCoTaskMem(text);
            return address;
        }

        /// <summary>
        /// Gives 0 instead of throwing, so that a library without this function still serves its
        /// exports.
        /// </summary>
        static nint AskAddress()
        {
            var name = OperatingSystem.IsWindows() ? "wglGetProcAddress" : "glXGetProcAddressARB";
            return NativeLibrary.TryGetExport(Handle, name, out var address) ? address : 0;
        }
    }
}
