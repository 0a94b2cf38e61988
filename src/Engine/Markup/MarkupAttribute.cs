/*
 * Keeps an attribute's unparsed text with its line for later reports.
 */
namespace Veltrane.Engine;

public sealed record MarkupAttribute(string Name, string Value, int Line);
