// property texture _MainTex
// Parts that lie over one another fade as one picture: they are drawn in full elsewhere first, and that picture is faded.

vec4 shade()
{
    return texture(_MainTex, uv) * min(color / fade, 1.0);
}
