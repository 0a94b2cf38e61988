/*
 * Lists three ways of blending; Normal is zero, hence the default.
 */
namespace Veltrane.Engine;

public enum BlendMode
{
    Normal,
    Add,
    Multiply,
}
