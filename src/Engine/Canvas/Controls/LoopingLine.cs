namespace Veltrane.Engine;

/// <summary>The live cells of a looping list that stand beside each other, and the stretch of the list that they take.</summary>
sealed class LoopingLine
{
    /// <summary>A cell that the owner did not deliver leaves a hole.</summary>
    public List<SceneObject?> Cells { get; } = [];

    public int Index { get; set; }

    public float Start { get; set; }

    public float Length { get; set; }

    public float End => Start + Length;
}
