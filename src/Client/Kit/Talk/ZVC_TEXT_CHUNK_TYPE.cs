/*
 * Sorts the pieces of a ZVCTextChunk; only NTCT_TEXT pieces count as visible characters.
 */
namespace Veltrane.Client;

public enum ZVC_TEXT_CHUNK_TYPE
{
    NTCT_TEXT,
    NTCT_COLOR,
    NTCT_COLOR_END,
    NTCT_BOLD,
    NTCT_BOLD_END,
}
