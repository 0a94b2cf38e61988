using System.Runtime.InteropServices;
using System.Text;

namespace Veltrane.Engine;

/// <summary>A compiled shader for draws that are cut by so many turned or picture-shaped areas; most are cut by none.</summary>
sealed unsafe class GlProgram
{
    const string VertexSource = """
        layout(location = 0) in vec3 position;
        layout(location = 1) in vec2 corner;
        layout(location = 2) in vec4 tint;
        uniform mat4 worldToClip;
        out vec2 uv;
        out vec4 color;
        out vec3 place;
        uniform float turnedOver;
        #if AREAS > 0
        uniform vec4 areaX[AREAS];
        uniform vec4 areaY[AREAS];
        out vec2 area[AREAS];
        #endif
        void main()
        {
            uv = corner;
            color = tint;
            gl_Position = worldToClip * vec4(position, 1);
            // Not divided by the distance yet: that would bend in perspective.
            place = vec3((gl_Position.xy * vec2(1, turnedOver) + gl_Position.w) * 0.5, gl_Position.w);
        #if AREAS > 0
            for (int i = 0; i < AREAS; i++)
                area[i] = vec2(dot(areaX[i], vec4(position, 1)), dot(areaY[i], vec4(position, 1)));
        #endif
        }
        """;

    const string FragmentHead = """
        in vec2 uv;
        in vec4 color;
        in vec3 place;
        out vec4 result;
        uniform float time;
        uniform float fade;
        #define screen (place.xy / place.z)
        #if AREAS > 0
        in vec2 area[AREAS];
        uniform sampler2D areaShape[AREAS];
        uniform vec4 areaUv[AREAS];
        uniform vec4 areaBorder[AREAS];
        uniform vec4 areaBorderUv[AREAS];
        // The borders of the shape keep their size, the middle is stretched.
        float along(float at, float low, float high, float lowUv, float highUv)
        {
            if (at < low) return at / low * lowUv;
            if (at > 1 - high) return 1 - (1 - at) / high * highUv;
            return lowUv + (at - low) / max(1 - low - high, 0.0001) * (1 - lowUv - highUv);
        }
        float cut(int i)
        {
            vec2 edge = min(area[i], 1 - area[i]) / max(fwidth(area[i]), 0.000001) + 0.5;
            return clamp(edge.x, 0, 1) * clamp(edge.y, 0, 1);
        }
        vec2 shapeAt(int i)
        {
            vec2 at = clamp(area[i], 0, 1);
            vec2 part = vec2(along(at.x, areaBorder[i].x, areaBorder[i].z, areaBorderUv[i].x, areaBorderUv[i].z),
                             along(at.y, areaBorder[i].y, areaBorder[i].w, areaBorderUv[i].y, areaBorderUv[i].w));
            return mix(areaUv[i].xy, areaUv[i].zw, part);
        }
        #endif

        """;

    const string FragmentEnd = """

        void main()
        {
            result = shade();
        #if AREAS > 0
            result *= cut(0) * texture(areaShape[0], shapeAt(0)).a;
        #endif
        #if AREAS > 1
            result *= cut(1) * texture(areaShape[1], shapeAt(1)).a;
        #endif
        #if AREAS > 2
            result *= cut(2) * texture(areaShape[2], shapeAt(2)).a;
        #endif
        }
        """;

    readonly int id;

    public GlProgram(Shader shader, int areas)
    {
        var head = $"#version 330\n#define AREAS {areas}\n";
        id = Link(shader.Name, head + VertexSource, head + FragmentHead + Uniforms(shader) + shader.Source + FragmentEnd);
        Gl.UseProgram(id);
        Locations = [.. shader.Properties.Select(property => Locate(property.Name))];
        WorldToClip = Locate("worldToClip");
        Time = Locate("time");
        TurnedOver = Locate("turnedOver");
        Fade = Locate("fade");
        (AreaX, AreaY, AreaShape) = (Locate("areaX"), Locate("areaY"), Locate("areaShape"));
        (AreaUv, AreaBorder, AreaBorderUv) = (Locate("areaUv"), Locate("areaBorder"), Locate("areaBorderUv"));
    }

    /// <summary>For each property of the shader; -1 where the code does not use it.</summary>
    public int[] Locations { get; }

    public int WorldToClip { get; }

    public int Time { get; }

    public int TurnedOver { get; }

    public int Fade { get; }

    public int AreaX { get; }

    public int AreaY { get; }

    public int AreaShape { get; }

    public int AreaUv { get; }

    public int AreaBorder { get; }

    public int AreaBorderUv { get; }

    /// <summary>False: the code did not compile, and the log says why.</summary>
    public bool IsValid => id != 0;

    public void Use() => Gl.UseProgram(id);

    static string Uniforms(Shader shader) =>
        string.Concat(
            shader.Properties.Select(static property =>
                property.Type switch
                {
                    PropertyType.Texture => $"uniform sampler2D {property.Name};\n",
                    PropertyType.Vector or PropertyType.Color => $"uniform vec4 {property.Name};\n",
                    _ => $"uniform float {property.Name};\n",
                }
            )
        ) + "#line 1\n";

    static int Link(string name, string vertexSource, string fragmentSource)
    {
        var vertex = Compile(name, Gl.VertexShader, vertexSource);
        var fragment = Compile(name, Gl.FragmentShader, fragmentSource);
        if (vertex == 0 || fragment == 0)
        {
            return 0;
        }

        var program = Gl.CreateProgram();
        Gl.AttachShader(program, vertex);
        Gl.AttachShader(program, fragment);
        Gl.LinkProgram(program);
        Gl.DeleteShader(vertex);
        Gl.DeleteShader(fragment);
        int linked;
        Gl.GetProgramiv(program, Gl.LinkStatus, &linked);
        if (linked != 0)
        {
            return program;
        }

        var text = stackalloc byte[4096];
        int length;
        Gl.GetProgramInfoLog(program, 4096, &length, text);
        EngineLog.Error($"Shader '{name}': {Encoding.UTF8.GetString(text, length)}");
        return 0;
    }

    static int Compile(string name, int kind, string source)
    {
        var shader = Gl.CreateShader(kind);
        var bytes = Encoding.UTF8.GetBytes(source);
        fixed (byte* start = bytes)
        {
            var text = start;
            var size = bytes.Length;
            Gl.ShaderSource(shader, 1, &text, &size);
        }

        Gl.CompileShader(shader);
        int compiled;
        Gl.GetShaderiv(shader, Gl.CompileStatus, &compiled);
        if (compiled != 0)
        {
            return shader;
        }

        var log = stackalloc byte[4096];
        int length;
        Gl.GetShaderInfoLog(shader, 4096, &length, log);
        EngineLog.Error($"Shader '{name}': {Encoding.UTF8.GetString(log, length)}");
        return 0;
    }

    int Locate(string uniform)
    {
        var name = Marshal.StringToCoTaskMemUTF8(uniform);
        var location = Gl.GetUniformLocation(id, (byte*)name);
        Marshal.FreeCoTaskMem(name);
        return location;
    }
}
