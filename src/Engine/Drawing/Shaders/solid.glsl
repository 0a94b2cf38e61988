// For areas of one colour: looking up a white texel for each pixel costs more than all the rest where there is no graphics card.

vec4 shade()
{
    return color;
}
