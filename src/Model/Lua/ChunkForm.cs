/*
 * Tells chunks of source text from compiled ones; Source is the default value.
 */
namespace Veltrane.Model;

enum ChunkForm
{
    Source,
    Compiled,
}
