namespace Veltrane.Model;

public enum BingoCompleteType
{
    NONE,

    /// <summary>One given line, counted from 1.</summary>
    LINE_SINGLE,

    /// <summary>So many lines, whichever they are.</summary>
    LINE_SET,
}
