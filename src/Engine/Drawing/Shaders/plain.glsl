// property texture _MainTex
// property color _Color 1 1 1 1

vec4 shade()
{
    return texture(_MainTex, uv) * color;
}
