namespace Veltrane.Generators;

/// <summary>One field in wire order. <c>Word</c> ends the names of its direct operations; without one the overloads serve.</summary>
sealed record MessageField(string Name, bool IsProperty, string Operation, string? Word, string? EnumType);
