// property texture _MainTex
// property texture _ColorTex
// property float _InvRectSizeX 0.001
// property float _InvRectSizeY 0.001

vec4 shade()
{
    vec4 cell = texture(_ColorTex, uv);
    // Lines 3 units wide between the cells.
    vec2 cells = vec2(textureSize(_ColorTex, 0));
    vec2 toLine = abs(fract(uv * cells + 0.5) - 0.5) / cells / vec2(_InvRectSizeX, _InvRectSizeY);
    float line = 1.0 - step(1.5, min(toLine.x, toLine.y));
    return mix(cell, vec4(cell.a), line * 0.5) * color;
}
