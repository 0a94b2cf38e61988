// property texture _MainTex

vec4 shade()
{
    // The two halves meet along a leaning line through the middle of the picture.
    float beyond = (screen.x - 0.5 - (screen.y - 0.5) * 0.16) * 1.0;
    return texture(_MainTex, uv) * color * clamp(beyond / fwidth(beyond) + 0.5, 0.0, 1.0);
}
