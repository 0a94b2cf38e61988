// property texture _MainTex
// Parts that lie over one another fade as one picture: the graphics draw them opaque elsewhere first.

vec4 shade()
{
    return texture(_MainTex, uv) * color;
}
