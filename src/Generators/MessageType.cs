namespace Veltrane.Generators;

/// <summary>All that the generated half of a message depends on.</summary>
sealed record MessageType(
    string FileName,
    string? Namespace,
    EquatableArray<string> Declarations,
    string Modifier,
    string DirectModifier,
    bool CallsBase,
    EquatableArray<MessageField> Fields,
    EquatableArray<MessageProblem> Problems
);
